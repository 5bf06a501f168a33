import {type ColorValue, StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sizing} from '../../theme/sizing';

type PillProps = {
  text: string;
  /** Of the text and the icon. */
  colour: ColorValue;
  backgroundColour: ColorValue;
  icon?: IconName;
  borderRadius?: number;
};

const styles = StyleSheet.create({
  pill: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2, paddingHorizontal: Sizing.SM},
  text: {fontWeight: '600'},
});

/** A word or two that stand out on a card. */
export const Pill = ({text, colour, backgroundColour, icon, borderRadius = 4}: PillProps) => (
  <View style={[styles.pill, {backgroundColor: backgroundColour, borderRadius}]} testID="pill">
    <KelvoText center variation="ostrel-label" color={colour} style={styles.text} testID="pill-text">
      {text}
    </KelvoText>
    {icon && <Icon name={icon} size={12} color={colour} testID="pill-icon" />}
  </View>
);
