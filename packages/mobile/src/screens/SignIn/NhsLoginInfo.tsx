import {useEffect} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import SvgNhsLoginRegisterWelcome from '../../assets/illustrations/SvgNhsLoginRegisterWelcome';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useUsers} from '../../state/user/UserContext';
import {UserActionTypes} from '../../state/user/userReducer';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', maxWidth: '100%'},
});

/** Tells a patient once what NHS login has changed at the pharmacy. */
export function NhsLoginInfo() {
  const {navigate} = useAppNavigation();
  const {userState, dispatchUsers} = useUsers();
  const {width, height} = useWindowDimensions();
  const hasMigrated = userState.nhsLoginContext?.userHasMigratedFromPrimaryCredentials;
  const isUpdated = userState.nhsLoginContext?.userDataSyncedWithDelegationProvider;

  useEffect(() => dispatchUsers({type: UserActionTypes.SetHasSeenNhsLoginDetailsUpdated}), [dispatchUsers]);

  return (
    <Page
      footer={
        isUpdated ? (
          <Button.Primary
            title={t('general:nhsLoginInfo.continueToProfileButton')}
            handlePress={() => navigate('Profile', {screen: 'PersonalDetails'})}
          />
        ) : (
          <Button.Primary
            title={t('general:nhsLoginInfo.continueButton')}
            handlePress={() => navigate('Main', {screen: 'OrdersMain'})}
          />
        )
      }
    >
      <SvgNhsLoginRegisterWelcome windowWidth={width} style={[styles.picture, {maxHeight: height / 2}]} />
      <KelvoText center role="heading" variation="header1">
        {t('general:nhsLoginInfo.title')}
      </KelvoText>
      <KelvoText variation="body1">
        {hasMigrated ? t('general:nhsLoginInfo.migrated') : t('general:nhsLoginInfo.loggedIn')}
        {isUpdated && ` ${t('general:nhsLoginInfo.updated')}`}
      </KelvoText>
      <KelvoText variation="body2">{t('general:nhsLoginInfo.howToUpdate')}</KelvoText>
    </Page>
  );
}
