import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {SharedAccountButton, SharedAccountModal} from '../SharedAccountModal';
import {useLinkedPatient} from '../useLinkedPatient';

const styles = StyleSheet.create({
  block: {paddingBottom: Sizing.MD, borderBottomWidth: 1, borderBottomColor: Colours.NAVY_50},
  heading: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
});

/** For whom the order is, where the account has orders of several people. */
export function SharedAccountInfo() {
  const linkedPatient = useLinkedPatient();
  const [isExplained, setIsExplained] = useState(false);
  if (!linkedPatient) return null;
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <KelvoText variation="T2">{t('checkout:reviewOrder.sharedAccounts.title')}</KelvoText>
        <SharedAccountButton size={20} onPress={() => setIsExplained(true)} />
      </View>
      <KelvoText variation="B2">{linkedPatient}</KelvoText>
      <SharedAccountModal isOpen={isExplained} handleClose={() => setIsExplained(false)} />
    </View>
  );
}
