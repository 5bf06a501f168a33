import {type ComponentType, type Ref, useEffect, useState} from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {FieldMessage} from './FieldMessage';

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  /** Where the label stands: 0 inside the box, 1 floated. The caller keeps it, one for each field. */
  animatedIsFocused: Animated.Value;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  Icon?: ComponentType;
  /** The style of the box, not of the field. */
  style?: StyleProp<ViewStyle>;
  error?: string;
  hideErrorMessage?: boolean;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colours.WHITE,
    borderWidth: 2,
    borderColor: Colours.TEXT_INPUT.DEFAULT_BORDER,
    borderRadius: 4,
    paddingTop: 16,
  },
  inError: {borderWidth: 2, borderColor: Colours.DARK_RED},
  focused: {borderWidth: 2, borderColor: Colours.TEAL_DARK},
  label: {...Fonts.REG_BODY_3, position: 'absolute', left: Sizing.MD},
  labelAside: {marginTop: Sizing.XS},
  row: {flexDirection: 'row', alignItems: 'center', marginLeft: Sizing.MD, marginRight: Sizing.SM},
  // The box shows the focus, not the browser's outline.
  field: {
    flex: 1,
    minWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    height: 40,
    ...Fonts.REG_BODY_3,
    color: Colours.BLACK_3,
    padding: 0,
  },
});

export function TextInputAnimated({
  ref,
  animatedIsFocused,
  label,
  labelStyle,
  Icon,
  style,
  error,
  hideErrorMessage,
  subtitle,
  subtitleStyle,
  value,
  onFocus,
  onBlur,
  testID,
  ...field
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const isLabelAside = isFocused || !!value;

  useEffect(() => {
    Animated.timing(animatedIsFocused, {toValue: isLabelAside ? 1 : 0, duration: 200, useNativeDriver: false}).start();
  }, [animatedIsFocused, isLabelAside]);

  const between = <Value extends string | number>(inside: Value, aside: Value) =>
    animatedIsFocused.interpolate({inputRange: [0, 1], outputRange: [inside, aside] as string[] | number[]});
  const floating = {top: between(16, 0), fontSize: between(16, 12), color: between(Colours.GREY_8, Colours.GREY_2)};

  return (
    <View>
      <View style={[styles.box, style, !!error && styles.inError, isFocused && styles.focused]}>
        {label && (
          <Animated.Text
            allowFontScaling={false}
            style={[styles.label, isLabelAside && styles.labelAside, floating, labelStyle]}
          >
            {label}
          </Animated.Text>
        )}
        <View style={styles.row}>
          <TextInput
            ref={ref}
            aria-label={label}
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
            allowFontScaling={false}
            selectionColor={Colours.GREY_3}
            underlineColorAndroid="transparent"
            {...field}
            value={value}
            testID={testID}
            style={styles.field}
            onFocus={event => {
              onFocus?.(event);
              setIsFocused(true);
            }}
            onBlur={event => {
              onBlur?.(event);
              setIsFocused(false);
            }}
          />
          {Icon && <Icon />}
        </View>
      </View>
      <FieldMessage
        error={error}
        hideError={hideErrorMessage}
        subtitle={subtitle}
        subtitleStyle={subtitleStyle}
        testID={testID && `${testID}-error`}
      />
    </View>
  );
}
