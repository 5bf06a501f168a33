import {t} from '../i18n/i18n';
import {Bold} from './Bold';
import {KelvoText} from './KelvoText';

/** What Auto Delivery does, wherever it is offered. */
export const AutoDeliveryExplanation = () => (
  <>
    <KelvoText variation="body2">{t('order:checkout.orderSummary.confirmPostal.expressCheckout.bodyText1')}</KelvoText>
    <KelvoText variation="body2">
      {t('order:checkout.orderSummary.confirmPostal.expressCheckout.bodyText2')}
      <Bold>{t('order:checkout.orderSummary.confirmPostal.expressCheckout.bodyTextBold1')}</Bold>
      {t('order:checkout.orderSummary.confirmPostal.expressCheckout.bodyText3')}
      <Bold>{t('order:checkout.orderSummary.confirmPostal.expressCheckout.bodyTextBold2')}</Bold>
      {t('order:checkout.orderSummary.confirmPostal.expressCheckout.bodyText4')}
    </KelvoText>
  </>
);
