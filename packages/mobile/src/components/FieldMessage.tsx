import {Platform, type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {FieldError} from './FieldError';

type FieldMessageProps = {
  /** The field's name. */
  label?: string;
  error?: string;
  /** What the field knows the error by. */
  errorId: string;
  hideError?: boolean;
  /** Stands in the error's place while there is none. */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  error: {
    ...Fonts.REG_BODY_3,
    fontSize: 14,
    color: Colours.DARK_RED,
    marginTop: Sizing.SM,
    fontWeight: Platform.OS === 'ios' ? '400' : 'bold',
  },
  subtitle: {...Fonts.REG_BODY_3, fontSize: 14, color: Colours.GREY, marginTop: Sizing.XS},
});

/** The line under a field. */
export function FieldMessage({label, error, errorId, hideError, subtitle, subtitleStyle, testID}: FieldMessageProps) {
  if (error) {
    return hideError ? null : (
      <FieldError id={errorId} label={label} error={error}>
        <Text allowFontScaling={false} style={styles.error} testID={testID}>
          {error}
        </Text>
      </FieldError>
    );
  }
  return subtitle ? (
    <Text allowFontScaling={false} style={[styles.subtitle, subtitleStyle]}>
      {subtitle}
    </Text>
  ) : null;
}
