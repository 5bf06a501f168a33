import type {Customer} from '@kelvo/model';
import {replaceEqualDeep} from '@tanstack/react-query';
import type {CustomerStore} from '../../api/customerStore';
import {NewestAnswer} from '../async/newestAnswer';
import {readAgain} from '../async/readAgain';

/** What an answer changes in the patient's record: these fields of it, or what a function makes of it. */
type ChangedFields<Answer> = (keyof Customer)[] | ((answer: Answer, held: Customer) => Partial<Customer>);

export interface CustomerRecord {
  /** Completes with nothing when the record could not be read: what is held stays. */
  readCustomer(): Promise<Customer | undefined>;
  /**
   * Sends a change and puts what it has changed into the record, nothing else. Without `fields` the record is read again:
   * for a change on which the patient's status hangs too. `send` gets the record as it stands by then.
   *
   * A change that fails may have been made all the same: the record is read again, ten seconds at most, before this fails
   * too. What the patient is told stays with the screen.
   */
  changeCustomer<Answer>(send: (held?: Customer) => Promise<Answer>, fields?: ChangedFields<Answer>): Promise<Answer>;
}

interface Held {
  customer(): Customer | undefined;
  /** The pharmacy's whole record. */
  replace(customer: Customer): void;
  change(change: (held: Customer) => Customer): void;
}

/** The one road between the patient's record as the app holds it and as the pharmacy does. */
export function customerRecord(store: CustomerStore, held: Held): CustomerRecord & {noteChange(): void} {
  const newest = new NewestAnswer<Customer | undefined>();
  /** So many changes have been answered or have failed. */
  let settled = 0;

  async function readCustomer() {
    let read: Customer | undefined;
    const answer = await newest.load(async () => {
      read = (await store.getCustomerWithLatestConsent()) ?? undefined;
      return read;
    });
    // Where a later answer has landed first, the record that is held is the newer one.
    if (!answer) return read && held.customer();
    // An unchanged record stays the same object, and what hangs on it stands still.
    const customer = replaceEqualDeep(held.customer(), answer);
    held.replace(customer);
    return customer;
  }

  function readChanged() {
    newest.noteChange();
    return readAgain(readCustomer());
  }

  return {
    readCustomer,
    async changeCustomer(send, fields = []) {
      const settledBefore = settled;
      let answer: Awaited<ReturnType<typeof send>>;
      try {
        answer = await send(held.customer()).finally(() => settled++);
      } catch (error) {
        await readChanged();
        throw error;
      }
      // Of two changes whose answers cross, only the pharmacy knows which it has made last.
      let isKnown = settled === settledBefore + 1;
      if (typeof fields === 'function') held.change(customer => ({...customer, ...fields(answer, customer)}));
      else if (tellsOf(answer, fields)) held.change(customer => ({...customer, ...pick(answer, fields)}));
      // The change is made, but nobody has said what the record looks like now.
      else isKnown = false;
      if (!isKnown) await readChanged();
      return answer;
    },
    noteChange: () => newest.noteChange(),
  };
}

const tellsOf = (answer: unknown, fields: (keyof Customer)[]): answer is Partial<Customer> =>
  typeof answer === 'object' && answer !== null && fields.some(field => field in answer);

/** A field that the answer leaves out has gone. */
const pick = (answer: Partial<Customer>, fields: (keyof Customer)[]): Partial<Customer> =>
  Object.fromEntries(fields.map(field => [field, answer[field]]));
