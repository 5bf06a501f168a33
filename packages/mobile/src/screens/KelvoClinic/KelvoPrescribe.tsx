import {isCustomerEnrolled, isCustomerNominationConsentGiven} from '@kelvo/model';
import {ScrollView, StyleSheet, View} from 'react-native';
import SvgKelvoPrescribeLogo from '../../assets/illustrations/SvgKelvoPrescribeLogo';
import SvgRenominateKelvo from '../../assets/illustrations/SvgRenominateKelvo';
import {KelvoText} from '../../components/KelvoText';
import {NominatePharmacy} from '../../components/NominatePharmacy';
import {SafeView} from '../../components/SafeView';
import {t} from '../../i18n/i18n';
import {useUsers} from '../../state/user/UserContext';
import {Sizing} from '../../theme/sizing';
import {ClinicIntroduction} from './ClinicIntroduction';
import SvgClinicTeam from './SvgClinicTeam';

const styles = StyleSheet.create({
  body: {padding: Sizing.MD, gap: Sizing.MD},
  centred: {alignSelf: 'center'},
  title: {padding: Sizing.MD},
  wide: {width: '100%'},
});

const Renominate = () => (
  <SafeView>
    <ScrollView contentContainerStyle={styles.body} testID="kelvo-prescribe">
      <SvgRenominateKelvo windowWidth={160} style={styles.centred} />
      <KelvoText center role="heading" variation="title2">
        {t('kelvoClinic:kelvoClinic.unnominated.makeKelvoYourPharmacyAgain')}
      </KelvoText>
      <KelvoText variation="body2">{t('kelvoClinic:kelvoClinic.unnominated.preferredPharmacyText')}</KelvoText>
      <KelvoText variation="body2">{t('kelvoClinic:kelvoClinic.unnominated.reactivateYourKelvoAccount')}</KelvoText>
      <NominatePharmacy />
    </ScrollView>
  </SafeView>
);

/** Where the first sentence ends that a patient who isn't verified yet should read. */
const ONCE_VERIFIED = 42;

function Unverified() {
  const onceVerified = t('kelvoClinic:kelvoClinic.unverified.onceVerifiedText');
  return (
    <SafeView testID="kelvo-prescribe-unverified">
      <ScrollView>
        <KelvoText center role="heading" variation="header1" style={styles.title}>
          {t('kelvoClinic:kelvoClinic.title')}
        </KelvoText>
        <SvgClinicTeam style={styles.wide} />
        <View style={styles.body}>
          <KelvoText center variation="title2">
            {t('kelvoClinic:kelvoClinic.sayHello')}
          </KelvoText>
          <SvgKelvoPrescribeLogo windowWidth={240} style={styles.centred} />
          <KelvoText variation="title2">{t('kelvoClinic:kelvoClinic.whatIsKelvoClinicTextOne')}</KelvoText>
          <KelvoText variation="body2">{t('kelvoClinic:kelvoClinic.whatIsKelvoClinicTextTwo')}</KelvoText>
          <KelvoText variation="body2">
            <KelvoText variation="title2">{onceVerified.slice(0, ONCE_VERIFIED)}</KelvoText>
            {onceVerified.slice(ONCE_VERIFIED)}
          </KelvoText>
        </View>
      </ScrollView>
    </SafeView>
  );
}

/** The clinic's tab: the clinic itself is a web site, for patients whom the pharmacy has verified. */
export function KelvoPrescribe() {
  const {customer = {}} = useUsers().userState;
  const isNominated = isCustomerNominationConsentGiven(customer);
  if (!isNominated) return <Renominate />;
  return isCustomerEnrolled(customer) ? <ClinicIntroduction /> : <Unverified />;
}
