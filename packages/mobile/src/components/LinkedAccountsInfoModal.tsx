import {StyleSheet} from 'react-native';
import {t} from '../i18n/i18n';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';

type LinkedAccountsInfoModalProps = {isLinkedAccountsInfoModalOpen: boolean; closeModal: () => void};

const styles = StyleSheet.create({
  sheet: {gap: Sizing.MD, padding: Sizing.LG},
});

/** Tells why an order names its patient. */
export function LinkedAccountsInfoModal({isLinkedAccountsInfoModalOpen, closeModal}: LinkedAccountsInfoModalProps) {
  return (
    <Sheet
      isVisible={isLinkedAccountsInfoModalOpen}
      onClose={closeModal}
      closesOnSwipe={false}
      style={styles.sheet}
      testID="update-details"
    >
      <KelvoText role="heading" variation="header2">
        {t('order:linkedAccounts.infoModal.headerText')}
      </KelvoText>
      <KelvoText variation="body1">{t('order:linkedAccounts.infoModal.bodyText')}</KelvoText>
      <Button.Primary
        title={t('order:linkedAccounts.infoModal.closeButtonText')}
        handlePress={closeModal}
        testID="email-pharmacist-button"
      />
    </Sheet>
  );
}
