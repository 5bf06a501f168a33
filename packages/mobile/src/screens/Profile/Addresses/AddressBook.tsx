import {FeatureFlags} from '@kelvo/feature-flags';
import {CustomerAddressType} from '@kelvo/model';
import {FlatList, StyleSheet, View} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {AutoDeliveryInactiveBanner} from '../../../components/AutoDeliveryInactiveBanner';
import {Button} from '../../../components/Button';
import {ExpressCheckoutContainer} from '../../../components/ExpressCheckoutContainer';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {getDeliveryAddress} from '../../../state/addresses/getDeliveryAddress';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {AddressCard} from './AddressCard';
import {NoSavedAddresses} from './NoSavedAddresses';
import {useAddressBook} from './useAddressBook';

const styles = StyleSheet.create({
  page: {padding: 0},
  list: {flex: 1},
  cards: {flexGrow: 1, padding: Sizing.MD, gap: Sizing.MD},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  address: {gap: Sizing.SM},
  label: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: Sizing.SM},
  edit: {paddingHorizontal: Sizing.MD},
});

const Plus = () => <Icon name="plus-thick" color={Colours.TEAL_900} />;
const Pencil = () => <Icon name="pencil" size={18} color={Colours.TEAL_900} />;

type Book = ReturnType<typeof useAddressBook>;

/** Auto Delivery, as far as it concerns the patient. */
function AutoDelivery({customer, showExpressCheckoutBanner, showAutoDeliveryInactiveBanner}: Book) {
  if (showExpressCheckoutBanner)
    return <ExpressCheckoutContainer autoOrderingStatus={customer?.autoOrderingStatus ?? undefined} />;
  return showAutoDeliveryInactiveBanner && <AutoDeliveryInactiveBanner visual />;
}

/** The patient's delivery addresses. */
export function AddressBook() {
  const {activeFlags} = useFeatureFlags();
  const book = useAddressBook();
  if (!activeFlags[FeatureFlags.SelfServeDeliveryAddresses]) return <OldContent {...book} />;
  return (
    <Page
      isLoading={book.isLoading}
      scrolls={false}
      bodyStyle={styles.page}
      footer={
        <Button.Secondary
          title={t('profile:profile.addresses.addNewAddressButtonTitle')}
          Icon={Plus}
          handlePress={book.handleAddAddressPress}
          containerStyle={styles.button}
          testID="add-new-address-button"
        />
      }
      testID="address-book"
    >
      <FlatList
        data={book.deliveryAddresses}
        keyExtractor={({id}) => id}
        renderItem={({item, index}) => (
          <AddressCard address={item} isDefault={item.addressType === CustomerAddressType.Default} index={index} />
        )}
        ListEmptyComponent={
          <NoSavedAddresses
            banner={<AutoDelivery {...book} />}
            homeAddress={book.homeAddress}
            addHomeAddress={book.handleAddRegisteredAddressPress}
          />
        }
        style={styles.list}
        contentContainerStyle={styles.cards}
        testID="saved-address-list"
      />
    </Page>
  );
}

/** Until patients look after a list of their own. */
const OldContent = (book: Book) => (
  <Page isLoading={book.isLoading} testID="address-book">
    <View style={styles.address}>
      <KelvoText variation="button">{t('profile:profile.addresses.homeAddressTitle')}</KelvoText>
      <KelvoText variation="body2">{getDeliveryAddress(book.customer, CustomerAddressType.Home)}</KelvoText>
    </View>
    <View style={styles.address}>
      <View style={styles.label}>
        <KelvoText variation="button">{t('profile:profile.addresses.defaultAddressTitle')}</KelvoText>
        <Button.Secondary
          title={t('profile:profile.addresses.defaultAddressEditButton')}
          Icon={Pencil}
          handlePress={book.handleEditButtonPress}
          containerStyle={[styles.button, styles.edit]}
          testID="email-pharmacist-button"
        />
      </View>
      <KelvoText variation="body2">{getDeliveryAddress(book.customer, CustomerAddressType.Default)}</KelvoText>
    </View>
    <AutoDelivery {...book} />
  </Page>
);
