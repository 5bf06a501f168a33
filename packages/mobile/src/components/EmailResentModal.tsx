import {StyleSheet, View} from 'react-native';
import type {TextVariation} from '../theme/designTextStyles';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {CloseButton} from './CloseButton';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {openMailbox} from './openMailbox';
import {Sheet} from './Sheet';
import {useStepAside} from './useStepAside';

const styles = StyleSheet.create({
  content: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {alignSelf: 'center'},
  email: {fontWeight: 'bold'},
});

interface EmailResentModalProps {
  isVisible: boolean;
  title: string;
  email?: string;
  emailVariation?: TextVariation;
  hint: string;
  /** Offers to open the mail app. */
  mailboxTitle?: string;
  handleClose(): void;
}

/** Another e-mail is on its way to the patient. */
export function EmailResentModal({
  isVisible,
  title,
  email,
  emailVariation = 'body1',
  hint,
  mailboxTitle,
  handleClose,
}: EmailResentModalProps) {
  const {stepAsideFor, ...sheet} = useStepAside(isVisible);

  function showMailbox() {
    stepAsideFor(openMailbox);
    handleClose();
  }

  return (
    <Sheet {...sheet} onClose={handleClose} testID="resend-modal">
      <View style={styles.content}>
        <CloseButton label="close modal" size={30} hitSlop={10} onPress={handleClose} testID="close-resend-modal" />
        <Icon name="email" size={35} style={styles.icon} />
        <KelvoText center role="heading" variation="header2">
          {title}
        </KelvoText>
        <KelvoText center variation={emailVariation} style={styles.email}>
          {email}
        </KelvoText>
        <KelvoText center variation="body2">
          {hint}
        </KelvoText>
        {mailboxTitle && (
          <Button.Primary title={mailboxTitle} handlePress={showMailbox} testID="resend-modal-open-mailbox" />
        )}
      </View>
    </Sheet>
  );
}
