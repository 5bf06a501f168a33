import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {Colours} from '../../../theme/colours';

/** Why the bank has refused, in place of a toast that goes. */
export const PaymentFailureBanner = ({message}: {message: string}) => (
  <KelvoBanner variation="error" testID="payment-failure">
    <KelvoText role="alert" variation="T3" color={Colours.ERROR_900}>
      {message}
    </KelvoText>
  </KelvoBanner>
);
