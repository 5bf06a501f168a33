import {pharmacy} from '../../testing/pharmacy';
import {type FlagUser, featureFlagService, featureFlagsStandIn} from './featureFlags';

const nobody: FlagUser = {kind: 'user', key: 'nobody', anonymous: true};

test('flags come from the pharmacy, and listeners hear of a change until they stop', async () => {
  pharmacy.records.flags = {'new-checkout': true};
  await featureFlagService.start('', nobody);
  expect(await featureFlagService.allFlags()).toEqual({'new-checkout': true});
  expect(await featureFlagService.booleanFlag('other', false)).toBe(false);

  const heard = jest.fn();
  featureFlagService.listen('all', heard);
  featureFlagsStandIn.change({'new-checkout': false});
  featureFlagService.stopListening('all');
  featureFlagsStandIn.change({});
  expect(heard).toHaveBeenCalledTimes(1);
});

test('starting fails while the service can’t be reached', async () => {
  pharmacy.next('GET /dev/flags', {offline: true});
  await expect(featureFlagService.start('', nobody)).rejects.toThrow();
});
