import {useTranslation} from 'react-i18next';
import {Colours} from '../theme/colours';
import {BannerLink, KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';

/** Leads to `AcutePrescriptionInfoModal`. */
export function AcutePrescriptionInfoBanner({onPress}: {onPress: () => void}) {
  const {t} = useTranslation('order');
  return (
    <KelvoBanner variation="info" onPress={onPress} testID="acute-prescription-info-banner">
      <BannerLink arrow="chevron-right" size={26}>
        <KelvoText variation="body2" color={Colours.INFO_700}>
          {t('orders.acutePrescriptionBanner.bannerText')}
        </KelvoText>
      </BannerLink>
    </KelvoBanner>
  );
}
