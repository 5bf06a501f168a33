import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../api/logFailure';
import {t} from '../i18n/i18n';
import {showToast} from '../platform/toast';
import {useNominationConsent} from '../state/nomination/useNominationConsent';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Benefit} from './Benefit';
import {Bold} from './Bold';
import {Button} from './Button';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  benefit: {fontSize: 14, marginLeft: Sizing.SM},
  sentence: {fontSize: 12, lineHeight: 20, marginVertical: Sizing.MD},
  button: {backgroundColor: Colours.SUCCESS_900},
});

const benefits = ['line1', 'line2', 'line3', 'line4'] as const;

/** Where the pharmacy's name begins and ends in the sentence. */
const NAME_FROM = 11;
const NAME_TO = 35;

/** Lets the patient nominate the pharmacy again. */
export function Nominate() {
  const {changeConsent, isChanging} = useNominationConsent();
  const [inProgress, setInProgress] = useState(false);
  const sentence = t('profile:profile.nomination.nominateText');

  async function nominate() {
    setInProgress(true);
    try {
      await changeConsent(true);
      // It goes on showing progress: the screens around take the panel away once the record says that it is done.
      showToast({type: 'success', text1: t('profile:profile.nomination.successfulNominationToast')});
    } catch (error) {
      logFailure('Failed to update customer consent', error);
      showToast({type: 'warning', text1: t('general:somethingWentWrong.title')});
      setInProgress(false);
    }
  }

  return (
    <View testID="nomination-component">
      {benefits.map(line => (
        <Benefit key={line} text={t(`profile:profile.nomination.${line}`)} iconSize={20} textStyle={styles.benefit} />
      ))}
      <KelvoText variation="body1" style={styles.sentence}>
        {sentence.slice(0, NAME_FROM)}
        <Bold>{sentence.slice(NAME_FROM, NAME_TO)}</Bold>
        {sentence.slice(NAME_TO)}
      </KelvoText>
      <Button.Primary
        title={t('profile:profile.nomination.button')}
        inProgress={inProgress || isChanging}
        disabled={isChanging}
        onPress={nominate}
        containerStyle={styles.button}
        testID="nominate-button"
      />
    </View>
  );
}
