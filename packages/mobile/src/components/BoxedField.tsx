import type {Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';

const styles = StyleSheet.create({
  field: {...Fonts.REG_BODY_3, flex: 1, minWidth: 0, height: 40, color: Colours.BLACK_3, padding: 0},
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
    style={[styles.field, style]}
  />
);
