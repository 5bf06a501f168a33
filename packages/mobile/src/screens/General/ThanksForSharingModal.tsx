import {StyleSheet} from 'react-native';
import SvgThanksForSharing from '../../assets/illustrations/SvgThanksForSharing';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {FeedbackHeading} from './FeedbackHeading';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: '60%'},
});

/** Once a day a patient can send feedback; whoever wants to again is asked to wait. */
export function ThanksForSharingModal({route}: {route: {params?: {hasAlreadyReviewed?: boolean}}}) {
  const {leave} = useAppNavigation();
  const hasAlreadyReviewed = route.params?.hasAlreadyReviewed;
  return (
    <Page
      footer={
        <Button.Secondary
          title={t('general:thanksForSharing.returnToApp')}
          handlePress={leave}
          testID="return-to-app-button"
        />
      }
    >
      <SvgThanksForSharing style={styles.picture} />
      <FeedbackHeading title={t('general:thanksForSharing.title')} subtitle={t('general:thanksForSharing.subtitle')} />
      <KelvoText variation="body2" testID={hasAlreadyReviewed ? 'already-reviewed-body' : 'new-review-body'}>
        {t('general:thanksForSharing.thanksForTakingTheTime')}
        <Bold>{t('general:thanksForSharing.weReallyAppareciateIt')}</Bold>
      </KelvoText>
      {hasAlreadyReviewed ? (
        <KelvoText variation="body2">
          {t('general:thanksForSharing.toLeaveMore')}
          <Bold>{t('general:thanksForSharing.24Hours')}</Bold>
        </KelvoText>
      ) : (
        <>
          <KelvoText variation="body2">{t('general:thanksForSharing.wellUseThisFeedback')}</KelvoText>
          <KelvoText variation="body2">{t('general:thanksForSharing.thankYouForBeingAPart')}</KelvoText>
        </>
      )}
      <KelvoText variation="body2">
        {t('general:thanksForSharing.thanks')}
        {'\n'}
        <Bold>{t('general:thanksForSharing.theKelvoTeam')}</Bold>
      </KelvoText>
    </Page>
  );
}
