import {useCallback} from 'react';
import {StyleSheet} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {KelvoText} from '../../../components/KelvoText';
import {openInAppBrowser} from '../../../components/openInAppBrowser';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {SummaryCard} from './SummaryCard';

interface TermsAndConditionsProps {
  termsUrl?: string;
  showTerms: boolean;
  agreedToTerms: boolean;
  /** How often the patient wanted to place the order without agreeing. */
  refusals: number;
  onAgreedToTermsChange(agrees: boolean): void;
  showMarketing: boolean;
  agreedToMarketing: boolean;
  onAgreeToMarketingChange(agrees: boolean): void;
}

const styles = StyleSheet.create({
  link: {textDecorationLine: 'underline'},
  bold: {fontWeight: 'bold'},
});

const text = (key: 'termsTitleOne' | 'termsTitleHighlight' | 'termsTitleTwo' | 'marketingSliderTitle') =>
  t(`order:checkout.orderSummary.termsAndConditions.${key}`);

export function TermsAndConditions({
  termsUrl,
  showTerms,
  agreedToTerms,
  refusals,
  onAgreedToTermsChange,
  showMarketing,
  agreedToMarketing,
  onAgreeToMarketingChange,
}: TermsAndConditionsProps) {
  const TermsTitle = useCallback(
    () => (
      <KelvoText variation="body2">
        {`${text('termsTitleOne')} `}
        <KelvoText
          role="link"
          variation="body2"
          color={Colours.TEAL_800}
          onPress={termsUrl ? () => void openInAppBrowser(termsUrl) : undefined}
          style={styles.link}
          testID="terms-link"
        >
          {text('termsTitleHighlight')}
        </KelvoText>
        {` ${text('termsTitleTwo')}`}
      </KelvoText>
    ),
    [termsUrl],
  );

  if (!showTerms && !showMarketing) return null;
  return (
    <SummaryCard>
      {showTerms && (
        <KelvoText role="heading" aria-level={2} variation="title2" testID="t-c-title">
          {t('order:checkout.orderSummary.termsAndConditions.title')}
        </KelvoText>
      )}
      {showTerms && (
        <ConfirmSlider
          Title={TermsTitle}
          label={`${text('termsTitleOne')} ${text('termsTitleHighlight')} ${text('termsTitleTwo')}`}
          value={agreedToTerms}
          onValueChange={onAgreedToTermsChange}
          error={refusals > 0}
          testID="guest-private-terms-slider"
        />
      )}
      {showMarketing && (
        <ConfirmSlider
          Title={MarketingTitle}
          label={text('marketingSliderTitle')}
          value={agreedToMarketing}
          onValueChange={onAgreeToMarketingChange}
          testID="guest-private-marketing-slider"
        />
      )}
      {refusals > 0 && (
        // Drawn anew, it is read anew.
        <KelvoBanner key={refusals} variation="error">
          <KelvoText role="alert" variation="title2" color={Colours.ERROR_900} style={styles.bold}>
            {t('order:checkout.orderSummary.termsAndConditions.termsError')}
          </KelvoText>
        </KelvoBanner>
      )}
    </SummaryCard>
  );
}

const MarketingTitle = () => <KelvoText variation="body2">{text('marketingSliderTitle')}</KelvoText>;
