import {useEffect} from 'react';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {useCustomer} from '../../../state/queries/useCustomer';
import {LoginMethod} from '../../../state/user/lastLogin';
import {storeLastLogin} from '../../../state/user/lastLoginRecord';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';
import {ProfileDetailsList} from '../ProfileDetailsList';
import {usePersonalDetails} from './usePersonalDetails';

/** The patient has confirmed a new e-mail address: they sign in with it from now on. */
function useUpdatedEmail(emailUpdated: boolean, customer?: {id: string; email?: string} | null) {
  const {dispatchUsers} = useUsers();
  const {id, email} = customer ?? {};

  useEffect(() => {
    if (emailUpdated) showToast({type: 'success', text1: t('profile:profile.personalDetails.updatedEmailToast')});
  }, [emailUpdated]);

  useEffect(() => {
    if (!emailUpdated || !id || !email) return;
    const lastLogin = {id, username: email, method: LoginMethod.email};
    storeLastLogin(lastLogin);
    dispatchUsers({type: UserActionTypes.SetLastLoginState, payload: lastLogin});
  }, [emailUpdated, id, email, dispatchUsers]);
}

export function PersonalDetails({route}: {route: {params?: {emailUpdated?: boolean}}}) {
  const {data: customer, isLoading, refetch} = useCustomer();
  const {nhsLoginContext} = useUsers().userState;
  const {detailsList, showUpdateNhsDetailsBanner} = usePersonalDetails(customer, nhsLoginContext);
  useUpdatedEmail(route.params?.emailUpdated ?? false, customer);
  return (
    <Page
      testID="personal-details"
      isLoading={isLoading}
      tryAgain={!customer && refetch}
      scrolls={false}
      bodyStyle={{padding: 0}}
    >
      <ProfileDetailsList items={detailsList} showUpdateNhsDetailsBanner={showUpdateNhsDetailsBanner} />
    </Page>
  );
}
