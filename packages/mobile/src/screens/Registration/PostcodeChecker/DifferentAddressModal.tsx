import {ScrollView, StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  content: {padding: Sizing.MD, gap: Sizing.MD},
});

const texts = t('register:postcodeChecker.postcodeCheckerAvailable.modal.subtitles', {returnObjects: true});

/** Tells that orders can go to other addresses than the patient's home. */
export const DifferentAddressModal = ({isVisible, handleClose}: {isVisible: boolean; handleClose: () => void}) => (
  <Sheet isVisible={isVisible} onClose={handleClose}>
    <ScrollView contentContainerStyle={styles.content}>
      <KelvoText role="heading" variation="header2">
        {t('register:postcodeChecker.postcodeCheckerAvailable.modal.title')}
      </KelvoText>
      {texts.map((text, index) => (
        <KelvoText key={text} variation={index === 1 ? 'title2' : 'body2'}>
          {text}
        </KelvoText>
      ))}
      <Button.Secondary
        title={t('register:postcodeChecker.postcodeCheckerAvailable.modal.buttontTitle')}
        handlePress={handleClose}
      />
    </ScrollView>
  </Sheet>
);
