import {useIsFocused} from '@react-navigation/native';
import {StatusBar, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import SvgRequestSent from './SvgRequestSent';
import {useSendsByItself} from './useSendsByItself';

const styles = StyleSheet.create({
  // The colour reaches up behind the status bar.
  screen: {backgroundColor: Colours.TEAL_50},
  upper: {flex: 1, minHeight: 0, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  picture: {flex: 1, aspectRatio: 'auto'},
  lower: {padding: Sizing.MD, gap: Sizing.MD, backgroundColor: Colours.WHITE},
});

export function ProcessingPrescription({handleWhatsNextPress}: {handleWhatsNextPress: () => void}) {
  const sendsByItself = useSendsByItself();
  const isFocused = useIsFocused();
  return (
    <SafeView style={styles.screen} testID="processing-prescription">
      {isFocused && <StatusBar barStyle="dark-content" backgroundColor={Colours.TEAL_50} />}
      <View style={styles.upper}>
        <SvgRequestSent height={null} width={null} style={styles.picture} />
      </View>
      <View style={styles.lower}>
        <KelvoText role="heading" variation="header1">
          {t('medication:requestSent.processingPrescription.title')}
        </KelvoText>
        <KelvoText variation="body1" color={Colours.NAVY_400}>
          {t('medication:requestSent.processingPrescription.subtitle')}
        </KelvoText>
        <Button.Primary
          title={
            sendsByItself
              ? t('medication:requestSent.processingPrescription.expressCheckout.whatsNextButtonText')
              : t('medication:requestSent.processingPrescription.whatsNextButtonText')
          }
          onPress={handleWhatsNextPress}
          testID="whats-next-button"
        />
      </View>
    </SafeView>
  );
}
