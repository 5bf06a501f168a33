import {Platform, type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {useAnnouncement} from './useAnnouncement';

type FieldMessageProps = {
  error?: string;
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
export function FieldMessage({error, hideError, subtitle, subtitleStyle, testID}: FieldMessageProps) {
  useAnnouncement(!hideError && error);
  if (error) {
    return hideError ? null : (
      <Text role="alert" allowFontScaling={false} style={styles.error} testID={testID}>
        {error}
      </Text>
    );
  }
  return subtitle ? (
    <Text allowFontScaling={false} style={[styles.subtitle, subtitleStyle]}>
      {subtitle}
    </Text>
  ) : null;
}
