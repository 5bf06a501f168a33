import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import SvgVerification from '../../assets/illustrations/SvgVerification';
import {Bold} from '../../components/Bold';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {RefreshControl} from '../../platform/RefreshControl';
import {format} from '../../state/dates/deliveryDates';
import {useUsers} from '../../state/user/UserContext';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  content: {flexGrow: 1, justifyContent: 'center', padding: Sizing.MD, gap: Sizing.MD},
  picture: {alignSelf: 'center'},
});

/** Tells a new patient that the pharmacy is still checking who they are. */
export function VerificationPending() {
  const {userState, getCurrentStatus} = useUsers();
  const {height} = useWindowDimensions();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const {registered} = userState.customer ?? {};

  async function refresh() {
    setIsRefreshing(true);
    try {
      await getCurrentStatus();
    } finally {
      setIsRefreshing(false);
    }
  }

  return (
    <ScrollView
      testID="verification-details"
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      <SvgVerification style={[styles.picture, {height: 0.25 * height}]} />
      <KelvoText center role="heading" variation="header2">
        {t('verification:verification.title')}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('verification:verification.subtitleOne')} <Bold>{t('verification:verification.subtitleOneBold')}</Bold>
      </KelvoText>
      <KelvoText center variation="body2">
        {t('verification:verification.subtitleTwo')}
      </KelvoText>
      {registered && (
        <KelvoText center variation="body2" color={Colours.NAVY_500}>
          <Bold>{t('verification:verification.registeredDate')}</Bold> {format(registered, 'EEEE d MMMM yyyy')}
        </KelvoText>
      )}
    </ScrollView>
  );
}
