import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import SvgNoMedication from '../../assets/illustrations/SvgNoMedication';
import {AcutePrescriptionInfoBanner} from '../../components/AcutePrescriptionInfoBanner';
import {AcutePrescriptionInfoModal} from '../../components/AcutePrescriptionInfoModal';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {getFormattedLastUpdatedMedication} from '../../state/medication/repeatDates';
import {useUsers} from '../../state/user/UserContext';
import {Sizing} from '../../theme/sizing';
import {LastUpdated} from './LastUpdated';

const styles = StyleSheet.create({
  content: {flexGrow: 1, padding: Sizing.MD, gap: Sizing.MD},
  about: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Sizing.MD},
  picture: {height: 156, maxHeight: '30%'},
});

export function NoMeds() {
  const [isExplained, setIsExplained] = useState(false);
  const {customer} = useUsers().userState;
  return (
    <ScrollView contentContainerStyle={styles.content} testID="medication-empty-state">
      <View style={styles.about}>
        <SvgNoMedication style={styles.picture} />
        <KelvoText center role="heading" aria-level={2} variation="header2">
          {t('medication:medication.noMeds.title')}
        </KelvoText>
        <KelvoText center variation="body2">
          {t('medication:medication.noMeds.subtitleOne')}
          {t('medication:medication.noMeds.subtitleTwo')}
        </KelvoText>
      </View>
      <AcutePrescriptionInfoBanner onPress={() => setIsExplained(true)} />
      <LastUpdated
        label={
          customer?.im1LinkActive
            ? t('medication:medication.noMeds.lastUpdatedByGp')
            : t('medication:medication.noMeds.lastUpdatedByKelvo')
        }
        date={getFormattedLastUpdatedMedication(new Date())}
      />
      <AcutePrescriptionInfoModal isOpen={isExplained} handleClose={() => setIsExplained(false)} />
    </ScrollView>
  );
}
