import {StyleSheet, View} from 'react-native';
import SvgNoCurrentOrders from '../../../assets/illustrations/SvgNoCurrentOrders';
import SvgNoPastOrders from '../../../assets/illustrations/SvgNoPastOrders';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import type {OrderTypes} from '../../../state/orders/orderFilters';
import {useProfile} from '../../../state/profile/ProfileContext';
import {useUsers} from '../../../state/user/UserContext';
import {Sizing} from '../../../theme/sizing';

const looks = {
  current: {texts: 'currentOrders', Picture: SvgNoCurrentOrders},
  past: {texts: 'pastOrders', Picture: SvgNoPastOrders},
} as const;

const styles = StyleSheet.create({
  box: {gap: Sizing.SM, marginVertical: Sizing.LG},
  picture: {alignSelf: 'center', width: '70%'},
  button: {marginTop: Sizing.MD},
});

/** Stands in place of an empty list. */
export function NoResults({type}: {type: OrderTypes}) {
  const {navigate} = useAppNavigation();
  const {isNominated, customer} = useUsers().userState;
  const {gp} = useProfile().profileState;
  const {texts, Picture} = looks[type];
  return (
    <View style={styles.box}>
      <Picture style={styles.picture} />
      <KelvoText center variation="header2">
        {t(`order:orders.noResults.${texts}.title`)}
      </KelvoText>
      <KelvoText center variation="body2">
        {t(`order:orders.noResults.${texts}.subtitle`)}
      </KelvoText>
      {isNominated && customer?.updatedGpNotEpsEnabled && gp?.noThirdPartyRequests && (
        <Button.Primary
          title={t('order:orders.noResults.currentOrders.requestButtonTitle')}
          onPress={() => navigate('Main', {screen: 'MedicationMain'})}
          containerStyle={styles.button}
        />
      )}
    </View>
  );
}
