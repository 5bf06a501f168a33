import type {Customer} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  numbers: {gap: Sizing.XS},
  line: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
});

const Line = ({icon, number}: {icon: IconName; number: string}) => (
  <View style={styles.line}>
    <Icon name={icon} size={18} color={Colours.NAVY_400} />
    <KelvoText variation="body1">{number}</KelvoText>
  </View>
);

/** How the pharmacy reaches the patient, as far as it knows. */
export const ContactNumbersContent = ({mobile, landline}: Pick<Customer, 'mobile' | 'landline'>) => (
  <View style={styles.numbers}>
    {mobile && <Line icon="cellphone" number={mobile} />}
    {landline && <Line icon="phone" number={landline.replace('+44', '0')} />}
  </View>
);
