import {CustomerAddressType, type CustomerDeliveryAddress} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {DeleteAddressModal} from '../../../components/DeleteAddressModal';
import {EditLink} from '../../../components/EditLink';
import {ExpressCheckoutContainer} from '../../../components/ExpressCheckoutContainer';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {SetDefaultAddressModal} from '../../../components/SetDefaultAddressModal';
import {t} from '../../../i18n/i18n';
import {formatSavedAddress} from '../../../state/addresses/addressMappers';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {useIsAutoDeliveryOffered} from './useIsAutoDeliveryOffered';
import {useSavedAddress} from './useSavedAddress';

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'flex-start', gap: Sizing.MD},
  title: {flex: 1},
  bold: {fontWeight: 'bold'},
  address: {
    gap: Sizing.XS,
    paddingVertical: Sizing.MD,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colours.NAVY_50,
  },
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  delete: {borderColor: Colours.ERROR_900},
  deleteTitle: {color: Colours.ERROR_900},
});

const Star = () => <Icon name="star" color={Colours.WHITE} />;
const Bin = () => <Icon name="trash-can-outline" color={Colours.ERROR_900} />;

/** One address of the address book, and what can be done with it. */
export function AddressDetails({route}: {route: {params: {address: CustomerDeliveryAddress}}}) {
  const address = useSavedAddress(route.params.address);
  const {navigate} = useAppNavigation();
  const {customer} = useUsers().userState;
  const [openSheet, setOpenSheet] = useState<'setDefault' | 'delete'>();
  const closeSheet = () => setOpenSheet(undefined);

  const isDefault = address.addressType === CustomerAddressType.Default;
  const isAutoDeliveryOffered = useIsAutoDeliveryOffered(isDefault ? address : undefined);
  const others = customer?.deliveryAddresses?.filter(({addressType}) => addressType !== CustomerAddressType.Home);
  const canBeDeleted = others !== undefined && others.length >= 2;

  return (
    <Page
      footer={
        (!isDefault || canBeDeleted) && (
          <>
            {!isDefault && (
              <Button.Primary
                title={t('profile:profile.addresses.addressDetails.setAsDefault')}
                Icon={Star}
                handlePress={() => setOpenSheet('setDefault')}
                containerStyle={styles.button}
                testID="set-default-address-button"
              />
            )}
            {canBeDeleted && (
              <Button.Secondary
                title={t('profile:profile.addresses.addressDetails.delete')}
                titleStyle={styles.deleteTitle}
                Icon={Bin}
                handlePress={() => setOpenSheet('delete')}
                containerStyle={[styles.button, styles.delete]}
                testID="delete-address-button"
              />
            )}
          </>
        )
      }
      testID="address-details"
    >
      <View style={styles.header}>
        <KelvoText role="heading" aria-level={2} variation="header2" style={styles.title}>
          {address.nickname || address.addressLine1}
        </KelvoText>
        <EditLink
          title={t('profile:profile.addresses.defaultAddressEditButton')}
          onPress={() => navigate('Profile', {screen: 'EditAddress', params: {address}})}
          testID="edit-address-button"
        />
      </View>
      {isDefault && (
        <KelvoText variation="body2" style={styles.bold}>
          {t('profile:profile.addresses.addressDetails.defaultDeliveryAddress')}
        </KelvoText>
      )}
      <View style={styles.address}>
        <KelvoText variation="label">{t('profile:profile.addresses.addressDetails.addressLabel')}</KelvoText>
        <KelvoText variation="body1">{formatSavedAddress(address)}</KelvoText>
      </View>
      {isDefault && isAutoDeliveryOffered && (
        <ExpressCheckoutContainer autoOrderingStatus={customer?.autoOrderingStatus ?? undefined} />
      )}
      <SetDefaultAddressModal
        isOpen={openSheet === 'setDefault'}
        onClose={closeSheet}
        title={t('profile:profile.addresses.addressDetails.defaultAddressModalTitle')}
        addressId={address.id}
        testID="set-default-address-modal"
      />
      <DeleteAddressModal
        isOpen={openSheet === 'delete'}
        onClose={closeSheet}
        title={t('profile:profile.addresses.addressDetails.deleteAddressModalTitle')}
        addressId={address.id}
        isDefaultAddress={isDefault}
        testID="delete-address-modal"
      />
    </Page>
  );
}
