import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {useAppNavigation} from '../state/navigation/navigation';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {tabRole} from './tabRole';

type ListHeaderProps = {
  title: string;
  helpStyle?: StyleProp<TextStyle>;
  /** The tabs. */
  children?: ReactNode;
};

const styles = StyleSheet.create({
  header: {backgroundColor: Colours.WHITE, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Sizing.MD},
  help: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  pressed: {opacity: 0.8},
  helpText: {fontWeight: 'bold'},
  tab: {alignItems: 'center', paddingVertical: Sizing.SM, borderBottomWidth: 2, borderBottomColor: 'transparent'},
  activeTab: {borderBottomColor: Colours.TEAL_800},
});

/** The head of the patient's own lists: what they are, and help with them. */
export function ListHeader({title, helpStyle, children}: ListHeaderProps) {
  const {navigate} = useAppNavigation();
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <KelvoText role="heading" variation="header2">
          {title}
        </KelvoText>
        <Pressable
          role="button"
          hitSlop={15}
          onPress={() => navigate('More', {screen: 'Support'})}
          style={({pressed}) => [styles.help, pressed && styles.pressed]}
          testID="list-header-help"
        >
          <Icon name="help-circle-outline" size={20} color={Colours.TEAL_800} />
          <KelvoText variation="label" color={Colours.TEAL_800} style={[styles.helpText, helpStyle]}>
            Help
          </KelvoText>
        </Pressable>
      </View>
      {children}
    </View>
  );
}

type ListHeaderTabProps = {
  active: boolean;
  title: string;
  handlePress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

/** Stands in a `tablist`. */
export const ListHeaderTab = ({active, title, handlePress, style, testID}: ListHeaderTabProps) => (
  <Pressable
    role={tabRole}
    aria-selected={active}
    onPress={handlePress}
    style={[styles.tab, active && styles.activeTab, style]}
    testID={testID}
  >
    <KelvoText variation="title1" color={active ? Colours.TEAL_800 : Colours.NAVY_300} testID={`${testID}-title`}>
      {title}
    </KelvoText>
  </Pressable>
);
