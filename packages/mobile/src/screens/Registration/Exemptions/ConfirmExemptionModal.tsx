import {ExemptionCode} from '@kelvo/model';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import type {Exemption} from './useNhsExemptions';

interface ConfirmExemptionModalProps {
  isOpen: boolean;
  handleClose(): void;
  exemption: Exemption;
  onSubmit(): void;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  body: {padding: Sizing.MD, gap: Sizing.MD},
  line: {flexDirection: 'row', alignItems: 'center', gap: Sizing.MD},
  text: {flex: 1},
  button: {margin: Sizing.MD},
});

/** A date of birth shows these. */
const NEED_NO_EVIDENCE: readonly ExemptionCode[] = [ExemptionCode.ChildOrElderly, ExemptionCode.FullTimeEducation];

const confirmations = t('register:nhsExemption.modal.confirmations', {returnObjects: true});

/** The patient declares that they are entitled to what they have chosen. */
export function ConfirmExemptionModal({isOpen, handleClose, exemption, onSubmit}: ConfirmExemptionModalProps) {
  const {height} = useWindowDimensions();
  return (
    <Sheet
      isVisible={isOpen}
      onClose={handleClose}
      closesOnSwipe={false}
      style={[styles.sheet, {height: 0.925 * height}]}
      testID="confirm-exemption-modal"
    >
      <SheetHeader
        title={t('register:nhsExemption.modal.confirm')}
        onClose={handleClose}
        closeTestID="confirm-exemption-modal-back-button"
      />
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.line}>
          <KelvoText variation="header1" testID="exemption-letter">
            {exemption.letter}
          </KelvoText>
          <KelvoText variation="title1" style={styles.text}>
            {exemption.reason}
          </KelvoText>
        </View>
        {confirmations.map(confirmation => (
          <View key={confirmation} style={styles.line}>
            <Icon name="check" color={Colours.SUCCESS_700} />
            <KelvoText variation="body2" style={styles.text}>
              {confirmation}
            </KelvoText>
          </View>
        ))}
        {!NEED_NO_EVIDENCE.includes(exemption.letter) && (
          <KelvoBanner variation="info">
            <KelvoText variation="body2">{t('register:nhsExemption.modal.infoTitle')}</KelvoText>
          </KelvoBanner>
        )}
      </ScrollView>
      <Button.Primary
        title={t('register:nhsExemption.modal.buttonTitle')}
        handlePress={onSubmit}
        containerStyle={styles.button}
        testID="confirm-exemption-modal-confirm-button"
      />
    </Sheet>
  );
}
