import {useIsMutating, useMutation} from '@tanstack/react-query';
import type {BiometricsSignIn} from '../../api/authStore';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {biometricKeys} from '../../platform/biometricKeys';
import {device} from '../../platform/device';
import {withinSeconds} from '../async/withinSeconds';
import {useAuth} from '../session/AuthContext';
import {unlessOver} from '../session/session';
import {biometricKeysExist, formatSignaturePayload, storeKeysOwner} from './biometricSignIn';
import {LoginMethod} from './lastLogin';
import {readLastLogin, storeLastLogin} from './lastLoginRecord';
import {useUsers} from './UserContext';
import {UserActionTypes} from './userReducer';

/** Whether the phone offers a finger or a face at the next sign-in. */
export async function checkIfBiometricsIsEnabled(): Promise<boolean> {
  const last = await readLastLogin();
  const usesBiometrics = last?.method === LoginMethod.biometrics || last?.method === LoginMethod.nhsLoginBiometrics;
  return usesBiometrics && biometricKeysExist(last.id);
}

/** In seconds, for each answer of the pharmacy: the patient who is asked after signing in has no other way on. */
const LONGEST_WAIT = 15;

const deleteKeys = () =>
  biometricKeys.remove().catch(error => logFailure('Could not delete the biometric key pair', error));

/** A pair that the pharmacy doesn't know must go: the next sign-in by password would take it for a working one. */
async function orDeleteKeys(request: Promise<unknown>): Promise<void> {
  try {
    await unlessOver(withinSeconds(LONGEST_WAIT, request));
  } catch (error) {
    await deleteKeys();
    throw error;
  }
}

const mutationKey = ['biometrics'];
/** The phone has one key pair: a change waits for the one before, also when the patient has left its screen. */
const oneAtATime = {mutationKey, scope: {id: 'biometrics'}};

/** Signing in by a finger or a face, turned on and off for the signed-in patient on this phone. */
export function useBiometricEnrolment() {
  const {customers} = useStores();
  const {checkBiometrics, removeBiometrics} = useAuth();
  const {userState, dispatchUsers} = useUsers();
  const {customer} = userState;

  async function remember(method: LoginMethod) {
    if (!customer) return;
    const lastLogin = {id: customer.id, username: customer.email ?? '', method};
    await storeLastLogin(lastLogin);
    dispatchUsers({type: UserActionTypes.SetLastLoginState, payload: lastLogin});
  }

  async function verify(proof: BiometricsSignIn) {
    const {success} = await checkBiometrics(proof);
    if (!success) throw new Error('The pharmacy does not know the signature');
  }

  async function enrol(): Promise<boolean> {
    if (!customer) return false;
    try {
      const deviceId = await device.uniqueId();
      await storeKeysOwner();
      const publicKey = await unlessOver(biometricKeys.create());
      await orDeleteKeys(customers.registerBiometrics(publicKey, deviceId));
      const payload = formatSignaturePayload();
      const signature = await unlessOver(biometricKeys.sign({text: payload, prompt: 'Sign in to Kelvo'}));
      if (!signature) return false;
      await orDeleteKeys(verify({payload, signature, userId: customer.id, deviceId}));
      await storeKeysOwner(customer.id);
      await remember(customer.isNhsLoginVerified ? LoginMethod.nhsLoginBiometrics : LoginMethod.biometrics);
      return true;
    } catch (error) {
      logFailure('Could not set up the biometric sign-in', error);
      return false;
    }
  }

  async function remove(): Promise<boolean> {
    const deviceId = await device.uniqueId();
    if (!(await biometricKeys.remove()) || !customer) return true;
    const {success} = await unlessOver(removeBiometrics(deviceId));
    if (success) await remember(LoginMethod.email);
    return success;
  }

  /** For who wants none: what was set up on the phone before is not offered at the next sign-in. */
  async function declineBiometricSignIn(): Promise<void> {
    if (!customer || (await readLastLogin())?.method !== LoginMethod.biometrics) return;
    deleteKeys();
    storeLastLogin({id: customer.id, username: customer.email ?? '', method: LoginMethod.email});
  }

  const enrolment = useMutation({...oneAtATime, mutationFn: enrol});
  const removal = useMutation({...oneAtATime, mutationFn: remove});
  return {
    isChanging: useIsMutating({mutationKey}) > 0,
    /** Whether it is set up now. Never fails. */
    enrolBiometricSignIn: () => enrolment.mutateAsync(),
    /**
     * Whether the pharmacy knows of it too: the phone's keys are gone in any case. Fails when they could not be deleted.
     */
    handleRemoveBiometrics: () => removal.mutateAsync(),
    declineBiometricSignIn,
  };
}
