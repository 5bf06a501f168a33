import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {ChoiceCard} from '../../../components/ChoiceCard';
import {FullScreenSpinner} from '../../../components/FullScreenSpinner';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {TextInput} from '../../../components/TextInput';
import {TryAgain} from '../../../components/TryAgain';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {useRemoveNomination} from './useRemoveNomination';

const styles = StyleSheet.create({
  reasons: {gap: Sizing.SM},
  feedback: {height: 104, paddingTop: Sizing.SM, textAlignVertical: 'top'},
  buttons: {gap: Sizing.SM, marginTop: 'auto'},
  remove: {backgroundColor: Colours.ERROR_800},
});

const Optional = () => t('profile:profile.nomination.removeNomination.optional');

/** Asks why, and then removes the nomination. */
export function RemoveNomination({route}: {route: {params?: {feedbackOnly?: boolean}}}) {
  const feedbackOnly = route.params?.feedbackOnly;
  const {reasons, isLoading, tryAgain, selectedReason, setSelectedReason, feedback, setFeedback, ...removal} =
    useRemoveNomination(feedbackOnly);
  if (isLoading) return <FullScreenSpinner testID="loading-spinner" />;
  return (
    <Page testID="remove-nomination">
      {!feedbackOnly && (
        <>
          <KelvoText role="heading" aria-level={2} variation="header2">
            {t('profile:profile.nomination.removeNomination.header')}
          </KelvoText>
          <KelvoBanner variation="info">
            <KelvoText variation="title2">{t('profile:profile.nomination.removeNomination.infoBanner')}</KelvoText>
          </KelvoBanner>
        </>
      )}
      <KelvoText variation="body2">{t('profile:profile.nomination.removeNomination.feedbackRequest')}</KelvoText>
      {!reasons && <TryAgain onPress={tryAgain} />}
      {reasons && reasons.length > 0 && (
        <>
          <KelvoText variation="body2">
            <Bold>{t('profile:profile.nomination.removeNomination.select')}</Bold>
            {!feedbackOnly && <Optional />}
          </KelvoText>
          <View role="radiogroup" style={styles.reasons} testID="deactivation-reason-list">
            {reasons.map((reason, place) => (
              <ChoiceCard
                key={reason.id}
                isChosen={reason.id === selectedReason?.id}
                onPress={() => setSelectedReason(reason)}
                testID={`removal-reason-${place}`}
              >
                <KelvoText variation="body2">{reason.reasonText}</KelvoText>
              </ChoiceCard>
            ))}
          </View>
        </>
      )}
      {selectedReason?.requestFeedback && (
        <View style={styles.reasons}>
          <KelvoText variation="body2">
            <Bold>{t('profile:profile.nomination.removeNomination.doneBetter')}</Bold>
            <Optional />
          </KelvoText>
          <TextInput
            aria-label={t('profile:profile.nomination.removeNomination.doneBetter')}
            value={feedback}
            onChangeText={setFeedback}
            placeholder={t('profile:profile.nomination.removeNomination.placeholder')}
            multiline
            numberOfLines={4}
            maxLength={200}
            autoCapitalize="sentences"
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            inputStyle={styles.feedback}
            testID="removal-reason-feedback"
          />
        </View>
      )}
      <View style={styles.buttons}>
        {!feedbackOnly && (
          <Button.Secondary
            title={t('profile:profile.nomination.removeNomination.keepNominationButton')}
            handlePress={removal.handleKeepNominationPress}
            disabled={removal.inProgress}
            testID="keep-nomination-button"
          />
        )}
        <Button.Primary
          title={t(
            `profile:profile.nomination.removeNomination.${feedbackOnly ? 'sendFeedback' : 'removeNominationButton'}`,
          )}
          handlePress={removal.handleRemoveNominationPress}
          disabled={removal.inProgress}
          inProgress={removal.inProgress}
          containerStyle={styles.remove}
          testID="remove-nomination-confirm-button"
        />
      </View>
    </Page>
  );
}
