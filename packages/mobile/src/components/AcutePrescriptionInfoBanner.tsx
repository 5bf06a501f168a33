import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {BannerLink, KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';

/** Leads to `AcutePrescriptionInfoModal`. */
export function AcutePrescriptionInfoBanner({onPress}: {onPress: () => void}) {
  return (
    <KelvoBanner variation="info" onPress={onPress} testID="acute-prescription-info-banner">
      <BannerLink arrow="chevron-right" size={26}>
        <KelvoText variation="body2" color={Colours.INFO_700}>
          {t('order:orders.acutePrescriptionBanner.bannerText')}
        </KelvoText>
      </BannerLink>
    </KelvoBanner>
  );
}
