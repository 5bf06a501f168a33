import {useRef} from 'react';
import {
  type ColorValue,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {Icon, type IconName} from './Icon';
import {KelvoText} from './KelvoText';

export interface DropdownItem<Value extends string = string> {
  value: Value;
  label: string;
  itemKey: string;
  icon?: IconName;
}

type FilterDropdownProps<Value extends string> = {
  open: boolean;
  setOpen: (isOpen: boolean) => void;
  onOpen?: () => void;
  currentValue: Value | null;
  /** Takes what a `useState` gives: it is called with a function that yields the value. */
  setValue?: (next: () => Value) => void;
  onValueChange?: (value: Value) => void;
  items: readonly DropdownItem<Value>[];
  /** In a browser an open list lies over the fields beneath it that have a lower `zIndex`; on a phone, over all. */
  zIndexValues?: {zIndex: number; zIndexInverse: number};
  placeholder?: string;
  /** What a screen reader calls the field, before its value. */
  label?: string;
  arrowColour?: {color: ColorValue};
  disabled?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  listItemContainerStyleOverrides?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const ROW = 40;
const ROWS_IN_SIGHT = 5;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    minHeight: 50,
    paddingHorizontal: 12,
    backgroundColor: Colours.WHITE,
    borderWidth: 1,
    borderColor: Colours.GREY_4,
    borderRadius: Sizing.XS,
  },
  text: {...Fonts.REG_BODY_3, flex: 1},
  list: {
    position: 'absolute',
    zIndex: 1,
    top: '100%',
    left: 0,
    right: 0,
    // With its border: a list that is a little too high scrolls, and takes the swipe from what it stands in.
    maxHeight: ROW * ROWS_IN_SIGHT + 1,
    backgroundColor: Colours.WHITE,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colours.GREY_4,
    borderBottomLeftRadius: Sizing.XS,
    borderBottomRightRadius: Sizing.XS,
  },
  item: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM, height: ROW, paddingHorizontal: 12},
  pressed: {backgroundColor: Colours.BLUE_SIX},
});

/**
 * For each view around a list: else a browser draws what follows over it. On Android a `zIndex` there would keep the list
 * from scrolling, as swipes reach only what lies within the bounds of such a view.
 */
export const aboveNext = (zIndex = 1): ViewStyle => (Platform.OS === 'web' ? {zIndex} : {});

const ItemIcon = ({name}: {name: IconName}) => <Icon name={name} size={22} color={Colours.NAVY_200} />;

/** A field that opens the list of its values beneath itself. */
export function FilterDropdown<Value extends string>({
  open,
  setOpen,
  onOpen,
  currentValue,
  setValue,
  onValueChange,
  items,
  zIndexValues,
  placeholder = '',
  label,
  arrowColour,
  disabled,
  disabledStyle,
  listItemContainerStyleOverrides,
  style,
  testID,
}: FilterDropdownProps<Value>) {
  const current = items.find(({value}) => value === currentValue);
  const shown = current?.label ?? placeholder;

  const field = useRef<View>(null);

  function toggle() {
    setOpen(!open);
    if (!open) onOpen?.();
  }

  function choose(value: Value) {
    setValue?.(() => value);
    if (value !== currentValue) onValueChange?.(value);
    setOpen(false);
    // In a browser the focus would go with the list.
    if (Platform.OS === 'web') field.current?.focus();
  }

  return (
    <View style={[aboveNext(zIndexValues?.zIndex), style]}>
      <Pressable
        ref={field}
        role="button"
        aria-label={[label, shown].filter(Boolean).join(', ')}
        aria-expanded={open}
        disabled={disabled}
        onPress={toggle}
        style={[styles.field, disabled && disabledStyle]}
        testID={testID}
      >
        {current?.icon && <ItemIcon name={current.icon} />}
        <KelvoText numberOfLines={1} style={styles.text}>
          {shown}
        </KelvoText>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={20} color={arrowColour?.color} />
      </Pressable>
      {open && (
        <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.list}>
          <View role="radiogroup" aria-label={label}>
            {items.map(({value, label: text, itemKey, icon}) => (
              <Pressable
                key={itemKey}
                role="radio"
                aria-checked={value === currentValue}
                onPress={() => choose(value)}
                style={({pressed}) => [styles.item, pressed && styles.pressed, listItemContainerStyleOverrides]}
                testID={itemKey}
              >
                {icon && <ItemIcon name={icon} />}
                <KelvoText numberOfLines={1} style={styles.text}>
                  {text}
                </KelvoText>
              </Pressable>
            ))}
          </View>
        </ScrollView>
      )}
    </View>
  );
}
