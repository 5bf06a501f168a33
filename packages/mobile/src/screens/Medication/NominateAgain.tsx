import {ScrollView, StyleSheet} from 'react-native';
import {NominatePharmacy} from '../../components/NominatePharmacy';
import {NominationInfoHeader} from '../../components/NominationInfoHeader';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  panels: {padding: Sizing.MD, gap: Sizing.MD},
});

/** Without a nomination the pharmacy gets no prescriptions for the patient. */
export const NominateAgain = ({hideHeader}: {hideHeader: boolean}) => (
  <ScrollView contentContainerStyle={styles.panels}>
    {!hideHeader && <NominationInfoHeader />}
    <NominatePharmacy />
  </ScrollView>
);
