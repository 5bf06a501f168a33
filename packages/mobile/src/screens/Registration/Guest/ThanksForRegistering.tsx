import {StatusBar, StyleSheet, View} from 'react-native';
import SvgThanksForRegistering from '../../../assets/illustrations/SvgThanksForRegistering';
import {Benefit} from '../../../components/Benefit';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {useScreenInsets} from '../../../theme/ScreenInsets';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  screen: {flex: 1},
  // The picture's own colour goes on above it.
  strip: {backgroundColor: Colours.TEAL_50},
  body: {paddingTop: 0},
  picture: {alignItems: 'center', marginHorizontal: -Sizing.MD, backgroundColor: Colours.TEAL_50},
});

const benefits = t('common:guestThanksForRegistering.benefits', {returnObjects: true});

export function ThanksForRegistering() {
  const {navigate} = useAppNavigation();
  const {top} = useScreenInsets();
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={Colours.TEAL_50} />
      <View style={[styles.strip, {height: top}]} />
      <Page
        bodyStyle={styles.body}
        footer={
          <Button.Primary
            title={t('common:guestThanksForRegistering.buttonTitle')}
            handlePress={() => navigate('Main', {screen: 'OrdersMain'})}
          />
        }
      >
        <View style={styles.picture}>
          <SvgThanksForRegistering />
        </View>
        <KelvoText center role="heading" variation="header1">
          {t('common:guestThanksForRegistering.title')}
        </KelvoText>
        <KelvoText variation="body1">{t('common:guestThanksForRegistering.subtitle')}</KelvoText>
        <View>
          {benefits.map(benefit => (
            <Benefit key={benefit} text={benefit} iconSize={26} textStyle={{marginLeft: Sizing.SM}} />
          ))}
        </View>
      </Page>
    </View>
  );
}
