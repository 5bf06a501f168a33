import {FeatureFlags} from '@kelvo/feature-flags';
import {StyleSheet} from 'react-native';
import type {PublicHolidayInformationFlagValue} from '../api/activeFlags';
import {useFeatureFlags} from '../api/FeatureFlagContext';
import {links} from '../platform/links';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {BannerLink, KelvoBanner} from './Banner';
import {Bold} from './Bold';
import {KelvoText} from './KelvoText';
import {sanitizeHtmlTags} from './sanitizeHtmlTags';

const styles = StyleSheet.create({
  title: {fontWeight: 'bold'},
  line: {marginTop: Sizing.XS},
});

/** Tells, around public holidays, until when to request medication and schedule deliveries. */
export function HolidayInfoBanner() {
  const info = useFeatureFlags().activeFlags[FeatureFlags.PublicHolidayInformation];
  return info?.enabled === true ? <HolidayBanner info={info} /> : null;
}

/** The pharmacy writes these texts by hand, and nothing checks them. */
const toText = (value: unknown) => (typeof value === 'string' && sanitizeHtmlTags(value)) || undefined;

function HolidayBanner({info}: {info: PublicHolidayInformationFlagValue}) {
  const title = toText(info.title);
  const subtitle = toText(info.subtitle);
  const lastDates = [
    ['Request repeat medication - ', toText(info.repeatMedicationLastDate)],
    ['Schedule your order - ', toText(info.scheduleDeliveryLastDate)],
  ];

  const openPage = () => {
    if (info.button?.url) links.open(info.button.url);
  };

  return (
    <KelvoBanner variation="info" onPress={openPage}>
      <BannerLink arrow="arrow-top-right">
        {title && (
          <KelvoText variation="body2" color={Colours.INFO_700} style={styles.title}>
            {title}
          </KelvoText>
        )}
        {subtitle && (
          <KelvoText variation="body2" color={Colours.INFO_700} style={styles.line}>
            {subtitle}
          </KelvoText>
        )}
        {lastDates.map(
          ([what, date]) =>
            date && (
              <KelvoText key={what} variation="body2" color={Colours.INFO_700} style={styles.line}>
                {what}
                <Bold>{date}</Bold>
              </KelvoText>
            ),
        )}
      </BannerLink>
    </KelvoBanner>
  );
}
