import type {StoredCard} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {Button} from '../Button';
import {Icon} from '../Icon';
import {KelvoText} from '../KelvoText';
import {KelvoTextInput} from '../KelvoTextInput';
import {Sheet} from '../Sheet';
import {SavedPaymentCard} from './SavedPaymentCard';
import {securityCodeLength} from './securityCode';

interface EnterCvvModalProps {
  isOpen: boolean;
  closeModal(): void;
  savedCard: StoredCard;
  /** What the order costs, as shown. */
  cost: string;
  /** Pays with the code that was typed; the sheet stays until it has ended. */
  handleConfirm(code: string): Promise<void>;
}

/** The last thing before a saved card is charged. */
export function EnterCvvModal({isOpen, closeModal, savedCard, cost, handleConfirm}: EnterCvvModalProps) {
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const length = securityCodeLength(savedCard);

  function type(text: string) {
    setCode(text);
    setIsWrong(false);
  }

  /** The code goes with the sheet. */
  function close() {
    type('');
    closeModal();
  }

  async function confirm() {
    setIsBusy(true);
    setIsWrong(false);
    try {
      await handleConfirm(code);
      close();
    } catch (error) {
      logFailure('Failed to pay with saved card', error);
      setIsWrong(true);
    } finally {
      setIsBusy(false);
    }
  }

  return (
    <Sheet isVisible={isOpen} onClose={close} isBusy={isBusy} style={styles.sheet} testID="enter-cvv-modal">
      <KelvoText role="heading" variation="H3">
        {t('checkout:confirmSecuityCode.title')}
      </KelvoText>
      <SavedPaymentCard isDisplay card={savedCard} contentStyle={styles.card} />
      <KelvoText variation="B1">{t('checkout:confirmSecuityCode.subtitle')}</KelvoText>
      <KelvoTextInput
        dense
        contextMenuHidden
        value={code}
        onChangeText={type}
        placeholder={t('checkout:confirmSecuityCode.securityCodePlaceholder')}
        iconName="credit-card-check-outline"
        iconPosition="left"
        keyboardType="number-pad"
        autoComplete="cc-csc"
        maxLength={length}
        error={isWrong}
        errorMessage={t('checkout:confirmSecuityCode.securityCodeError')}
        testID="enter-cvv-input"
      />
      <Button.Primary
        title={t('checkout:confirmSecuityCode.btnConfirm', {cost})}
        handlePress={confirm}
        disabled={isBusy || code.length !== length}
        disabledStyle={styles.disabled}
        inProgress={isBusy}
        Icon={LockIcon}
        containerStyle={styles.confirm}
        testID="confirm-payment-button"
      />
      <Button.Secondary title={t('checkout:confirmSecuityCode.btnCancel')} handlePress={close} disabled={isBusy} />
    </Sheet>
  );
}

const LockIcon = () => <Icon name="lock" size={20} color={Colours.WHITE} />;

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, gap: Sizing.MD},
  card: {justifyContent: 'center'},
  confirm: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Sizing.SM,
    backgroundColor: Colours.SUCCESS_900,
  },
  disabled: {opacity: 0.25},
});
