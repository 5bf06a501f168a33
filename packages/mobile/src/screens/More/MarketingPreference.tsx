import {useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {KelvoBanner} from '../../components/Banner';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {PreferenceToggle} from './PreferenceToggle';

/** News by e-mail. */
export function MarketingPreference({route}: {route: {params?: {enabled?: boolean}}}) {
  const {customers} = useStores();
  const [isSubscribed, setIsSubscribed] = useState(route.params?.enabled ?? false);

  async function toggle() {
    setIsSubscribed(!isSubscribed);
    try {
      await customers.updateDataConsent({marketing_emails: !isSubscribed});
    } catch (error) {
      logFailure('Could not change whether the patient gets news', error);
    }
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
