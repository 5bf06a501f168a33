import {StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {callPharmacy} from '../../../components/contactPharmacy';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, paddingTop: Sizing.LG, gap: Sizing.MD},
  title: {fontWeight: '600'},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Phone = () => <Icon name="phone" size={20} color={Colours.WHITE} />;

/** What has been sent is changed by the pharmacy's team. */
export const MakingRequestChangesModal = ({isVisible, handleClose}: {isVisible: boolean; handleClose: () => void}) => (
  <Sheet isVisible={isVisible} onClose={handleClose} style={styles.sheet}>
    <KelvoText role="heading" variation="header2" style={styles.title}>
      {t('medication:requestSent.makingRequestChangesModal.title')}
    </KelvoText>
    <KelvoText variation="body2">{t('medication:requestSent.makingRequestChangesModal.mainText')}</KelvoText>
    <Button.Primary
      title={t('medication:requestSent.makingRequestChangesModal.callGpButtonText')}
      Icon={Phone}
      onPress={() => callPharmacy()}
      containerStyle={styles.button}
    />
    <Button.Secondary
      title={t('medication:requestSent.makingRequestChangesModal.closeButtonText')}
      onPress={handleClose}
    />
  </Sheet>
);
