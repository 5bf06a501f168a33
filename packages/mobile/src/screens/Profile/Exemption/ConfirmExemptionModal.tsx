import {type ExemptionCode, type ExemptionUpdate, isBenefitExemption} from '@kelvo/model';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {useFieldAboveKeyboard} from '../../../components/useFieldAboveKeyboard';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {BenefitExemptionForm, useBenefitForm} from './BenefitExemptionForm';
import {ExemptionRow} from './ExemptionRow';

interface ConfirmExemptionModalProps {
  isOpen: boolean;
  exemption: ExemptionCode;
  isSaving: boolean;
  onConfirm: (update: ExemptionUpdate) => void;
  onClose: () => void;
  /** Runs once the sheet has gone. */
  onHide: () => void;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  panel: {flexShrink: 1},
  body: {padding: Sizing.MD, gap: Sizing.MD},
  line: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  text: {flex: 1},
  footer: {
    flexDirection: 'row',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderTopWidth: 0.5,
    borderTopColor: Colours.NAVY_100,
  },
  button: {flex: 1},
  disabled: {opacity: 0.75},
});

/** The patient declares that they are entitled to the exemption and, for a benefit, who receives it. */
export function ConfirmExemptionModal({
  isOpen,
  exemption,
  isSaving,
  onConfirm,
  onClose,
  onHide,
}: ConfirmExemptionModalProps) {
  const {height} = useWindowDimensions();
  const aboveKeyboard = useFieldAboveKeyboard();
  const form = useBenefitForm();
  const isBenefit = isBenefitExemption(exemption);

  function confirm() {
    const {claimantDateOfBirth, ...claimant} = form.getValues();
    onConfirm({
      exemptionCode: exemption,
      ...(isBenefit && {...claimant, claimantDateOfBirth: claimantDateOfBirth?.toISOString()}),
    });
  }

  return (
    <Sheet
      isVisible={isOpen}
      onClose={onClose}
      onClosed={onHide}
      closesOnSwipe={false}
      style={styles.sheet}
      testID="confirm-exemption-modal"
    >
      {/* Beside the keyboard of a small phone it takes what it gets. */}
      <View style={[styles.panel, {height: Math.max(0.7 * height, 420)}]} testID="confirm-exemption-modal-view">
        <SheetHeader title={t('profile:confirmExemption.modalTitle')} />
        <ScrollView {...aboveKeyboard.scroll} contentContainerStyle={styles.body}>
          <ExemptionRow letter={exemption} reason={t(`profile:exemptionsStatus.exemptions.${exemption}`)} />
          {isBenefit && <BenefitExemptionForm form={form} />}
          {t('profile:confirmExemption.confirmChecks', {returnObjects: true}).map(check => (
            <View key={check} style={styles.line}>
              <Icon name="check-circle-outline" color={Colours.SUCCESS_700} />
              <KelvoText variation="body2" style={styles.text}>
                {check}
              </KelvoText>
            </View>
          ))}
        </ScrollView>
        <View {...aboveKeyboard.footer} style={styles.footer}>
          <Button.Secondary
            title={t('profile:confirmExemption.changeButtonTitle')}
            handlePress={onClose}
            containerStyle={styles.button}
            testID="change-exemption-button"
          />
          <Button.Primary
            title={t('profile:confirmExemption.confirmButtonTitle')}
            handlePress={confirm}
            disabled={isSaving || (isBenefit && !form.isValid)}
            inProgress={isSaving}
            containerStyle={styles.button}
            disabledStyle={styles.disabled}
            testID="confirm-exemption-button"
          />
        </View>
      </View>
    </Sheet>
  );
}
