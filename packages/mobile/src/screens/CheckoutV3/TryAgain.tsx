import {StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  box: {gap: Sizing.MD, paddingVertical: Sizing.LG},
});

/** Stands in place of a part of a step that failed to load. */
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
