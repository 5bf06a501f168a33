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

test('without the pharmacy every feature is off', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  pharmacy.next('GET /dev/flags', {offline: true});
  await featureFlagService.start('', nobody);
  expect(featureFlagService.isStarted()).toBe(true);
  expect(await featureFlagService.booleanFlag('new-checkout', false)).toBe(false);
});
