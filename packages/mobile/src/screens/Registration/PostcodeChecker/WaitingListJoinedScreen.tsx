import {BackHandler, Platform, StyleSheet} from 'react-native';
import Balloons from '../../../assets/illustrations/Balloons';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {SpareHeight} from '../../../components/SpareHeight';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';

const styles = StyleSheet.create({
  animation: {height: '100%'},
  bold: {fontWeight: 'bold'},
  exit: {backgroundColor: Colours.ERROR_800},
});

const texts = t('register:waitingListJoined.subtitles', {returnObjects: true});

export function WaitingListJoinedScreen({route}: {route: {params: {email: string}}}) {
  const {navigate} = useAppNavigation();
  // An iPhone's apps never close themselves, and a browser's page can't.
  const exit = () => (Platform.OS === 'android' ? BackHandler.exitApp() : navigate('Login'));
  return (
    <Page>
      <SpareHeight>
        <Balloons style={styles.animation} />
      </SpareHeight>
      <KelvoText role="heading" variation="header1" style={styles.bold}>
        {t('register:waitingListJoined.title')}
      </KelvoText>
      <KelvoBanner variation="success">
        <KelvoText variation="title2" style={styles.bold} testID="waiting-list-joined-email">
          {route.params.email}
        </KelvoText>
      </KelvoBanner>
      {texts.map(text => (
        <KelvoText key={text} variation="body1" color={Colours.NAVY_700}>
          {text}
        </KelvoText>
      ))}
      <Button.Primary
        title={t('register:waitingListJoined.buttonActionTitle')}
        containerStyle={styles.exit}
        handlePress={exit}
        testID="exit-button"
      />
    </Page>
  );
}
