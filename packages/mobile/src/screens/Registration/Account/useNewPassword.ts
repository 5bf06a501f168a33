import {useRef} from 'react';
import {isRefused} from '../../../api/isRefused';
import {useAuth} from '../../../state/session/AuthContext';

/**
 * Sets a password and signs in with it, but repeats nothing that has succeeded. The link that led here sets one password:
 * whoever wants another one after that proves that they know it.
 */
export function useNewPassword() {
  const {checkPassword, changePassword, signIn} = useAuth();
  /** What the pharmacy was asked for, the newest first. Answers get lost: any of these may be the password by now. */
  const asked = useRef(new Set<string>());
  /** Forgotten as soon as another one is asked for. */
  const signedInWith = useRef<string>(undefined);

  async function identify(username: string) {
    for (const password of asked.current) {
      try {
        return {password, identification: await checkPassword({username, password, scope: 'reset_password'})};
      } catch (error) {
        if (!isRefused(error)) throw error;
      }
    }
    return undefined;
  }

  return async (username: string, password: string) => {
    if (password === signedInWith.current) return;
    signedInWith.current = undefined;
    const known = await identify(username);
    if (password === known?.password) await signIn({username, password});
    else {
      asked.current = new Set([password, ...asked.current]);
      await changePassword({username, password}, known?.identification);
    }
    signedInWith.current = password;
  };
}
