import {act, screen, waitFor} from '@testing-library/react-native';
import {appNavigation, goTo, type Place} from '../src/state/navigation/navigation';
import {openScreen} from './openScreen';
import {pharmacy} from './pharmacy';

/** Something that the patient changes of their own record. */
interface RecordChange {
  person?: string;
  from: Place;
  make(): Promise<void>;
  request: string;
  /** What they are told when it fails. */
  failed?: string;
  /** What they see by which the change holds, and where. */
  seenAt: Place;
  see(): unknown;
}

const go = (...place: Place) => act(() => appNavigation.dispatch(goTo(...place)));

/** Whatever happens to a change on its way: afterwards the patient sees what the pharmacy holds. */
export function testChanges(changes: Record<string, RecordChange>): void {
  describe.each(Object.entries(changes))('%s', (_what, change) => {
    const {person = 'regular', from, make, request, failed, seenAt, see} = change;

    async function open() {
      const app = await openScreen(person, ...from);
      return {
        async make() {
          const {length} = pharmacy.received(request);
          await make();
          await waitFor(() => expect(pharmacy.received(request)).toHaveLength(length + 1));
        },
        isAsHeld: () => waitFor(() => expect(app.now.userState.customer).toEqual(pharmacy.person(person).customer)),
      };
    }
    const isSeen = () => waitFor(() => expect(see()).toBeTruthy());

    test('isn’t there when it is refused, and can be made again', async () => {
      const patient = await open();
      pharmacy.next(request, {status: 400});
      await patient.make();
      if (failed) await screen.findByText(failed);
      await patient.isAsHeld();
      go(...seenAt);
      expect(see()).toBeFalsy();
      go(...from);
      await patient.make();
      go(...seenAt);
      await isSeen();
    });

    test('is there when only its answer was lost', async () => {
      const patient = await open();
      pharmacy.next(request, {answerLost: true});
      await patient.make();
      if (failed) await screen.findByText(failed);
      await patient.isAsHeld();
      go(...seenAt);
      await isSeen();
    });

    test('is there once it is answered, though the patient hasn’t waited', async () => {
      const patient = await open();
      const answer = pharmacy.hold(request);
      await patient.make();
      go('Main', {screen: 'OrdersMain'});
      go(...seenAt);
      await act(async () => answer());
      await isSeen();
    });
  });
}
