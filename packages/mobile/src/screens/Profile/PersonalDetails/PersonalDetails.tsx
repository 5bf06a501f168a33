import type {Customer} from '@kelvo/model';
import {useCallback, useEffect} from 'react';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useCustomer} from '../../../state/queries/useCustomer';
import {LoginMethod} from '../../../state/user/lastLogin';
import {storeLastLogin} from '../../../state/user/lastLoginRecord';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';
import {ProfileDetailsList} from '../ProfileDetailsList';
import {usePersonalDetails} from './usePersonalDetails';

type Params = {emailUpdated?: boolean} | undefined;

/** The patient has confirmed a new e-mail address: their details are read again, and they sign in with it from now on. */
function useUpdatedEmail(params: Params, customer?: Customer) {
  const emailUpdated = params?.emailUpdated ?? false;
  const {dispatchUsers, readCustomer} = useUsers();
  const read = useCallback(async () => {
    if (!(await readCustomer())) throw new Error('The new e-mail address could not be read');
  }, [readCustomer]);
  const {status, execute} = useAsync(read, false);
  const isRead = status === AsyncCallStatus.success;
  const hasFailed = status === AsyncCallStatus.error;

  // Another link brings parameters of its own, also to the details that the last one has opened.
  useEffect(() => {
    if (!params?.emailUpdated) return;
    showToast({type: 'success', text1: t('profile:profile.personalDetails.updatedEmailToast')});
    execute();
  }, [params, execute]);

  const {id, email} = customer ?? {};
  useEffect(() => {
    if (!emailUpdated || !isRead || !id || !email) return;
    const lastLogin = {id, username: email, method: LoginMethod.email};
    storeLastLogin(lastLogin);
    dispatchUsers({type: UserActionTypes.SetLastLoginState, payload: lastLogin});
  }, [emailUpdated, isRead, id, email, dispatchUsers]);

  return {isReading: emailUpdated && !isRead && !hasFailed, readAgain: emailUpdated && hasFailed && execute};
}

export function PersonalDetails({route}: {route: {params?: Params}}) {
  const {data: customer, isLoading, refetch} = useCustomer();
  const {nhsLoginContext} = useUsers().userState;
  const {detailsList, showUpdateNhsDetailsBanner} = usePersonalDetails(customer, nhsLoginContext);
  const {isReading, readAgain} = useUpdatedEmail(route.params, customer);
  return (
    <Page
      testID="personal-details"
      isLoading={isLoading || isReading}
      tryAgain={customer ? readAgain : refetch}
      scrolls={false}
      bodyStyle={{padding: 0}}
    >
      <ProfileDetailsList items={detailsList} showUpdateNhsDetailsBanner={showUpdateNhsDetailsBanner} />
    </Page>
  );
}
