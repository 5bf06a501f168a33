import {useState} from 'react';
import {useStores} from '../../api/StoresContext';
import {KelvoBanner} from '../../components/Banner';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {PreferenceToggle} from './PreferenceToggle';
import {usePreferenceChange} from './preferenceChanges';

/** News by e-mail. */
export function MarketingPreference({route}: {route: {params?: {enabled?: boolean}}}) {
  const {customers} = useStores();
  const [isSubscribed, setIsSubscribed] = useState(route.params?.enabled ?? false);
  const change = usePreferenceChange('marketing', (marketing_emails: boolean) =>
    customers.updateDataConsent({marketing_emails}),
  );

  function toggle() {
    setIsSubscribed(!isSubscribed);
    change(!isSubscribed);
  }

  return (
    <Page>
      <KelvoBanner variation="info" hideLogo>
        <KelvoText center variation="label">
          {t('more:settings.marketingSettings.infoTitle')}
        </KelvoText>
      </KelvoBanner>
      <PreferenceToggle
        title={t('more:settings.marketingSettings.toggleTitle')}
        enabled={isSubscribed}
        onToggle={toggle}
      />
    </Page>
  );
}
