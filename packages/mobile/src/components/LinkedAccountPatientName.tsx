import {Pressable, StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';

type LinkedAccountPatientNameProps = {openInfoModal: () => void; patientName?: string};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  patient: {marginTop: Sizing.SM},
  name: {flex: 1},
});

/** Names the patient of an order to those who also order for others. */
export function LinkedAccountPatientName({openInfoModal, patientName}: LinkedAccountPatientNameProps) {
  return (
    <View>
      <View style={styles.row}>
        <KelvoText variation="title1">{t('order:linkedAccounts.orderForText')}</KelvoText>
        <Pressable
          role="button"
          aria-label={t('order:linkedAccounts.infoModal.headerText')}
          hitSlop={15}
          onPress={() => openInfoModal()}
        >
          <Icon name="help-circle" size={18} color={Colours.INFO_700} />
        </Pressable>
      </View>
      <View style={[styles.row, styles.patient]}>
        <Icon name="account-outline" size={28} />
        <KelvoText variation="body1" style={styles.name}>
          {patientName}
        </KelvoText>
      </View>
    </View>
  );
}
