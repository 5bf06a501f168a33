import {useDeferredValue} from 'react';
import {StyleSheet, View} from 'react-native';
import SvgLanding from '../../assets/illustrations/SvgLanding';
import SvgLogo from '../../assets/illustrations/SvgLogo';
import SvgNhsServices from '../../assets/illustrations/SvgNhsServices';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {SafeView} from '../../components/SafeView';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useDesignSystem} from '../../theme/DesignSystem';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  // A quarter of the height each, or what their words need: on a low window the picture gives way.
  header: {minHeight: '25%', paddingLeft: Sizing.MD},
  nhs: {alignSelf: 'flex-end', marginTop: Sizing.MD, marginRight: Sizing.MD},
  title: {marginTop: Sizing.SM},
  picture: {flex: 1, minHeight: 0, marginTop: Sizing.MD, marginHorizontal: Sizing.MD},
  // The drawing keeps its shape inside whatever box there is.
  drawing: {flex: 1, aspectRatio: 'auto'},
  footer: {minHeight: '25%', justifyContent: 'flex-end', gap: Sizing.SM, padding: Sizing.MD},
});

/** What a new patient sees first. */
export function LandingScreen() {
  const {navigate} = useAppNavigation();
  const {textStyles} = useDesignSystem();
  // On a slow phone the buttons don't wait for the picture.
  const isDrawn = useDeferredValue(true, false);
  return (
    <SafeView testID="landing-screen">
      <View style={styles.header}>
        <SvgNhsServices style={styles.nhs} />
        <SvgLogo />
        <KelvoText role="heading" variation="header1" style={styles.title} testID="landing-title">
          {t('landing:title.firstLine')}
          {'\n'}
          {t('landing:title.secondLine')}
        </KelvoText>
      </View>
      <View style={styles.picture}>{isDrawn && <SvgLanding height={null} width={null} style={styles.drawing} />}</View>
      <View style={styles.footer}>
        <Button.Primary
          testID="register-button"
          title={t('landing:registerActionTitle')}
          titleStyle={textStyles.button}
          handlePress={() => navigate('WelcomeCarousel')}
        />
        <Button.Secondary
          testID="login-button"
          title={t('landing:loginActionTitle')}
          titleStyle={textStyles.button}
          handlePress={() => navigate('Login')}
        />
      </View>
    </SafeView>
  );
}
