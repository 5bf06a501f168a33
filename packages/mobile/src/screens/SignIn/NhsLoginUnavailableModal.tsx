import {StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {openMailbox} from '../../components/openMailbox';
import {Sheet} from '../../components/Sheet';
import {useStepAside} from '../../components/useStepAside';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  content: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {alignSelf: 'center'},
  rule: {height: 0.5, backgroundColor: Colours.NAVY_100},
});

/** Tells that a sign-in link has been e-mailed in place of NHS login. */
export function NhsLoginUnavailableModal({isOpen, handleClose}: {isOpen: boolean; handleClose: () => void}) {
  const {stepAsideFor, ...sheet} = useStepAside(isOpen);

  function showMailbox() {
    stepAsideFor(openMailbox);
    handleClose();
  }

  return (
    <Sheet {...sheet} onClose={handleClose} testID="nhs-login-unavailable-modal">
      <View style={styles.content} testID="nhs-login-unavailable">
        <Icon name="alert-circle" size={38} color={Colours.ERROR_600} style={styles.icon} />
        <KelvoText center role="heading" variation="header2">
          {t('login:nhsLoginUnavailable.title')}
        </KelvoText>
        <KelvoText variation="body1">{t('login:nhsLoginUnavailable.detail')}</KelvoText>
        <View style={styles.rule} />
        <Button.Primary
          title={t('login:nhsLoginUnavailable.openMailboxButton')}
          onPress={showMailbox}
          testID="open-mailbox-button"
        />
      </View>
    </Sheet>
  );
}
