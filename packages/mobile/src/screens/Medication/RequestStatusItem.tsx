import type {ComponentType} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

type RequestStatusItemProps = {
  title: string;
  subtitle?: string;
  /** How far it is to the next step, at least. */
  dashHeight?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Leads on to the next step. */
  Dash?: ComponentType;
  Icon: ComponentType;
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: Sizing.SM},
  way: {alignItems: 'center'},
  texts: {flex: 1, gap: Sizing.XS, paddingVertical: 6},
  bar: {flex: 1, width: 4, marginVertical: Sizing.XS, borderRadius: 2},
  dots: {flex: 1, marginVertical: Sizing.XS, borderLeftWidth: 2, borderStyle: 'dashed'},
});

export const Bar = ({colour}: {colour: string}) => <View style={[styles.bar, {backgroundColor: colour}]} />;
export const DashedLine = () => <View style={[styles.dots, {borderColor: Colours.NAVY_100}]} />;

/** One step on the way of a request. */
export const RequestStatusItem = ({title, subtitle, dashHeight, textStyle, Dash, Icon}: RequestStatusItemProps) => (
  <View style={styles.row}>
    <View style={[styles.way, {minHeight: dashHeight}]}>
      <Icon />
      {Dash && <Dash />}
    </View>
    <View style={styles.texts}>
      <KelvoText variation="title1" style={textStyle}>
        {title}
      </KelvoText>
      {subtitle && <KelvoText variation="body2">{subtitle}</KelvoText>}
    </View>
  </View>
);
