import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  box: {gap: Sizing.MD, paddingVertical: Sizing.LG},
});

/** Stands in place of a part of a page that failed to load. */
export function TryAgain({onPress}: {onPress: () => void}) {
  return (
    <View style={styles.box}>
      <KelvoText center role="alert" variation="T2">
        {t('general:somethingWentWrong.title')}
      </KelvoText>
      <Button.Secondary title={t('general:somethingWentWrong.tryAgain')} handlePress={onPress} />
    </View>
  );
}
