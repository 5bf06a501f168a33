import {OrderCancellationReasonType, type RequestCancellation} from '@kelvo/model';
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {FilterDropdown} from '../../components/FilterDropdown';
import {KelvoText} from '../../components/KelvoText';
import {SheetHeader} from '../../components/SheetHeader';
import {Spinner} from '../../components/Spinner';
import {TextInput} from '../../components/TextInput';
import {TryAgain} from '../../components/TryAgain';
import {useFieldAboveKeyboard} from '../../components/useFieldAboveKeyboard';
import {t} from '../../i18n/i18n';
import {usePatientOrder} from '../../state/queries/usePatientOrder';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  loading: {marginTop: Sizing.XL},
  scrolls: {flex: 1},
  body: {flexGrow: 1, padding: Sizing.MD, gap: Sizing.MD},
  note: {height: 100, paddingVertical: Sizing.SM, textAlignVertical: 'top'},
  footer: {padding: Sizing.MD, borderTopWidth: 1, borderTopColor: Colours.NAVY_50},
  confirm: {backgroundColor: Colours.ERROR_800},
  disabled: {opacity: 0.25},
});

interface CancellationRequestProps {
  onCloseIconPress: () => void;
  requestCancellation: (request: RequestCancellation) => Promise<void>;
}

/** Asks the pharmacy to cancel the order, and tells why. */
export function CancellationRequest({onCloseIconPress, requestCancellation}: CancellationRequestProps) {
  const {patientOrder, isPatientOrderLoading, isPatientOrderError, onRetryPatientOrder} = usePatientOrder();
  const aboveKeyboard = useFieldAboveKeyboard();
  const [isOpen, setIsOpen] = useState(false);
  const [reasonId, setReasonId] = useState<string>();
  const [reasonNote, setReasonNote] = useState<string>();

  const options = patientOrder?.cancellationReasonOptions;
  const hasNoReasons = patientOrder && !options;
  useEffect(() => {
    if (hasNoReasons) console.error('Order has no cancellation reasons');
  }, [hasNoReasons]);

  const reasons = options ?? [];
  const offered = reasons.filter(({type}) => type === OrderCancellationReasonType.Customer);
  const requiresNote = reasons.find(({id}) => id === reasonId)?.requiresNote;
  const isComplete = reasonId !== undefined && (!requiresNote || Boolean(reasonNote));

  return (
    <>
      <SheetHeader
        variation="T2"
        title={t('checkout:needHelpModal.cancellationRequest.header.title')}
        onClose={onCloseIconPress}
        closeTestID="close-icon"
      />
      {isPatientOrderLoading && <Spinner color={Colours.TEAL_900} style={styles.loading} />}
      {isPatientOrderError && !patientOrder && <TryAgain onPress={onRetryPatientOrder} />}
      <ScrollView {...aboveKeyboard.scroll} style={styles.scrolls} contentContainerStyle={styles.body}>
        {options && (
          <>
            <KelvoText variation="B2">{t('checkout:needHelpModal.cancellationRequest.subtitle')}</KelvoText>
            <KelvoText variation="B2">{t('checkout:needHelpModal.cancellationRequest.reason')}</KelvoText>
            <FilterDropdown
              open={isOpen}
              setOpen={setIsOpen}
              items={offered.map(({id, text}, index) => ({
                value: id,
                label: text,
                itemKey: `cancellation-reason-${index}`,
              }))}
              currentValue={reasonId ?? null}
              onValueChange={setReasonId}
              label={t('checkout:needHelpModal.cancellationRequest.reason')}
              testID="cancellation-dropdown"
            />
            {requiresNote && (
              <>
                <KelvoText variation="B2">{t('checkout:needHelpModal.cancellationRequest.requireNote')}</KelvoText>
                <TextInput
                  aria-label={t('checkout:needHelpModal.cancellationRequest.requireNote')}
                  multiline
                  numberOfLines={4}
                  maxLength={400}
                  autoCapitalize="sentences"
                  returnKeyType="done"
                  submitBehavior="blurAndSubmit"
                  value={reasonNote}
                  onChangeText={setReasonNote}
                  inputStyle={styles.note}
                  testID="reason-note-input"
                />
              </>
            )}
            <KelvoBanner variation="caution">
              <KelvoText variation="B2">{t('checkout:needHelpModal.cancellationRequest.bannerTitle')}</KelvoText>
            </KelvoBanner>
            <View>
              <KelvoText variation="T2">{t('checkout:needHelpModal.cancellationRequest.nextSteps.title')}</KelvoText>
              <KelvoText variation="B2">{t('checkout:needHelpModal.cancellationRequest.nextSteps.subtitle')}</KelvoText>
            </View>
          </>
        )}
      </ScrollView>
      <View {...aboveKeyboard.footer} style={styles.footer}>
        <Button.Primary
          title={t('checkout:needHelpModal.cancellationRequest.confirmButton')}
          handlePress={() => reasonId && requestCancellation({reasonId, reasonNote})}
          disabled={!isComplete}
          disabledStyle={styles.disabled}
          containerStyle={styles.confirm}
          testID="confirm-cancellation-button"
        />
      </View>
    </>
  );
}
