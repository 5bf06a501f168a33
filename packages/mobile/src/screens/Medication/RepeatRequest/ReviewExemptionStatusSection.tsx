import type {ExemptionCode} from '@kelvo/model';
import {Pressable, StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Sizing.MD,
    paddingVertical: Sizing.SM,
    backgroundColor: Colours.GREY_ALT,
  },
  status: {padding: Sizing.MD, gap: Sizing.XS},
});

/** Whether the patient pays for what they are about to ask for. */
export function ReviewExemptionStatusSection({exemptionCode}: {exemptionCode?: ExemptionCode | null}) {
  const {navigate} = useAppNavigation();
  return (
    <>
      <View style={styles.band}>
        <KelvoText role="heading" aria-level={2} variation="title2" testID="exemption-status-header">
          {t('medication:exemptionsStatus.header.title')}
        </KelvoText>
        <Pressable
          role="link"
          hitSlop={12}
          onPress={() => navigate('Profile', {screen: 'MedicalInfo'})}
          testID="exemption-status-edit-button"
        >
          <KelvoText variation="title2" color={Colours.TEAL_800}>
            {t('medication:exemptionsStatus.editButtonText')}
          </KelvoText>
        </Pressable>
      </View>
      <View style={styles.status}>
        {exemptionCode && (
          <KelvoText variation="title2" testID="exemption-status-subtitle">
            {t('medication:exemptionsStatus.exemptionPrescriptions')}
          </KelvoText>
        )}
        <KelvoText variation="body2" testID="exemption-status-label">
          {exemptionCode
            ? `${exemptionCode} - ${t(`medication:exemptionsStatus.exemptions.${exemptionCode}`)}`
            : t('medication:exemptionsStatus.paidPrescriptions')}
        </KelvoText>
      </View>
    </>
  );
}
