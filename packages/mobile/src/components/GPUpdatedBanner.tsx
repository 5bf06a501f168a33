import type {Customer, GeneralPractice} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {useAppNavigation} from '../state/navigation/navigation';
import type {BannerVariation} from '../theme/bannerTypes';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';

type GPUpdatedBannerProps = {
  customer: Pick<Customer, 'updatedGpNotEpsEnabled'>;
  gp?: Pick<GeneralPractice, 'noThirdPartyRequests'>;
};

type Look = {variation: BannerVariation; background: string; colour: string};

const looks = {
  noElectronicPrescriptions: {
    variation: 'gpEpsNotEnabled',
    background: Colours.ERROR_50,
    colour: Colours.ERROR_900,
  },
  noRequestsFromUs: {variation: 'caution', background: Colours.WARNING_100, colour: Colours.NAVY_1000},
  changed: {variation: 'gpSuccessfullyUpdated', background: Colours.INFO_900, colour: Colours.WHITE},
} satisfies Record<string, Look>;

const styles = StyleSheet.create({
  // From edge to edge, under a header.
  strip: {borderRadius: 0, paddingHorizontal: Sizing.MD},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Sizing.SM},
  text: {flexShrink: 1},
});

/** Tells that the patient's GP practice has changed, and leads to what that means. */
export function GPUpdatedBanner({customer, gp}: GPUpdatedBannerProps) {
  const {navigate} = useAppNavigation();
  const {variation, background, colour} = customer.updatedGpNotEpsEnabled
    ? looks.noElectronicPrescriptions
    : gp?.noThirdPartyRequests
      ? looks.noRequestsFromUs
      : looks.changed;
  return (
    <KelvoBanner
      variation={variation}
      style={[styles.strip, {backgroundColor: background}]}
      onPress={() => navigate('General', {screen: 'GpUpdatedModal'})}
    >
      <View style={styles.row}>
        <KelvoText variation="body2" color={colour} style={styles.text}>
          {t('profile:changeOfGP.gpChanged')}
        </KelvoText>
        <KelvoText variation="title2" color={colour}>
          {t('profile:changeOfGP.view')}
        </KelvoText>
      </View>
    </KelvoBanner>
  );
}
