import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import type {TextVariation} from '../theme/designTextStyles';
import {Sizing} from '../theme/sizing';
import {CloseButton} from './CloseButton';
import {KelvoText} from './KelvoText';

type SheetHeaderProps = {
  title: string;
  variation?: TextVariation;
  titleStyle?: StyleProp<TextStyle>;
  /** Puts a close icon at the end. */
  onClose?: () => void;
  iconSize?: number;
  closeTestID?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_100,
  },
  title: {flex: 1},
  close: {alignSelf: 'center'},
});

export const SheetHeader = ({
  title,
  variation = 'title1',
  titleStyle,
  onClose,
  iconSize = 22,
  closeTestID,
  style,
}: SheetHeaderProps) => (
  <View style={[styles.header, style]}>
    {/* Keeps the title in the middle. */}
    {onClose && <View style={{width: iconSize}} />}
    <KelvoText center role="heading" variation={variation} style={[styles.title, titleStyle]}>
      {title}
    </KelvoText>
    {onClose && (
      <CloseButton label="close modal" size={iconSize} onPress={onClose} style={styles.close} testID={closeTestID} />
    )}
  </View>
);
