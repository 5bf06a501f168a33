import {FeatureFlags} from '@kelvo/feature-flags';
import {type Customer, getCustomerFullName} from '@kelvo/model';
import {DateTime} from 'luxon';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {formatSavedAddress} from '../../../state/addresses/addressMappers';
import {format} from '../../../state/dates/deliveryDates';
import {useAppNavigation} from '../../../state/navigation/navigation';
import type {NhsLoginContext} from '../../../state/user/lastLogin';
import type {ProfileDetailsItem} from '../ProfileDetailsList';
import {ContactNumbersContent} from './ContactNumbersContent';

/** The same day wherever the phone is. */
const formatDateOfBirth = (date: string) => DateTime.fromISO(date, {zone: 'utc'}).toFormat('d MMMM y');

const homeAddress = (customer: Customer) =>
  customer.addressLine1 && customer.addressPostTown && customer.addressPostcode && formatSavedAddress(customer);

export function usePersonalDetails(customer?: Customer | null, nhsLoginContext?: NhsLoginContext) {
  const {navigate} = useAppNavigation();
  const {activeFlags} = useFeatureFlags();
  if (!customer) return {detailsList: [], showUpdateNhsDetailsBanner: false};

  const {dateOfBirth, email, mobile, landline, registered, updatedEmailAddress} = customer;
  const items: ProfileDetailsItem[] = [
    {title: 'Full name', testID: 'full-name', content: getCustomerFullName(customer)},
    {title: 'Date of birth', testID: 'date-of-birth', content: dateOfBirth && formatDateOfBirth(dateOfBirth)},
    {
      title: 'Contact Numbers',
      testID: 'contact-numbers-item',
      content: <ContactNumbersContent mobile={mobile} landline={landline} />,
      showNhsLoginUpdatedBadge: nhsLoginContext?.userMobileSyncedWithDelegationProvider,
      onPress: activeFlags[FeatureFlags.SelfServeContactDetails]
        ? () => navigate('Profile', {screen: 'ContactNumbers'})
        : undefined,
    },
    {
      title: 'Email address',
      testID: 'email-address',
      content: email,
      showNhsLoginUpdatedBadge: nhsLoginContext?.userEmailSyncedWithDelegationProvider,
      // A late answer may still name the address that has been confirmed since.
      onVerify:
        updatedEmailAddress && updatedEmailAddress !== email
          ? () => navigate('Profile', {screen: 'VerifyEmail', params: {newEmailAddress: updatedEmailAddress}})
          : undefined,
      onPress: activeFlags[FeatureFlags.SelfServeUpdateEmail]
        ? () => navigate('Profile', {screen: 'CurrentEmailAddress'})
        : undefined,
    },
    {title: 'Home address', testID: 'home-address', content: homeAddress(customer)},
    {
      title: 'Joined Kelvo',
      testID: 'joined-kelvo',
      content: registered && format(registered, "d MMMM y 'at' T"),
      hideDivider: true,
    },
  ];
  return {
    detailsList: items.filter(({content}) => content),
    showUpdateNhsDetailsBanner: Boolean(customer.isNhsLoginVerified),
  };
}
