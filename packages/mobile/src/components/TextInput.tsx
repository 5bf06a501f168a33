import {type Ref, useId} from 'react';
import {
  TextInput as Field,
  type StyleProp,
  StyleSheet,
  Text,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {focusedBox, useFocus} from './BoxedField';
import {FieldError, wrongField} from './FieldError';

type ErrorValue = string | {message?: string};

type Props = TextInputProps & {
  ref?: Ref<Field>;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  subLabel?: string;
  subLabelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  error?: ErrorValue | null;
  containerStyle?: StyleProp<ViewStyle>;
};

export const getErrorMessage = (error?: ErrorValue | null) =>
  (typeof error === 'string' ? error : error?.message) || undefined;

const styles = StyleSheet.create({
  label: {...Fonts.REG_BODY_3, color: Colours.TEXT_INPUT.DEFAULT_LABEL, marginBottom: Sizing.XS},
  subLabel: {...Fonts.REG_BODY_3, fontSize: 14, color: Colours.GREY, marginBottom: Sizing.SM},
  field: {
    ...Fonts.REG_BODY_3,
    color: Colours.NAVY_900,
    borderWidth: Sizing.XXXS,
    borderColor: Colours.TEXT_INPUT.DEFAULT_BORDER,
    borderRadius: Sizing.XS,
    paddingHorizontal: Sizing.SM,
    minHeight: 44,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: {...Fonts.BOLD_TITLE_3, color: Colours.TEXT_INPUT.FIELD_ERROR, marginVertical: Sizing.XS},
});

export function TextInput({
  ref,
  label,
  labelStyle,
  subLabel,
  subLabelStyle,
  inputStyle,
  style,
  error,
  containerStyle,
  ...field
}: Props) {
  const message = getErrorMessage(error);
  const errorId = useId();
  const {isFocused, handlers} = useFocus(field);
  return (
    <View style={containerStyle}>
      {label && (
        <Text aria-hidden style={[styles.label, labelStyle]}>
          {label}
        </Text>
      )}
      {subLabel && (
        <Text allowFontScaling={false} style={[styles.subLabel, subLabelStyle]}>
          {subLabel}
        </Text>
      )}
      <Field
        ref={ref}
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        allowFontScaling={false}
        placeholderTextColor={Colours.GREY}
        {...wrongField(errorId, message)}
        {...field}
        {...handlers}
        style={[styles.field, inputStyle, style, isFocused && focusedBox]}
      />
      {error ? (
        <FieldError id={errorId} label={label} error={message}>
          <Text style={styles.error}>{message ?? ' '}</Text>
        </FieldError>
      ) : null}
    </View>
  );
}
