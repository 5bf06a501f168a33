import {StyleSheet} from 'react-native';
import {Button} from '../../components/Button';
import {emailPharmacy} from '../../components/contactPharmacy';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {SheetHeader} from '../../components/SheetHeader';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {useDesignSystem} from '../../theme/DesignSystem';
import {Sizing} from '../../theme/sizing';

type UpdateDetailsModalProps = {open: boolean; setModalOpen: (isOpen: boolean) => void};

const styles = StyleSheet.create({
  text: {marginHorizontal: Sizing.MD, marginTop: Sizing.MD},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM, margin: Sizing.MD, marginTop: Sizing.LG},
});

const Email = () => <Icon name="email-outline" color={Colours.WHITE} />;

/** Most details are changed by the pharmacy's team. */
export function UpdateDetailsModal({open, setModalOpen}: UpdateDetailsModalProps) {
  const {textStyles} = useDesignSystem();
  const close = () => setModalOpen(false);
  return (
    <Sheet isVisible={open} onClose={close} testID="update-details">
      <SheetHeader title={t('profile:profile.updateDetails.headerTitle')} onClose={close} closeTestID="close-button" />
      <KelvoText variation="body2" style={styles.text}>
        {t('profile:profile.updateDetails.generalContent')}
      </KelvoText>
      <KelvoText variation="body2" style={styles.text}>
        {t('profile:profile.updateDetails.nhsLogin')}
      </KelvoText>
      <Button.Primary
        title={t('profile:profile.updateDetails.emailPharmacistButton')}
        titleStyle={textStyles.button}
        Icon={Email}
        onPress={emailPharmacy}
        containerStyle={styles.button}
        testID="email-pharmacist-button"
      />
    </Sheet>
  );
}
