import type {ThreeDsPaymentInfo} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {FullScreenSpinner} from '../../../components/FullScreenSpinner';
import {ThreeDSWebview} from '../../../components/ThreeDSWebview';
import {usePayment} from '../../../state/payment/PaymentContext';
import {ExitCheckoutModal} from '../ExitCheckoutModal';
import {useCheckoutBack} from '../useCheckoutBack';
import {useBankCheck} from './useBankCheck';

interface BankCheckProps {
  uri: string;
  paymentInfo: ThreeDsPaymentInfo;
  /** Takes what the pay step tells the patient once it shows again. */
  onFailure(message: string): void;
}

/** The card's issuer asks whether it is the patient who pays. */
export function BankCheck({uri, paymentInfo, onFailure}: BankCheckProps) {
  const {isPaying} = usePayment();
  const isFocused = useIsFocused();
  const {handlePaymentComplete, handle3dsFailure} = useBankCheck(onFailure);
  useCheckoutBack();
  return (
    <View style={[styles.page, isPaying && styles.busy]}>
      <ThreeDSWebview
        uri={uri}
        paymentInfo={paymentInfo}
        onSuccess={handlePaymentComplete}
        onFailure={handle3dsFailure}
      />
      {isPaying && (
        <View style={StyleSheet.absoluteFill}>
          <FullScreenSpinner />
        </View>
      )}
      {isFocused && <ExitCheckoutModal />}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}, busy: {pointerEvents: 'none'}});
