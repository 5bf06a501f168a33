import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  bold: {fontWeight: 'bold'},
  divider: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  line: {flex: 1, height: 0.5, backgroundColor: Colours.NAVY_100},
});

const aboutSameDay = t('register:noSameDayInformation.subitlesOne', {returnObjects: true});
const aboutPost = t('register:noSameDayInformation.subtitlesTwo', {returnObjects: true});

const Paragraph = ({text}: {text: string}) => (
  <KelvoText variation="body1" color={Colours.NAVY_700}>
    {text}
  </KelvoText>
);

/** Where no courier delivers, the post does. */
export function NoSameDayInformation() {
  const {navigate} = useAppNavigation();
  return (
    <Page>
      <KelvoText role="heading" variation="header1" style={styles.bold}>
        {t('register:noSameDayInformation.title')}
      </KelvoText>
      {aboutSameDay.map(text => (
        <Paragraph key={text} text={text} />
      ))}
      <KelvoText variation="header2" style={styles.bold}>
        {t('register:noSameDayInformation.subtitleHeading')}
      </KelvoText>
      {aboutPost.map(text => (
        <Paragraph key={text} text={text} />
      ))}
      <Button.Primary
        title={t('register:noSameDayInformation.continueButton')}
        handlePress={() => navigate('CreateAccount')}
        testID="no-same-day-info-continue-button"
      />
      <View style={styles.divider}>
        <View style={styles.line} />
        <KelvoText variation="body2">{t('register:noSameDayInformation.seperator')}</KelvoText>
        <View style={styles.line} />
      </View>
      <Button.Secondary
        title={t('register:noSameDayInformation.joinWaitingListButton')}
        handlePress={() => navigate('JoinWaitingList')}
        testID="no-same-day-info-join-waiting-list-button"
      />
    </Page>
  );
}
