import {useEffect} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import SvgKelvoLock from '../../assets/illustrations/SvgKelvoLock';
import SvgLogo from '../../assets/illustrations/SvgLogo';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {openAppStoreInBrowser} from '../../components/openAppStoreInBrowser';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {device} from '../../platform/device';
import {showSystemAlert} from '../../platform/systemAlert';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  bottom: {marginTop: 'auto', gap: Sizing.MD},
  button: {justifyContent: 'center', alignItems: 'center'},
  icon: {marginLeft: Sizing.XS},
});

const ExternalLink = () => (
  <Icon name="arrow-top-right" color={Colours.WHITE} label="external link" style={styles.icon} />
);

function displayAlert() {
  showSystemAlert({
    title: t('general:forceUpdate.alert.title'),
    message: t('general:forceUpdate.alert.message'),
    buttons: [{title: t('general:forceUpdate.alert.buttonTitle'), onPress: openAppStoreInBrowser}],
  });
}

/** Stands in place of everything that can be done before signing in, while this version is too old. */
export function ForceUpdate() {
  const {height} = useWindowDimensions();
  useEffect(displayAlert, []);
  return (
    <Page>
      <SvgLogo />
      <SvgKelvoLock style={[styles.picture, {height: 0.35 * height}]} />
      <View style={styles.bottom}>
        <KelvoText role="heading" variation="header1">
          {t('general:forceUpdate.headerTitle')}
        </KelvoText>
        <KelvoText variation="body1" color={Colours.NAVY_700}>
          {t('general:forceUpdate.body')}
        </KelvoText>
        <Button.Primary
          title={t(`general:forceUpdate.${device.platform === 'ios' ? 'buttonTitleAppStore' : 'buttonTitlePlayStore'}`)}
          Icon={ExternalLink}
          iconReverse
          containerStyle={styles.button}
          handlePress={openAppStoreInBrowser}
        />
      </View>
    </Page>
  );
}
