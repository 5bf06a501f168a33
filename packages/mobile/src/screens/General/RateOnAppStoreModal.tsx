import {StyleSheet} from 'react-native';
import StarReview from '../../assets/illustrations/StarReview';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {SpareHeight} from '../../components/SpareHeight';
import {t} from '../../i18n/i18n';
import {CustomFirebaseEvents} from '../../state/feedback/customFirebaseEvents';
import {recordCustomFbEvent} from '../../state/feedback/recordCustomFbEvent';
import {useAppNavigation} from '../../state/navigation/navigation';
import {FeedbackHeading} from './FeedbackHeading';
import {showInAppReviewPrompt} from './showInAppReviewPrompt';

const styles = StyleSheet.create({
  stars: {height: '95%', aspectRatio: 1},
});

/** For a patient who is happy with the app. */
export function RateOnAppStoreModal() {
  const {leave, isFocused} = useAppNavigation();

  function handleOpened() {
    recordCustomFbEvent({name: CustomFirebaseEvents.InAppReviewModalOpened});
    if (isFocused()) leave();
  }

  return (
    <Page
      footer={
        <Button.Primary
          title={t('general:rateOnAppStore.rateKelvoButton')}
          handlePress={() => showInAppReviewPrompt(handleOpened)}
          testID="rate-kelvo-button"
        />
      }
    >
      <SpareHeight>
        <StarReview style={styles.stars} />
      </SpareHeight>
      <FeedbackHeading title={t('general:rateOnAppStore.title')} subtitle={t('general:rateOnAppStore.subtitle')} />
      <KelvoText center variation="body2">
        {t('general:rateOnAppStore.thankYou')}
        <Bold>{t('general:rateOnAppStore.thankYouBold')}</Bold>
      </KelvoText>
      <KelvoText center variation="body2">
        {t('general:rateOnAppStore.thankYouFromKelvo')}
      </KelvoText>
    </Page>
  );
}
