import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Colours} from '../theme/colours';
import type {TextVariation} from '../theme/designTextStyles';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';

type BenefitProps = {
  text: string;
  iconSize: number;
  variation?: TextVariation;
  textStyle?: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginTop: 12},
  text: {flex: 1},
});

/** One ticked line of what the patient gains. */
export const Benefit = ({text, iconSize, variation = 'body2', textStyle}: BenefitProps) => (
  <View style={styles.row}>
    <Icon name="check-circle-outline" size={iconSize} color={Colours.SUCCESS_700} />
    <KelvoText variation={variation} color={Colours.NAVY_500} style={[styles.text, textStyle]}>
      {text}
    </KelvoText>
  </View>
);
