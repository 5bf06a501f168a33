import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {t} from '../../../i18n/i18n';
import {Sizing} from '../../../theme/sizing';
import type {GpDisplayText} from './formatGpDisplayText';

interface ConfirmGpSurgeryModalProps {
  isVisible: boolean;
  gpDetails: GpDisplayText;
  handleClose(): void;
  handleSubmit(): void;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  practice: {padding: Sizing.MD},
  icon: {alignSelf: 'center', marginBottom: Sizing.SM},
  buttons: {flexDirection: 'row', gap: Sizing.SM, padding: Sizing.MD},
  button: {flex: 1},
});

export const ConfirmGpSurgeryModal = ({
  isVisible,
  gpDetails,
  handleClose,
  handleSubmit,
}: ConfirmGpSurgeryModalProps) => (
  <Sheet isVisible={isVisible} onClose={handleClose} style={styles.sheet} testID="confirm-gp-modal">
    <SheetHeader
      title={t('register:gpSurgery.confirmModal.title')}
      onClose={handleClose}
      iconSize={24}
      closeTestID="confirm-gp-modal-close-button"
    />
    <View style={styles.practice}>
      <Icon name="home-plus" size={40} style={styles.icon} />
      <KelvoText center variation="title1">
        {gpDetails.name}
      </KelvoText>
      <KelvoText center variation="body2">
        {gpDetails.addrLine1}
      </KelvoText>
      <KelvoText center variation="body2">
        {gpDetails.addrLine2}
      </KelvoText>
    </View>
    <View style={styles.buttons}>
      <Button.Secondary title="Change" handlePress={handleClose} containerStyle={styles.button} />
      <Button.Primary
        title={t('register:gpSurgery.confirmModal.action')}
        handlePress={handleSubmit}
        containerStyle={styles.button}
        testID="confirm-gp-modal-confirm-button"
      />
    </View>
  </Sheet>
);
