import type {ComponentType} from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {Spinner} from './Spinner';

type PlainButtonProps = PressableProps & {title?: string; titleStyle?: StyleProp<TextStyle>};

type SecondaryButtonProps = PlainButtonProps & {
  handlePress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Drawn before the title; `containerStyle` sets a row for it to stand beside the title. */
  Icon?: ComponentType;
  /** Lays the children out from the right edge, so the icon comes after the title. */
  iconReverse?: boolean;
};

type PrimaryButtonProps = SecondaryButtonProps & {
  /** The only thing that marks a disabled button. */
  disabledStyle?: StyleProp<ViewStyle>;
  /** Shows that the action is under way. Presses still count: set `disabled` too. */
  inProgress?: boolean;
};

export const baseButtonStyles: ViewStyle = {alignItems: 'center', borderRadius: Sizing.XS, padding: Sizing.MD};
export const buttonPrimary: ViewStyle = {...baseButtonStyles, backgroundColor: Colours.TEAL_800};
export const buttonSecondary: ViewStyle = {
  ...baseButtonStyles,
  backgroundColor: Colours.WHITE,
  borderWidth: 1,
  borderColor: Colours.TEAL_900,
};

const styles = StyleSheet.create({
  primary: buttonPrimary,
  secondary: buttonSecondary,
  plain: {
    ...baseButtonStyles,
    backgroundColor: Colours.WHITE,
    borderWidth: Sizing.XXXS,
    borderColor: Colours.BUTTON.DEFAULT_BORDER,
  },
  title: {...Fonts.OSTREL.BTN, textAlign: 'center'},
  titlePrimary: {color: Colours.WHITE},
  titleSecondary: {color: Colours.TEAL_900},
  titleInProgress: {opacity: 0.1},
  reverse: {flexDirection: 'row-reverse'},
  // Over the faded title, so that the button keeps its size.
  spinner: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  // In a row it stands beside the title, no taller than it.
  spinnerInRow: {marginVertical: -4, marginHorizontal: Sizing.SM},
});

const PlainButton = ({title, titleStyle, ...rest}: PlainButtonProps) => (
  <Pressable role="button" style={styles.plain} {...rest}>
    <Text allowFontScaling={false} style={[styles.title, titleStyle]}>
      {title}
    </Text>
  </Pressable>
);

const PrimaryButton = ({
  title,
  handlePress,
  titleStyle,
  containerStyle,
  disabled,
  disabledStyle,
  inProgress,
  Icon,
  iconReverse,
  testID,
  ...rest
}: PrimaryButtonProps) => (
  <Pressable
    role="button"
    aria-busy={inProgress}
    testID={testID}
    disabled={disabled}
    onPress={() => handlePress?.()}
    style={({pressed}) => [
      {opacity: pressed ? 0.8 : 1},
      styles.primary,
      containerStyle,
      disabled && disabledStyle,
      iconReverse && styles.reverse,
    ]}
    {...rest}
  >
    {Icon && <Icon />}
    <Text
      allowFontScaling={false}
      testID={testID && `${testID}-title`}
      style={[styles.title, styles.titlePrimary, titleStyle, inProgress && styles.titleInProgress]}
    >
      {title}
    </Text>
    {inProgress && (
      <View style={iconReverse ? styles.spinnerInRow : styles.spinner}>
        <Spinner />
      </View>
    )}
  </Pressable>
);
PrimaryButton.displayName = 'Button.Primary';

const SecondaryButton = ({
  title,
  handlePress,
  titleStyle,
  containerStyle,
  Icon,
  iconReverse,
  ...rest
}: SecondaryButtonProps) => (
  <Pressable
    role="button"
    onPress={() => handlePress?.()}
    style={({pressed}) => [
      {opacity: pressed ? 0.8 : 1},
      styles.secondary,
      containerStyle,
      iconReverse && styles.reverse,
    ]}
    {...rest}
  >
    {Icon && <Icon />}
    <Text allowFontScaling={false} style={[styles.title, styles.titleSecondary, titleStyle]}>
      {title}
    </Text>
  </Pressable>
);
SecondaryButton.displayName = 'Button.Secondary';

export const Button = Object.assign(PlainButton, {Primary: PrimaryButton, Secondary: SecondaryButton});
