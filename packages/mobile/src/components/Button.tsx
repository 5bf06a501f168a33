import {type ComponentType, useRef} from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {currentSession, type Session, useSessionState} from '../state/session/session';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {Spinner} from './Spinner';

type PlainButtonProps = PressableProps & {title?: string; titleStyle?: StyleProp<TextStyle>};

type SecondaryButtonProps = PlainButtonProps & {
  /** What `onPress` does too. Until the promise that either gives back has ended, the button ignores further presses. */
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
  /** Shows that the action is under way, for one that `onPress` doesn't give back as a promise. */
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
  // The border counts too: buttons that stand together are equally high.
  secondary: {...buttonSecondary, padding: Sizing.MD - 1},
  plain: {
    ...baseButtonStyles,
    backgroundColor: Colours.WHITE,
    borderWidth: Sizing.XXXS,
    borderColor: Colours.BUTTON.DEFAULT_BORDER,
  },
  title: {...Fonts.OSTREL.BTN, flexShrink: 1, textAlign: 'center'},
  titlePrimary: {color: Colours.WHITE},
  titleSecondary: {color: Colours.TEAL_900},
  titleInProgress: {opacity: 0.1},
  reverse: {flexDirection: 'row-reverse'},
  titleRow: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  // Beside the title, and mostly on the button's margin: it makes the button no higher, nor the title wrap.
  spinner: {marginVertical: -4, marginStart: Sizing.SM, marginEnd: -Sizing.MD},
  spinnerBefore: {marginStart: -Sizing.MD, marginEnd: Sizing.SM},
});

/** Wrapped lines keep apart, whatever the size of the face. */
const titleLine = (titleStyle: StyleProp<TextStyle>): TextStyle => {
  const {fontSize = Fonts.OSTREL.BTN.fontSize} = StyleSheet.flatten(titleStyle) ?? {};
  return {lineHeight: Math.max(20, Math.round(fontSize * 1.15))};
};

/** Most actions end before anybody could see that they are under way. */
const SHOWN_AFTER = 100;

/** Runs the action of a press, and no second one before the first has ended. */
function usePress(action?: ((event: GestureResponderEvent) => unknown) | null) {
  // An answer that was asked for before a sign-out never arrives, so what waits for it ends with the session.
  const running = useRef<Session>(undefined);
  const [isRunning, setIsRunning] = useSessionState(false);

  async function press(event: GestureResponderEvent) {
    if (running.current && !running.current.isOver) return;
    const result = action?.(event);
    if (!(result instanceof Promise)) return;
    running.current = currentSession();
    const timer = setTimeout(() => setIsRunning(true), SHOWN_AFTER);
    try {
      await result;
    } finally {
      clearTimeout(timer);
      running.current = undefined;
      setIsRunning(false);
    }
  }
  return {press, isRunning};
}

type TitleProps = Pick<PrimaryButtonProps, 'title' | 'titleStyle' | 'inProgress' | 'iconReverse' | 'testID'> & {
  spinnerColour?: string;
};

const Title = ({title, titleStyle, inProgress, iconReverse, testID, spinnerColour}: TitleProps) => (
  <View style={[styles.titleRow, iconReverse && styles.reverse]}>
    <Text
      allowFontScaling={false}
      testID={testID}
      style={[styles.title, titleStyle, titleLine(titleStyle), inProgress && styles.titleInProgress]}
    >
      {title}
    </Text>
    {inProgress && (
      <View style={[styles.spinner, iconReverse && styles.spinnerBefore]}>
        <Spinner color={spinnerColour} />
      </View>
    )}
  </View>
);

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
  onPress = () => handlePress?.(),
  titleStyle,
  containerStyle,
  disabled,
  disabledStyle,
  inProgress,
  Icon,
  iconReverse,
  testID,
  ...rest
}: PrimaryButtonProps) => {
  const {press, isRunning} = usePress(onPress);
  const isBusy = inProgress || isRunning;
  return (
    <Pressable
      role="button"
      // Without a label Android calls a button that was busy "busy" ever after.
      aria-label={title}
      aria-busy={isBusy}
      testID={testID}
      disabled={disabled}
      onPress={press}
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
      <Title
        title={title}
        titleStyle={[styles.titlePrimary, titleStyle]}
        inProgress={isBusy}
        iconReverse={iconReverse}
        testID={testID && `${testID}-title`}
      />
    </Pressable>
  );
};
PrimaryButton.displayName = 'Button.Primary';

const SecondaryButton = ({
  title,
  handlePress,
  onPress = () => handlePress?.(),
  titleStyle,
  containerStyle,
  Icon,
  iconReverse,
  ...rest
}: SecondaryButtonProps) => {
  const {press, isRunning} = usePress(onPress);
  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-busy={isRunning}
      onPress={press}
      style={({pressed}) => [
        {opacity: pressed ? 0.8 : 1},
        styles.secondary,
        containerStyle,
        iconReverse && styles.reverse,
      ]}
      {...rest}
    >
      {Icon && <Icon />}
      <Title
        title={title}
        titleStyle={[styles.titleSecondary, titleStyle]}
        inProgress={isRunning}
        iconReverse={iconReverse}
        spinnerColour={Colours.TEAL_900}
      />
    </Pressable>
  );
};
SecondaryButton.displayName = 'Button.Secondary';

export const Button = Object.assign(PlainButton, {Primary: PrimaryButton, Secondary: SecondaryButton});
