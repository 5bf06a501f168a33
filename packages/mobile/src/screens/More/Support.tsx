import {FlatList, StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {callPharmacy, emailPharmacy, openIfPossible, openLiveChat} from '../../components/contactPharmacy';
import {Icon, type IconName} from '../../components/Icon';
import {IconCard} from '../../components/IconCard';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {Page} from '../../components/Page';
import {PressableRow} from '../../components/PressableRow';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {SupportArticles} from '../../state/support/supportArticles';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const URGENT_MENTAL_HEALTH = `${settings.nhsSite}/mental-health/advice-for-life-situations-and-events/where-to-get-urgent-help-for-mental-health/`;

const articles: Record<SupportArticles, {icon: IconName; collection: string}> = {
  [SupportArticles.HowKelvoWorks]: {icon: 'text-box-outline', collection: '742527-how-kelvo-works'},
  [SupportArticles.Registration]: {icon: 'account-check-outline', collection: '742507-registration'},
  [SupportArticles.NhsLogin]: {icon: 'login-variant', collection: '3139683-nhs-login'},
  [SupportArticles.RequestingOrdering]: {icon: 'pill', collection: '3067259-requesting-and-ordering'},
  [SupportArticles.Delivery]: {icon: 'truck-check-outline', collection: '742556-delivery'},
  [SupportArticles.UsingKelvoApp]: {icon: 'cellphone-wireless', collection: '742536-using-the-kelvo-app'},
  [SupportArticles.Exemptions]: {icon: 'card-account-details-outline', collection: '3061766-exemptions'},
  [SupportArticles.PrivatePrescriptions]: {
    icon: 'text-box-multiple-outline',
    collection: '3061770-private-prescriptions',
  },
  [SupportArticles.ControlledMedication]: {icon: 'lock-outline', collection: '742510-controlled-medication'},
  [SupportArticles.MedicalAdvice]: {icon: 'book-outline', collection: '3067245-medical-advice'},
  [SupportArticles.PoliciesTerms]: {icon: 'clipboard-outline', collection: '742565-kelvo-s-policies-and-terms'},
};

const styles = StyleSheet.create({
  list: {padding: Sizing.MD},
  header: {gap: Sizing.MD, marginBottom: Sizing.MD},
  tiles: {flexDirection: 'row'},
  urgent: {gap: Sizing.MD, padding: Sizing.MD, borderRadius: Sizing.XS, backgroundColor: Colours.ERROR_50},
  outside: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.BLUE_10,
  },
});

const tile = (name: IconName) => <Icon name={name} size={28} color={Colours.TEAL_800} />;
const ExternalLink = () => <Icon name="arrow-top-right" label="external link" color={Colours.TEAL_900} />;

const WaysToReachUs = () => (
  <View style={styles.tiles}>
    <IconCard
      Icon={tile('forum')}
      title={t('more:support.headerActions.liveChatTitle')}
      onPress={openLiveChat}
      testID="live-chat"
    />
    <IconCard
      space
      Icon={tile('phone')}
      title={t('more:support.headerActions.callTitle')}
      onPress={() => callPharmacy()}
      testID="call-pharmacist"
    />
    <IconCard
      space
      Icon={tile('email-outline')}
      title={t('more:support.headerActions.email')}
      onPress={emailPharmacy}
      testID="email-pharmacist"
    />
  </View>
);

const UrgentAdvice = () => (
  <View style={styles.urgent}>
    <KelvoText role="heading" aria-level={2} variation="header2">
      {t('more:support.urgentAdvice.title')}
    </KelvoText>
    <KelvoText variation="body2">{t('more:support.urgentAdvice.callNhsTitle')}</KelvoText>
    <Button.Primary
      title={t('more:support.urgentAdvice.callNhsButtonTitle')}
      handlePress={() => openIfPossible('tel:111')}
      testID="call-nhs"
    />
    <KelvoText variation="body2">{t('more:support.urgentAdvice.mentalHealthTitle')}</KelvoText>
    <Button.Secondary
      iconReverse
      title={t('more:support.urgentAdvice.mentalHealthButtonTitle')}
      Icon={ExternalLink}
      containerStyle={styles.outside}
      handlePress={() => openIfPossible(URGENT_MENTAL_HEALTH)}
      testID="mental-health-advice"
    />
  </View>
);

const Header = () => (
  <View style={styles.header}>
    <WaysToReachUs />
    <View>
      <KelvoText role="heading" aria-level={2} variation="header2">
        {t('more:support.title')}
      </KelvoText>
      <KelvoText variation="body2">{t('more:support.subtitle')}</KelvoText>
      <KelvoText variation="label" color={Colours.NAVY_400}>
        {t('more:support.warning')}
      </KelvoText>
    </View>
    <UrgentAdvice />
    <KelvoText role="heading" aria-level={2} variation="header2">
      {t('more:support.articles')}
    </KelvoText>
  </View>
);

const Article = ({id}: {id: SupportArticles}) => (
  <PressableRow
    externalLink
    title={t(`more:support.supportArticles.${id}.title`)}
    subtitle={t(`more:support.supportArticles.${id}.subtitle`)}
    Icon={
      <View style={styles.badge}>
        <Icon name={articles[id].icon} size={22} />
      </View>
    }
    onPress={() => openInAppBrowser(`${settings.supportSite}/en/collections/${articles[id].collection}`)}
    testID={`article-${id}`}
  />
);

/** Every way in which a patient reaches help. */
export const Support = () => (
  <Page scrolls={false} bodyStyle={{padding: 0}} testID="support">
    <FlatList
      data={Object.values(SupportArticles)}
      keyExtractor={id => id}
      initialNumToRender={11}
      ListHeaderComponent={Header}
      renderItem={({item}) => <Article id={item} />}
      contentContainerStyle={styles.list}
    />
  </Page>
);
