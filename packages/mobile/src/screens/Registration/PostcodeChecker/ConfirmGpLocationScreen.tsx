import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {TextLink} from '../../../components/TextLink';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  bold: {fontWeight: 'bold'},
  delivering: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  box: {
    marginTop: Sizing.SM,
    padding: Sizing.SM,
    borderRadius: Sizing.XS,
    borderWidth: 0.5,
    borderColor: Colours.WARNING_900,
    backgroundColor: Colours.GREY_12,
  },
  postcode: {fontWeight: 'bold', letterSpacing: 5},
  rule: {height: 0.5, backgroundColor: Colours.NAVY_100},
  answers: {flexDirection: 'row', gap: Sizing.MD},
  answer: {flex: 1},
  search: {paddingVertical: Sizing.SM},
});

function Postcode({postcode}: {postcode: string}) {
  const [first, second] = postcode.toUpperCase().split(' ');
  return (
    <KelvoText
      center
      variation="header2"
      style={styles.postcode}
      testID={second ? 'confirm-postcode-first-part' : 'confirm-postcode'}
    >
      {first}
      {second && ' '}
      {second && <KelvoText testID="confirm-postcode-second-part">{second}</KelvoText>}
    </KelvoText>
  );
}

/** Who lives outside England can still be served if their GP is there. */
export function ConfirmGpLocationScreen() {
  const {navigate} = useAppNavigation();
  const {postcode} = useOnboarding().postcodeChecker;
  if (!postcode) return null;
  return (
    <Page
      footer={
        <TextLink
          title={t('register:confirmGpLocation.searchDifferentPostcode')}
          onPress={() => navigate('PostCodeChecker')}
          style={styles.search}
          testID="search-using-different-postcode"
        />
      }
    >
      <KelvoText role="heading" variation="header2" style={styles.bold}>
        {t('register:confirmGpLocation.title')}
      </KelvoText>
      <KelvoText variation="title1">{t('register:confirmGpLocation.subtitle')}</KelvoText>
      <KelvoBanner hideLogo variation="caution">
        <View style={styles.delivering}>
          <Icon name="alert-circle-outline" size={25} color={Colours.WARNING_700} />
          <KelvoText variation="body2">{t('register:confirmGpLocation.infoBoxTitle')}</KelvoText>
        </View>
        <View style={styles.box}>
          <Postcode postcode={postcode} />
        </View>
      </KelvoBanner>
      <KelvoText variation="body2">
        {t('register:confirmGpLocation.pharmacyRegulations')}
        <Bold>{t('register:confirmGpLocation.pharmacyRegulationsBold')}</Bold>
      </KelvoText>
      <KelvoText variation="body2">{t('register:confirmGpLocation.epsInfo')}</KelvoText>
      <View style={styles.rule} />
      <KelvoText center variation="header2" style={styles.bold}>
        {t('register:confirmGpLocation.gpLocationTitle')}
      </KelvoText>
      <View style={styles.answers}>
        <Button.Secondary
          title={t('register:confirmGpLocation.noButtonTitle')}
          containerStyle={styles.answer}
          handlePress={() => navigate('JoinWaitingList', {outOfServiceableRange: true})}
          testID="confirm-gp-no-button"
        />
        <Button.Primary
          title={t('register:confirmGpLocation.yesButtonTitle')}
          containerStyle={styles.answer}
          handlePress={() => navigate('ConfirmGpSurgery')}
          testID="confirm-gp-yes-button"
        />
      </View>
    </Page>
  );
}
