import {KelvoText} from '../../../components/KelvoText';
import {openInAppBrowser} from '../../../components/openInAppBrowser';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useOrderCheckoutMetaData} from '../../../state/queries/checkoutQueries';
import {Colours} from '../../../theme/colours';
import {Consent} from './Consent';

/** Whether the patient agrees to the terms of who prescribed. */
export function TermsConditions() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const termsUrl = useOrderCheckoutMetaData().data?.hcpTermsAndConditionsUrl;

  function read() {
    if (!termsUrl) return console.error('HCP terms and conditions URL is not available');
    void openInAppBrowser(termsUrl);
  }

  const [title, terms, order] = [
    t('checkout:termsAndConditions.title'),
    t('checkout:termsAndConditions.terms'),
    t('checkout:termsAndConditions.order'),
  ];
  return (
    <Consent
      isGiven={checkoutState.isTermsConditionsSelected}
      onChange={() => dispatchCheckout({type: CheckoutV3ReducerActionType.toggleTermsConditionsAgreement})}
      label={title + terms + order}
      testID="terms-and-conditions-checkbox"
    >
      {title}
      <KelvoText
        variation="B1"
        color={Colours.TEAL_800}
        onPress={read}
        style={{textDecorationLine: 'underline'}}
        testID="terms-and-conditions-link"
      >
        {terms}
      </KelvoText>
      {order}
    </Consent>
  );
}
