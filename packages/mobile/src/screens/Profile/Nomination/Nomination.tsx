import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {NominatePharmacy} from '../../../components/NominatePharmacy';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {format} from '../../../state/dates/deliveryDates';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  card: {gap: Sizing.SM, padding: Sizing.MD, borderWidth: 0.5, borderColor: Colours.NAVY_100, borderRadius: Sizing.XS},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.SM},
  badge: {
    borderRadius: 50,
    backgroundColor: Colours.SUCCESS_100,
    paddingVertical: Sizing.XXS,
    paddingHorizontal: 12,
  },
  removal: {gap: Sizing.SM},
  button: {borderColor: Colours.ERROR_800},
  buttonTitle: {color: Colours.ERROR_800},
});

/** The pharmacy receives the patient's prescriptions, for as long as they want. */
export function Nomination() {
  const {navigate} = useAppNavigation();
  const {nominationConsent, nominationTime} = useUsers().userState.customer ?? {};
  // It may have ended since the patient opened this, or while they were about to end it.
  if (!nominationConsent)
    return (
      <Page testID="nomination">
        <NominatePharmacy />
      </Page>
    );
  return (
    <Page testID="nomination">
      <View style={styles.card} testID="nomination-status">
        <View style={styles.title}>
          <KelvoText role="heading" aria-level={2} variation="title1">
            {t('profile:profile.nomination.nominationStatus.title')}
          </KelvoText>
          <View style={styles.badge}>
            <KelvoText variation="label">{t('profile:profile.nomination.nominationStatus.badge')}</KelvoText>
          </View>
        </View>
        {nominationTime && (
          <KelvoText variation="label" color={Colours.NAVY_400}>
            {t('profile:profile.nomination.nominationStatus.date', {
              activatedTime: format(nominationTime, "d MMMM yyyy 'at' T"),
            })}
          </KelvoText>
        )}
        <KelvoBanner variation="info">
          <KelvoText variation="body2">{t('profile:profile.nomination.nominationStatus.infoBanner')}</KelvoText>
        </KelvoBanner>
      </View>
      <View style={styles.removal}>
        <KelvoText role="heading" aria-level={2} variation="title1">
          {t('profile:profile.nomination.nominationStatus.nominationRemoval')}
        </KelvoText>
        <KelvoText variation="body2">
          {t('profile:profile.nomination.nominationStatus.nominationRemovalLine1')}
        </KelvoText>
        <KelvoText variation="label" color={Colours.NAVY_400}>
          {t('profile:profile.nomination.nominationStatus.nominationRemovalLine2')}
        </KelvoText>
      </View>
      <Button.Secondary
        title={t('profile:profile.nomination.nominationStatus.button')}
        titleStyle={styles.buttonTitle}
        handlePress={() => navigate('Profile', {screen: 'RemoveNomination'})}
        containerStyle={styles.button}
        testID="remove-nomination-button"
      />
    </Page>
  );
}
