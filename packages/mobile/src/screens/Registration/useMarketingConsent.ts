import type {DataConsent} from '@kelvo/model';
import {useCallback, useEffect, useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {NewestAnswer} from '../../state/async/newestAnswer';

/**
 * Whether the patient wants news by e-mail: what they say here, and until then what the pharmacy holds, if `isRead`.
 * A failed `save` keeps nobody from going on.
 */
export function useMarketingConsent({isRead}: {isRead: boolean}) {
  const {customers} = useStores();
  const [newest] = useState(() => new NewestAnswer<DataConsent>());
  const [held, setHeld] = useState(false);
  const [said, setSaid] = useState<boolean>();
  const value = said ?? held;

  const read = useCallback(async () => {
    try {
      const consents = await newest.load(() => customers.getDataConsent());
      if (consents) setHeld(consents.marketing_emails === true);
    } catch (error) {
      logFailure('Failed to get data consent', error);
    }
  }, [customers, newest]);

  useEffect(() => {
    if (isRead) read();
  }, [isRead, read]);

  async function save() {
    // Whoever goes on has said it, whether or not they have touched the switch.
    setSaid(value);
    try {
      await customers.updateDataConsent({marketing_emails: value});
      setHeld(value);
      newest.noteChange();
    } catch (error) {
      logFailure('Failed to update data consent', error);
      newest.noteChange();
      // A no that took no yes back stays a no. Else the pharmacy is asked what it holds now.
      if (value || held) read().then(() => setSaid(latest => (latest === value ? undefined : latest)));
    }
  }

  return {value, onValueChange: setSaid, save};
}
