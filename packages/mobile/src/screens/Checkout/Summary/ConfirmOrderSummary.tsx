import {FeatureFlags} from '@kelvo/feature-flags';
import type {ComponentProps} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {OrderSummary} from '../../../components/OrderSummary';
import {t} from '../../../i18n/i18n';
import {SummaryCard} from './SummaryCard';

/** What the order costs, under what the pharmacy has to say these days. */
export function ConfirmOrderSummary(costs: ComponentProps<typeof OrderSummary>) {
  const message = useFeatureFlags().activeFlags[FeatureFlags.Messaging];
  return (
    <>
      {message?.title !== undefined && message.type !== 'info' && <MessagingBanner {...message} />}
      <SummaryCard title={t('order:checkout.orderSummary.summary.title')}>
        <OrderSummary {...costs} />
      </SummaryCard>
    </>
  );
}
