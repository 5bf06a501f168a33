import {type Ref, useState} from 'react';
import {StyleSheet, TextInput, type TextInputProps, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';

const styles = StyleSheet.create({
  field: {...Fonts.REG_BODY_3, flex: 1, minWidth: 0, height: 40, color: Colours.BLACK_3, padding: 0},
  // The box shows the focus, not the browser's outline.
  noOutline: {outlineStyle: 'solid', outlineWidth: 0},
});

/** The platform's text field without a border, for a box that is drawn around it. */
export const BoxedField = ({style, ...rest}: TextInputProps & {ref?: Ref<TextInput>}) => (
  <TextInput
    autoCapitalize="none"
    autoCorrect={false}
    spellCheck={false}
    allowFontScaling={false}
    selectionColor={Colours.GREY_3}
    underlineColorAndroid="transparent"
    hitSlop={Sizing.XS}
    {...rest}
    style={[styles.field, styles.noOutline, style]}
  />
);

/** The box of the field that has the focus, two units wide without moving anything. */
export const focusedBox: ViewStyle = {
  borderColor: Colours.TEAL_DARK,
  outlineStyle: 'solid',
  outlineWidth: 1,
  outlineColor: Colours.TEAL_DARK,
};

/** Tells a box whether its field has the focus. The handlers go to the field. */
export function useFocus({onFocus, onBlur}: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [isFocused, setIsFocused] = useState(false);
  const handlers: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus(event) {
      onFocus?.(event);
      setIsFocused(true);
    },
    onBlur(event) {
      onBlur?.(event);
      setIsFocused(false);
    },
  };
  return {isFocused, handlers};
}
