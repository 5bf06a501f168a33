import type {StoredCard} from '@kelvo/model';
import {DeleteCardModal} from '../../components/cards/DeleteCardModal';
import {EnterCardDetailsForm} from '../../components/cards/EnterCardDetailsForm';
import {EnterCvvModal} from '../../components/cards/EnterCvvModal';
import {SavedCard} from '../../components/cards/SavedCard';
import {SavedPaymentCard} from '../../components/cards/SavedPaymentCard';
import {CrossPlatformPayHandler} from '../../components/wallets/CrossPlatformPayHandler';
import {GooglePayButton} from '../../components/wallets/GooglePayButton';
import {CheckoutV3Provider} from '../../state/checkoutV3/CheckoutV3Context';
import {newCheckout} from '../../state/checkoutV3/checkoutV3Reducer';
import {Opens} from './Opens';

const nothing = () => {};

const card: StoredCard = {
  id: 'card',
  scheme: 'VISA_DEBIT',
  last4: '4242',
  expiryMonth: 5,
  expiryYear: 2040,
  name: 'Ann Lee',
};
const expired = {...card, scheme: 'Mastercard', expiryYear: 2024};

export const cards = {
  SavedPaymentCard: {
    chosen: () => <SavedPaymentCard isSelected card={card} onSavedCardPress={nothing} onDeleteCardPress={nothing} />,
    'of a long name': () => (
      <SavedPaymentCard card={{...card, name: 'Alexandra Montgomery-Featherstonehaugh'}} onSavedCardPress={nothing} />
    ),
    expired: () => <SavedPaymentCard card={expired} onSavedCardPress={nothing} />,
    'only shown': () => <SavedPaymentCard isDisplay card={card} />,
  },
  SavedCard: {
    chosen: () => <SavedCard card={{...card, isSelected: true}} handlePress={nothing} savedCardCvv="12" />,
    'chosen though expired': () => <SavedCard card={{...expired, isSelected: true}} handlePress={nothing} />,
    'only shown': () => <SavedCard card={card} />,
  },
  EnterCardDetailsForm: {
    'for the account': () => (
      <EnterCardDetailsForm
        saveCardOnly
        checkoutDotComKey="key"
        handleSetPaymentDetails={nothing}
        handleCancelPress={nothing}
      />
    ),
    'for an order': () => (
      <CheckoutV3Provider>
        <EnterCardDetailsForm isUsedForCheckoutV3 checkoutDotComKey="key" handleSetPaymentDetails={nothing} />
      </CheckoutV3Provider>
    ),
  },
  EnterCvvModal: {
    'before a payment': () => (
      <Opens>
        {(isOpen, close) => (
          <EnterCvvModal
            isOpen={isOpen}
            closeModal={close}
            savedCard={card}
            cost="£9.90"
            handleConfirm={() => new Promise(resolve => setTimeout(resolve, 2000))}
          />
        )}
      </Opens>
    ),
  },
  DeleteCardModal: {
    'asks first': () => (
      <Opens>{(isOpen, close) => <DeleteCardModal card={card} isVisible={isOpen} handleClose={close} />}</Opens>
    ),
  },
  GooglePayButton: {'on Android': () => <GooglePayButton onPress={nothing} />},
  CrossPlatformPayHandler: {
    'for an order': () => (
      <CheckoutV3Provider initialValue={{...newCheckout, orderId: 'order'}}>
        <CrossPlatformPayHandler
          gatewayMerchantId="key"
          orderSummary={{
            items: '1 item',
            itemCost: 990,
            totalCost: 990,
            costSummary: [{category: 'item', primaryText: '1 item', cost: {amount: 990, amountText: '£9.90'}}],
            healthcareProviderId: 'NHS',
          }}
        />
      </CheckoutV3Provider>
    ),
  },
};
