import {StyleSheet, View} from 'react-native';
import SvgProfileHeader from '../../assets/illustrations/SvgProfileHeader';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Sizing.SM,
    paddingHorizontal: Sizing.MD,
    paddingTop: Sizing.MD,
    backgroundColor: Colours.GREY_12,
  },
  texts: {flex: 1, paddingBottom: Sizing.MD},
  greeting: {fontSize: 22, lineHeight: 28, fontWeight: '600'},
});

export const ProfileHeader = ({customerName}: {customerName?: string | null}) => (
  <View style={styles.header}>
    <View style={styles.texts}>
      <KelvoText variation="body2" color={Colours.NAVY_400}>
        {t('profile:profile.header.title')}
      </KelvoText>
      <KelvoText role="heading" variation="header1" style={styles.greeting}>
        {t('profile:profile.header.subtitle', {givenName: customerName ?? ''})} 👋
      </KelvoText>
    </View>
    <SvgProfileHeader />
  </View>
);
