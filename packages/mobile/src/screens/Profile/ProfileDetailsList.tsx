import type {ReactNode} from 'react';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {BannerLink, KelvoBanner} from '../../components/Banner';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {Surface} from '../../components/Surface';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

/** For patients with NHS login. */
export const CHANGED_DETAILS_ARTICLE = `${settings.supportSite}/en/articles/5556640-my-personal-details-have-changed-where-do-i-update-them-if-i-use-nhs-login`;

/** One detail of the patient, with what can be done about it. */
export interface ProfileDetailsItem {
  title: string;
  /** Stands over the title: a new subject begins. */
  heading?: string;
  content?: ReactNode;
  testID: string;
  hideDivider?: boolean;
  /** A band follows: the subject ends. */
  endsSection?: boolean;
  /** The title is as large as a subject's. */
  mainTitle?: boolean;
  /** NHS login supplied it. */
  showNhsLoginUpdatedBadge?: boolean;
  /** Opens the verification of a new value. */
  onVerify?: () => void;
  onPress?: () => void;
  Button?: ReactNode;
  Banner?: ReactNode;
}

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: Colours.WHITE},
  banner: {margin: Sizing.MD, marginBottom: 0},
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM, padding: Sizing.MD},
  texts: {flex: 1, gap: Sizing.SM},
  titleLine: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  heading: {marginBottom: Sizing.SM},
  nhs: {
    paddingHorizontal: Sizing.SM,
    paddingVertical: Sizing.XXS,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.PROVIDER_BADGES.NHS,
  },
  verify: {
    position: 'absolute',
    top: 12,
    right: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.XS,
    paddingHorizontal: Sizing.SM,
    paddingVertical: Sizing.XS,
    borderRadius: 50,
    backgroundColor: Colours.WARNING_50,
  },
  rule: {marginHorizontal: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  band: {
    height: 20,
    backgroundColor: Colours.TEAL_25,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: Colours.NAVY_100,
  },
});

const Item = ({item}: {item: ProfileDetailsItem}) => (
  <View>
    <Surface onPress={item.onPress} pressedOpacity={0.75} style={styles.row} testID={item.testID}>
      <View style={styles.texts}>
        {item.heading && (
          <KelvoText role="heading" aria-level={2} variation="header2" style={styles.heading}>
            {item.heading}
          </KelvoText>
        )}
        <View style={styles.titleLine}>
          <KelvoText
            variation={item.mainTitle ? 'header2' : 'title2'}
            color={item.mainTitle ? undefined : Colours.NAVY_400}
          >
            {item.title}
          </KelvoText>
          {item.showNhsLoginUpdatedBadge && (
            <View style={styles.nhs} testID={`${item.testID.replace(/-item$/, '')}-nhs-label`}>
              <KelvoText variation="label" color={Colours.WHITE}>
                {t('profile:profile.personalDetails.nhs')}
              </KelvoText>
            </View>
          )}
        </View>
        {typeof item.content === 'string' ? <KelvoText variation="body1">{item.content}</KelvoText> : item.content}
        {item.Button}
        {item.Banner}
      </View>
      {item.onPress && <Icon name="chevron-right" color={Colours.NAVY_200} />}
    </Surface>
    {/* Beside the row's own button, not in it, so that a screen reader finds both. */}
    {item.onVerify && (
      <Pressable role="button" hitSlop={8} onPress={item.onVerify} style={styles.verify}>
        <Icon name="alert-circle" size={16} color={Colours.WARNING_900} />
        <KelvoText variation="label">{t('profile:profile.personalDetails.verifyBadge')}</KelvoText>
      </Pressable>
    )}
    {item.endsSection ? <View style={styles.band} /> : !item.hideDivider && <View style={styles.rule} />}
  </View>
);

const NhsLoginBanner = () => (
  <KelvoBanner variation="info" style={styles.banner} onPress={() => openInAppBrowser(CHANGED_DETAILS_ARTICLE)}>
    <BannerLink arrow="arrow-top-right">
      <KelvoText variation="body2" color={Colours.INFO_700}>
        {t('profile:profile.personalDetails.nhsLoginDetailsInfoTitle')}
      </KelvoText>
    </BannerLink>
  </KelvoBanner>
);

type ProfileDetailsListProps = {items: ProfileDetailsItem[]; showUpdateNhsDetailsBanner?: boolean};

/** Details of the patient, one under the other. */
export const ProfileDetailsList = ({items, showUpdateNhsDetailsBanner}: ProfileDetailsListProps) =>
  items.length > 0 && (
    <FlatList
      data={items}
      keyExtractor={({title}) => title}
      renderItem={({item}) => <Item item={item} />}
      ListHeaderComponent={showUpdateNhsDetailsBanner ? NhsLoginBanner : undefined}
      style={styles.list}
      testID="profile-details-list"
    />
  );
