import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface NoMobileModalProps {
  isVisible: boolean;
  isSaving: boolean;
  onClose(): void;
  onContinue(): void;
}

const styles = StyleSheet.create({
  content: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {alignSelf: 'center'},
});

/** Warns a patient who gives only a landline, which takes no text messages. */
export const NoMobileModal = ({isVisible, isSaving, onClose, onContinue}: NoMobileModalProps) => (
  <Sheet isVisible={isVisible} onClose={onClose} testID="no-mobile-modal">
    <View style={styles.content}>
      <Icon name="alert-circle-outline" size={40} color={Colours.WARNING_700} style={styles.icon} />
      <KelvoText center role="heading" variation="header2">
        {t('register:enterContactNumber.modal.title')}
      </KelvoText>
      <KelvoText center variation="body1">
        {t('register:enterContactNumber.modal.content')}
      </KelvoText>
      <Button.Primary title={t('register:enterContactNumber.modal.addMobileNumber')} handlePress={onClose} />
      <Button.Secondary
        title={t('register:enterContactNumber.modal.continueButtonTitle')}
        disabled={isSaving}
        handlePress={onContinue}
        testID="no-mobile-modal-continue-button"
      />
    </View>
  </Sheet>
);
