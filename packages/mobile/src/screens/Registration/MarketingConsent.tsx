import type {ComponentProps} from 'react';
import {View} from 'react-native';
import {Bold} from '../../components/Bold';
import {ConfirmSlider} from '../../components/ConfirmSlider';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {Sizing} from '../../theme/sizing';

const News = () => <KelvoText variation="body2">{t('register:nomination.marketingSliderText')}</KelvoText>;

/** Asks a new patient whether they want news by e-mail. */
export const MarketingConsent = (props: Pick<ComponentProps<typeof ConfirmSlider>, 'value' | 'onValueChange'>) => (
  <View style={{gap: Sizing.SM}}>
    <KelvoText variation="body2">
      {t('register:nomination.marketingConsentHeaderText')}
      <Bold>{t('register:nomination.optionalText')}</Bold>
    </KelvoText>
    <ConfirmSlider
      Title={News}
      label={t('register:nomination.marketingSliderText')}
      value={props.value}
      onValueChange={props.onValueChange}
      testID="marketing-slider"
    />
  </View>
);
