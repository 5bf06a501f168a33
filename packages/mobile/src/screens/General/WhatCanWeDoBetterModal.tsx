import {useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import SvgSadLaptop from '../../assets/illustrations/SvgSadLaptop';
import {KelvoBanner} from '../../components/Banner';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {KelvoTextInput} from '../../components/KelvoTextInput';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {FeedbackHeading} from './FeedbackHeading';
import {LONGEST_FEEDBACK, useSendFeedback} from './useSendFeedback';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: '45%'},
  field: {gap: Sizing.XS},
  counter: {flexDirection: 'row', justifyContent: 'space-between'},
});

/** For a patient who is not happy with the app. */
export function WhatCanWeDoBetterModal() {
  const field = useRef<TextInput>(null);
  const {feedback, changeFeedback, isMissing, isSending, send} = useSendFeedback(() => field.current?.focus());
  return (
    <Page
      footer={
        <Button.Primary
          title={t('general:whatCanWeDoBetter.sendFeedback')}
          disabled={isSending}
          handlePress={send}
          testID="submit-feedback-button"
        />
      }
    >
      <SvgSadLaptop style={styles.picture} />
      <FeedbackHeading
        title={t('general:whatCanWeDoBetter.title')}
        subtitle={t('general:whatCanWeDoBetter.subtitle')}
      />
      <KelvoText variation="body2">{t('general:whatCanWeDoBetter.asYourPharmacy')}</KelvoText>
      <KelvoText variation="body2">
        {t('general:whatCanWeDoBetter.ifYouCanProvide')}
        <Bold>{t('general:whatCanWeDoBetter.aFewSentences')}</Bold>
        {t('general:whatCanWeDoBetter.howWeCould')}
        <Bold>{t('general:whatCanWeDoBetter.improveTheApp')}</Bold>
        {t('general:whatCanWeDoBetter.forYou')}
      </KelvoText>
      <KelvoBanner variation="info">
        <KelvoText variation="body2">{t('general:whatCanWeDoBetter.pleaseDontIncludePersonal')}</KelvoText>
      </KelvoBanner>
      <View style={styles.field}>
        <KelvoTextInput
          ref={field}
          multiline
          numberOfLines={6}
          placeholder={t('general:whatCanWeDoBetter.provideSomeFeedback')}
          value={feedback}
          onChangeText={changeFeedback}
          maxLength={LONGEST_FEEDBACK}
          autoCorrect={false}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          onSubmitEditing={send}
          error={isMissing}
          errorMessage={t('general:whatCanWeDoBetter.error')}
          testID="feedback-text-area"
        />
        <View style={styles.counter}>
          <KelvoText variation="label" color={Colours.ERROR_800}>
            {feedback.length === LONGEST_FEEDBACK && t('general:whatCanWeDoBetter.characterLimitReached')}
          </KelvoText>
          <KelvoText variation="label">
            {feedback.length}/{LONGEST_FEEDBACK}
          </KelvoText>
        </View>
      </View>
    </Page>
  );
}
