import {StyleSheet} from 'react-native';
import SvgPrivateNhsVerification from '../../assets/illustrations/SvgPrivateNhsVerification';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {SpareHeight} from '../../components/SpareHeight';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';

const styles = StyleSheet.create({picture: {height: '100%', maxWidth: '100%'}});

/** Tells a private patient how their switch to the NHS stands. */
export function NhsVerificationInProgress() {
  const {leave} = useAppNavigation();
  return (
    <Page footer={<Button.Secondary title={t('common:verificationStatus.button')} handlePress={leave} />}>
      <SpareHeight>
        <SvgPrivateNhsVerification style={styles.picture} />
      </SpareHeight>
      <KelvoText center role="heading" variation="header2">
        {t('common:verificationStatus.subtitle')}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('common:verificationStatus.verifying')}
      </KelvoText>
      <KelvoText center variation="body2">
        <Bold>{t('common:verificationStatus.days')}</Bold>
      </KelvoText>
      <KelvoText center variation="body2">
        {t('common:verificationStatus.pharmacy1')}
        <Bold>{t('common:verificationStatus.openingHours')}</Bold>
        {t('common:verificationStatus.pharmacy2')}
      </KelvoText>
    </Page>
  );
}
