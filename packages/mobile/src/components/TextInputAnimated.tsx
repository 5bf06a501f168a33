import {type ComponentType, type Ref, useEffect, useId} from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {BoxedField, useFocus} from './BoxedField';
import {wrongField} from './FieldError';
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

/** Above the field. The label moves there from the field itself. */
const LABEL_SPACE = 16;

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colours.WHITE,
    borderWidth: 2,
    borderColor: Colours.TEXT_INPUT.DEFAULT_BORDER,
    borderRadius: 4,
    paddingTop: LABEL_SPACE,
  },
  inError: {borderWidth: 2, borderColor: Colours.DARK_RED},
  focused: {borderWidth: 2, borderColor: Colours.TEAL_DARK},
  label: {...Fonts.REG_BODY_3, position: 'absolute', left: Sizing.MD},
  row: {flexDirection: 'row', alignItems: 'center', marginLeft: Sizing.MD, marginRight: Sizing.SM},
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
  const {isFocused, handlers} = useFocus({onFocus, onBlur});
  const errorId = useId();
  const isLabelAside = isFocused || !!value;

  useEffect(() => {
    Animated.timing(animatedIsFocused, {toValue: isLabelAside ? 1 : 0, duration: 200, useNativeDriver: false}).start();
  }, [animatedIsFocused, isLabelAside]);

  const between = <Value extends string | number>(inside: Value, aside: Value) =>
    animatedIsFocused.interpolate({inputRange: [0, 1], outputRange: [inside, aside] as string[] | number[]});
  const floating = {
    top: between(LABEL_SPACE, Sizing.XS),
    fontSize: between(16, 12),
    color: between(Colours.GREY_8, Colours.GREY_2),
  };

  return (
    <View>
      <View style={[styles.box, style, !!error && styles.inError, isFocused && styles.focused]}>
        {label && (
          <Animated.Text aria-hidden allowFontScaling={false} style={[styles.label, floating, labelStyle]}>
            {label}
          </Animated.Text>
        )}
        <View style={styles.row}>
          <BoxedField
            ref={ref}
            aria-label={label}
            hitSlop={{top: LABEL_SPACE}}
            {...wrongField(errorId, error)}
            {...field}
            value={value}
            testID={testID}
            {...handlers}
          />
          {Icon && <Icon />}
        </View>
      </View>
      <FieldMessage
        label={label}
        error={error}
        errorId={errorId}
        hideError={hideErrorMessage}
        subtitle={subtitle}
        subtitleStyle={subtitleStyle}
        testID={testID && `${testID}-error`}
      />
    </View>
  );
}
