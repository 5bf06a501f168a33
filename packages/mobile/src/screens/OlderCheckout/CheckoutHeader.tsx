import {useState} from 'react';
import {HeaderButton} from '../../components/HeaderButtons';
import {Icon} from '../../components/Icon';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useCheckout} from '../../state/olderCheckout/CheckoutContext';
import {usePayment} from '../../state/payment/PaymentContext';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {AutoDeliveryInfoModal} from './AutoDeliveryInfoModal';

export function CheckoutHeaderLeft({handlePress}: {handlePress(): void}) {
  const {isPaying} = usePayment();
  return (
    <HeaderButton
      aria-label="navigate back"
      disabled={isPaying}
      onPress={handlePress}
      style={{marginLeft: Sizing.MD}}
      testID="checkout-go-back"
    >
      <Icon set="awesome" name="arrow-left" size={20} />
    </HeaderButton>
  );
}

/** Leads to help with the order, or on the offer of auto delivery explains that. */
export function CheckoutHeaderRight({doesOpenModal = false}: {doesOpenModal?: boolean}) {
  const {navigate} = useAppNavigation();
  const {checkoutDetails} = useCheckout().checkoutState;
  const {isPaying} = usePayment();
  const [isModalOpen, setIsModalOpen] = useState(false);

  const help = () => navigate('Help', {screen: 'NeedHelp', params: {id: checkoutDetails?.data.id}});

  return (
    <>
      <HeaderButton
        aria-label="need help button"
        disabled={isPaying}
        onPress={doesOpenModal ? () => setIsModalOpen(true) : help}
        style={{marginRight: Sizing.MD}}
      >
        <Icon set="awesome" name="question-circle" size={20} color={Colours.TEAL_800} />
      </HeaderButton>
      <AutoDeliveryInfoModal isModalOpen={isModalOpen} handleClose={() => setIsModalOpen(false)} />
    </>
  );
}
