import {Platform, Pressable, StyleSheet, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  footer: {justifyContent: 'flex-end', marginHorizontal: Sizing.MD},
  line: {paddingVertical: 12, marginBottom: Platform.OS === 'ios' ? 0 : Sizing.MD},
});

export function LoginFooter({handleRegisterPress}: {handleRegisterPress: () => void}) {
  return (
    <View style={styles.footer} testID="login-footer">
      <Pressable role="link" onPress={handleRegisterPress} style={styles.line} testID="register-button">
        <KelvoText center variation="body2" color={Colours.NAVY_500}>
          {t('login:register.newUser.subtitle')}{' '}
          <KelvoText variation="title2" color={Colours.TEAL_900}>
            {t('login:register.newUser.actionTitle')}
          </KelvoText>
        </KelvoText>
      </Pressable>
    </View>
  );
}
