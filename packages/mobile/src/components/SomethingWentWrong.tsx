import {StyleSheet, View} from 'react-native';
import SvgSomethingWentWrong from '../assets/illustrations/SvgSomethingWentWrong';
import {t} from '../i18n/i18n';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {CloseButton} from './CloseButton';
import {KelvoText} from './KelvoText';
import {SafeView} from './SafeView';

type SomethingWentWrongProps = {
  tryAgainCallback: () => void;
  /** Offers a way out: without it there is no close icon. */
  onBackButtonPress?: () => void;
};

const styles = StyleSheet.create({
  close: {margin: Sizing.MD},
  content: {flex: 1, padding: Sizing.MD, gap: Sizing.LG},
  picture: {flex: 1, minHeight: 0, maxWidth: '100%', alignSelf: 'center'},
  texts: {gap: Sizing.SM},
});

/** Stands in place of a screen's content when the data that it needs failed to load. */
export function SomethingWentWrong({tryAgainCallback, onBackButtonPress}: SomethingWentWrongProps) {
  return (
    <SafeView>
      {onBackButtonPress && <CloseButton label="navigate back" onPress={onBackButtonPress} style={styles.close} />}
      <View style={styles.content}>
        <SvgSomethingWentWrong style={styles.picture} />
        <View style={styles.texts}>
          <KelvoText center role="heading" variation="header1">
            {t('general:somethingWentWrong.title')}
          </KelvoText>
          <KelvoText center variation="body1">
            {t('general:somethingWentWrong.subtitle')}
          </KelvoText>
        </View>
        <Button.Primary title={t('general:somethingWentWrong.tryAgain')} onPress={tryAgainCallback} />
      </View>
    </SafeView>
  );
}
