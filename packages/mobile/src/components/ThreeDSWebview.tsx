import type {ThreeDsPaymentInfo} from '@kelvo/model';
import {useRef} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {WebView} from '../platform/WebView';
import {usePayment} from '../state/payment/PaymentContext';
import {AboveKeyboard} from './AboveKeyboard';
import {FullScreenSpinner} from './FullScreenSpinner';
import {outOfReach} from './outOfReach';

interface ThreeDSWebviewProps {
  /** The issuer's page. */
  uri: string;
  paymentInfo: ThreeDsPaymentInfo;
  onSuccess(): void;
  onFailure(): void;
}

// Every address contains an empty text.
const leadsTo = (url: string, fragment?: string) => Boolean(fragment && url.includes(fragment));

/** The pages on which a card's issuer checks who pays, until they lead to where the check ends. */
export function ThreeDSWebview({uri, paymentInfo, onSuccess, onFailure}: ThreeDSWebviewProps) {
  const {isPaying} = usePayment();
  const hasEnded = useRef(false);

  function mayLoad(url: string) {
    const end = leadsTo(url, paymentInfo.successUrl)
      ? onSuccess
      : leadsTo(url, paymentInfo.failureUrl)
        ? onFailure
        : undefined;
    if (end && !hasEnded.current) {
      hasEnded.current = true;
      end();
    }
    return !end;
  }

  return (
    <AboveKeyboard
      {...(Platform.OS === 'ios'
        ? {behavior: 'position', keyboardVerticalOffset: -50, contentContainerStyle: styles.fill}
        : {behavior: 'padding', keyboardVerticalOffset: 20})}
      style={styles.fill}
      testID="threeDSWebview"
    >
      <View {...(isPaying && outOfReach)} style={styles.fill}>
        <WebView url={uri} mayLoad={mayLoad} />
      </View>
      {isPaying && (
        <View style={StyleSheet.absoluteFill}>
          <FullScreenSpinner />
        </View>
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
