import type {SavedAddressFields} from '@kelvo/model';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {AddressForm, useAddressForm} from './AddressForm';
import {useSaveNewAddress} from './useSaveNewAddress';

interface ConfirmAddressRoute {
  /** What the form starts with. */
  address?: Partial<SavedAddressFields>;
  shouldSetAsDefault: boolean;
  /** It takes the default address's place, which is then deleted. */
  isReplacingDefault?: boolean;
}

const AddedAsDefaultBanner = () => (
  <KelvoBanner variation="info">
    <KelvoText variation="body2">
      {t('profile:profile.addresses.confirmAddress.bannerText.willBeAdded')}
      <Bold>{t('profile:profile.addresses.confirmAddress.bannerText.default')}</Bold>
      {t('profile:profile.addresses.confirmAddress.bannerText.forYourAccount')}
    </KelvoText>
  </KelvoBanner>
);

/** The last look at a new address before it joins the address book. */
export function ConfirmAddressDetails({route}: {route: {params: ConfirmAddressRoute}}) {
  const {address, ...purpose} = route.params;
  const {goBack} = useAppNavigation();
  const form = useAddressForm(address);
  const save = useSaveNewAddress(purpose);
  return (
    <AddressForm
      form={form}
      fieldsTestID="manual-address"
      saveTitle={t('profile:profile.addresses.confirmAddress.saveToAddressBookButtonTitle')}
      handleSave={() => save(form.getValues())}
      handleCancel={goBack}
    >
      {purpose.shouldSetAsDefault && <AddedAsDefaultBanner />}
    </AddressForm>
  );
}
