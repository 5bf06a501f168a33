import {StyleSheet} from 'react-native';
import {BannerLink, KelvoBanner} from '../../../components/Banner';
import {openIfPossible} from '../../../components/contactPharmacy';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Sizing} from '../../../theme/sizing';
import {CHANGED_DETAILS_ARTICLE} from '../ProfileDetailsList';

const styles = StyleSheet.create({
  banner: {marginTop: Sizing.MD},
});

/** How the pharmacy hears of another GP: from NHS login, or by itself. */
export function PracticeNotice({isNhsLoginVerified}: {isNhsLoginVerified?: boolean | null}) {
  const who = isNhsLoginVerified ? 'nhsLogin' : 'nonNhsLogin';
  return (
    <KelvoBanner
      variation="info"
      onPress={isNhsLoginVerified ? () => openIfPossible(CHANGED_DETAILS_ARTICLE) : undefined}
      style={styles.banner}
      testID="gp-surgery-info-banner"
    >
      <BannerLink arrow={isNhsLoginVerified ? 'arrow-top-right' : undefined}>
        <KelvoText variation="title2">{t(`profile:profile.medicalInformation.${who}BannerTitle`)}</KelvoText>
        <KelvoText variation="body2">{t(`profile:profile.medicalInformation.${who}BannerText`)}</KelvoText>
      </BannerLink>
    </KelvoBanner>
  );
}
