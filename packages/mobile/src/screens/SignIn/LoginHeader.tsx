import {View} from 'react-native';
import SvgLogo from '../../assets/illustrations/SvgLogo';
import {Sizing} from '../../theme/sizing';

export const LoginHeader = () => (
  <View style={{marginBottom: Sizing.LG}} testID="login-header">
    <SvgLogo />
  </View>
);
