import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {CloseButton} from '../../../components/CloseButton';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {useMailboxAfterSheet} from '../../../components/useMailboxAfterSheet';
import {t} from '../../../i18n/i18n';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  content: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {alignSelf: 'center'},
  email: {fontWeight: 'bold'},
});

interface EmailResentModalProps {
  isVisible: boolean;
  email?: string;
  handleClose(): void;
}

export function EmailResentModal({isVisible, email, handleClose}: EmailResentModalProps) {
  const {handleOpenMailbox, handleClosed} = useMailboxAfterSheet(handleClose);
  return (
    <Sheet isVisible={isVisible} onClose={handleClose} onClosed={handleClosed} testID="resend-modal">
      <View style={styles.content}>
        <CloseButton label="close modal" size={30} hitSlop={10} onPress={handleClose} testID="close-resend-modal" />
        <Icon name="email" size={35} style={styles.icon} />
        <KelvoText center role="heading" variation="header2">
          {t('register:verifyEmail.resentModalTitle')}
        </KelvoText>
        <KelvoText center variation="body1" style={styles.email}>
          {email}
        </KelvoText>
        <KelvoText center variation="body2">
          {t('register:verifyEmail.emailHint')}
        </KelvoText>
        <Button.Primary
          title={t('register:verifyEmail.mailboxActionTitle')}
          handlePress={handleOpenMailbox}
          testID="resend-modal-open-mailbox"
        />
      </View>
    </Sheet>
  );
}
