import {CustomerAddressType} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {AutoDeliveryInactiveBanner} from '../../../components/AutoDeliveryInactiveBanner';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {EditLink} from '../../../components/EditLink';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {getDeliveryAddress} from '../../../state/addresses/getDeliveryAddress';
import {useHasAutoDeliveryEnded} from '../../../state/addresses/useHasAutoDeliveryEnded';
import {useMedication} from '../../../state/medication/MedicationContext';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {SendRequestButton} from './SendRequestButton';

const styles = StyleSheet.create({
  header: {gap: Sizing.SM, marginBottom: Sizing.SM},
  address: {gap: Sizing.SM},
  label: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: Sizing.SM},
  paragraph: {marginTop: Sizing.SM},
});

/** While Auto Delivery is active the patient sees where it will go before sending a request. */
export function RequestDeliveryAddress() {
  const {navigate} = useAppNavigation();
  const {customer} = useUsers().userState;
  const {sending} = useMedication().medicationState;
  const isAutoDeliveryActive = customer?.autoOrderingStatus === true;
  const hasAutoDeliveryEnded = useHasAutoDeliveryEnded();
  return (
    <Page
      testID="request-summary"
      footer={<SendRequestButton title={t('medication:requestDeliveryAddress.sendRequestButtonTitle')} />}
    >
      <View style={styles.header}>
        <KelvoText role="heading" variation="header1">
          {t('medication:requestDeliveryAddress.header.title')}
        </KelvoText>
        <KelvoText variation="body2" color={Colours.NAVY_400}>
          {t('medication:requestDeliveryAddress.header.subtitle')}
        </KelvoText>
      </View>
      <View style={styles.address}>
        <View style={styles.label}>
          <KelvoText variation="title2">
            {t('medication:requestDeliveryAddress.addresses.defaultAddress.title')}
          </KelvoText>
          <EditLink
            title={t('medication:requestDeliveryAddress.addresses.defaultAddress.editButton')}
            onPress={() =>
              navigate('Profile', {screen: 'EditDefaultDeliveryAddress', params: {editContext: 'request'}})
            }
            disabled={sending === 'running'}
            testID="email-pharmacist-button"
          />
        </View>
        <KelvoText variation="body2">{getDeliveryAddress(customer, CustomerAddressType.Default)}</KelvoText>
      </View>
      {hasAutoDeliveryEnded && <AutoDeliveryInactiveBanner />}
      {isAutoDeliveryActive && (
        <KelvoBanner variation="info">
          <KelvoText variation="body2" color={Colours.INFO_700}>
            {t('medication:requestDeliveryAddress.infoBanner.textPartOne')}
            <Bold>{t('medication:requestDeliveryAddress.infoBanner.textPartTwo')}</Bold>
            {t('medication:requestDeliveryAddress.infoBanner.textPartThree')}
            <Bold>{t('medication:requestDeliveryAddress.infoBanner.textPartFour')}</Bold>
            {t('medication:requestDeliveryAddress.infoBanner.textPartFive')}
          </KelvoText>
          <KelvoText variation="body2" color={Colours.INFO_700} style={styles.paragraph}>
            {t('medication:requestDeliveryAddress.infoBanner.textPartSix')}
          </KelvoText>
        </KelvoBanner>
      )}
    </Page>
  );
}
