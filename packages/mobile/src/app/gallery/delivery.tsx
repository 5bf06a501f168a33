import {OrderState} from '@kelvo/model';
import {Fragment} from 'react';
import {View} from 'react-native';
import {AcceptedPaymentCards, mappedIcons} from '../../components/AcceptedPaymentCards';
import {DeliveryOptionCostPill} from '../../components/DeliveryOptionCostPill';
import {SecureDeliveryCode} from '../../components/SecureDeliveryCode';

const inRow = {flexDirection: 'row'} as const;

export const delivery = {
  SecureDeliveryCode: {
    'while the driver is on the way': () => <SecureDeliveryCode code="482913" orderState={OrderState.Collected} />,
    'before that': () => <SecureDeliveryCode code="482913" orderState={OrderState.Packed} />,
    'with what it is for': () => <SecureDeliveryCode showInfoBanner code="482913" orderState={OrderState.Collected} />,
    'with what it will be for': () => (
      <SecureDeliveryCode showInfoBanner code="482913" orderState={OrderState.Packed} />
    ),
  },
  DeliveryOptionCostPill: {
    'on a card': () => (
      <View style={inRow}>
        <DeliveryOptionCostPill cost="£4.99" />
        <DeliveryOptionCostPill cost="£4.99" previousCost="£5.99" />
        <DeliveryOptionCostPill freeDeliveryPromotion cost="FREE" previousCost="£12.99" />
      </View>
    ),
    'in a heading': () => (
      <View style={inRow}>
        <DeliveryOptionCostPill size="lg" cost="£4.99" />
        <DeliveryOptionCostPill size="lg" cost="£4.99" previousCost="£5.99" />
        <DeliveryOptionCostPill size="lg" freeDeliveryPromotion cost="FREE" previousCost="£5.99" />
      </View>
    ),
  },
  AcceptedPaymentCards: {
    'in a row': () => <AcceptedPaymentCards />,
    'each before a text': () => (
      <View style={inRow}>
        {Object.entries(mappedIcons).map(([scheme, mark]) => (
          <Fragment key={scheme}>{mark}</Fragment>
        ))}
      </View>
    ),
  },
};
