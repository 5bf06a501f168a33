import {FeatureFlags} from '@kelvo/feature-flags';
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {KelvoText} from '../../../components/KelvoText';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {OrderSummary} from '../../../components/OrderSummary';
import {t} from '../../../i18n/i18n';
import {SummaryCard} from './SummaryCard';

const styles = StyleSheet.create({message: {marginTop: 0}});

/** What the order costs, under what the pharmacy has to say these days. */
export function ConfirmOrderSummary(costs: ComponentProps<typeof OrderSummary>) {
  const message = useFeatureFlags().activeFlags[FeatureFlags.Messaging];
  return (
    <SummaryCard>
      {message?.title !== undefined && message.type !== 'info' && (
        <MessagingBanner {...message} hideLogo={false} style={styles.message} />
      )}
      <KelvoText role="heading" aria-level={2} variation="title2">
        {t('order:checkout.orderSummary.summary.title')}
      </KelvoText>
      <OrderSummary {...costs} />
    </SummaryCard>
  );
}
