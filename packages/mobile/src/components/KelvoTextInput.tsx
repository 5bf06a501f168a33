import {type ComponentProps, useId} from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {TextInput} from 'react-native-paper';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {uiKitTheme} from '../theme/uiKitTheme';
import {FieldError, wrongField} from './FieldError';
import {Icon, type IconName} from './Icon';
import {KelvoText} from './KelvoText';

/** What reaches the kit's field as it is. */
type PassedOn = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'onBlur'
  | 'onFocus'
  | 'multiline'
  | 'numberOfLines'
  | 'autoCorrect'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'textContentType'
  | 'maxLength'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'contextMenuHidden'
  | 'testID'
>;

type KelvoTextInputProps = PassedOn & {
  ref?: ComponentProps<typeof TextInput>['ref'];
  /** The floating label. */
  placeholder?: string;
  error?: boolean;
  /** Shown only while `error` is set. */
  errorMessage?: string;
  /** How often in a row the text was refused: the message is read aloud each time. */
  refusals?: number;
  helperText?: string;
  iconName?: IconName;
  iconPosition?: 'left' | 'right';
  onIconPress?: () => void;
  /** What a screen reader calls a pressable icon; the icon's name unless told. */
  iconLabel?: string;
  iconColor?: string;
  inputColor?: string;
  placeholderColor?: string;
  outlineColor?: string;
  activeOutlineColor?: string;
  dense?: boolean;
  style?: StyleProp<TextStyle>;
  errorInputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The kit makes a button of every icon. */
const decorative = {'aria-hidden': true, tabIndex: -1} as const;

/** Keeps the kit from drawing a shadow under an icon. */
const iconTheme = {isV3: true};

/** The kit draws the label twice, and the field has it for a name: a browser would read it three times. */
const unread = (label: string) => (Platform.OS === 'web' ? <Text aria-hidden>{label}</Text> : label);

const styles = StyleSheet.create({
  white: {backgroundColor: Colours.WHITE},
  message: {marginTop: Sizing.SM},
  // The kit leaves no space between it and the text.
  iconBefore: {margin: 0, transform: [{translateX: -6}]},
});

export function KelvoTextInput({
  placeholder,
  error,
  errorMessage,
  refusals,
  helperText,
  iconName,
  iconPosition = 'right',
  onIconPress,
  iconLabel = iconName?.replaceAll('-', ' '),
  iconColor = Colours.NAVY_1000,
  inputColor = Colours.NAVY_1000,
  placeholderColor = Colours.NAVY_400,
  outlineColor = Colours.NAVY_100,
  activeOutlineColor = Colours.TEAL_800,
  style,
  errorInputStyle,
  containerStyle,
  testID,
  ...field
}: KelvoTextInputProps) {
  const errorId = useId();
  const theme = {...uiKitTheme, colors: {...uiKitTheme.colors, placeholder: placeholderColor}};
  const ownIcon = iconName && (
    <TextInput.Icon
      {...(onIconPress
        ? {onPress: onIconPress, accessibilityLabel: iconLabel, forceTextInputFocus: false}
        : decorative)}
      theme={iconTheme}
      style={iconPosition === 'left' && styles.iconBefore}
      icon={() => <Icon name={iconName} color={iconColor} />}
    />
  );
  const alertIcon = (
    <TextInput.Icon
      {...decorative}
      theme={iconTheme}
      icon={() => <Icon name="alert-circle-outline" size={20} color={Colours.ERROR_800} />}
    />
  );
  return (
    <View style={containerStyle}>
      <TextInput
        mode="outlined"
        theme={theme}
        label={placeholder && unread(placeholder)}
        aria-label={placeholder}
        {...wrongField(errorId, error && errorMessage)}
        textColor={inputColor}
        outlineColor={error ? Colours.ERROR_800 : outlineColor}
        activeOutlineColor={error ? Colours.ERROR_800 : activeOutlineColor}
        left={iconPosition === 'left' && ownIcon}
        right={error ? alertIcon : iconPosition === 'right' && ownIcon}
        allowFontScaling={false}
        maxFontSizeMultiplier={1}
        style={[!error && [styles.white, style], errorInputStyle]}
        testID={testID}
        {...field}
      />
      {error && errorMessage && (
        <FieldError key={refusals} id={errorId} label={placeholder} error={errorMessage}>
          <KelvoText
            variation="body2"
            color={Colours.ERROR_900}
            style={styles.message}
            testID={testID && `${testID}-error-msg`}
          >
            {errorMessage}
          </KelvoText>
        </FieldError>
      )}
      {helperText && (
        <KelvoText
          variation="body2"
          color={Colours.NAVY_600}
          style={styles.message}
          testID={testID && `${testID}-helper-text`}
        >
          {helperText}
        </KelvoText>
      )}
    </View>
  );
}
