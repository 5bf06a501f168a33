import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';
import {Nominate} from './Nominate';

const styles = StyleSheet.create({
  card: {
    padding: Sizing.MD,
    backgroundColor: Colours.GREY_12,
    borderWidth: 0.5,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  badge: {width: 68, paddingVertical: 2, borderRadius: 50, backgroundColor: Colours.WARNING_100},
  badgeText: {fontSize: 12, fontWeight: 'bold'},
  header: {fontSize: 20, lineHeight: 28, marginTop: Sizing.SM},
});

export function NominatePharmacy() {
  return (
    <View style={styles.card} testID="nominate-pharmacy">
      <View style={styles.badge}>
        <KelvoText center variation="label" style={styles.badgeText} testID="default-pill">
          {t('profile:profile.nomination.badge')}
        </KelvoText>
      </View>
      <KelvoText variation="title2" style={styles.header}>
        {t('profile:profile.nomination.header')}
      </KelvoText>
      <Nominate />
    </View>
  );
}
