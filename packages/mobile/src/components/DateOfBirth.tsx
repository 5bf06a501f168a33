import {DateTime} from 'luxon';
import {useState} from 'react';
import {Animated, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {TextInputAnimated} from './TextInputAnimated';

type DateOfBirthProps = {
  /**
   * Runs whenever all three fields hold text, and when they no longer do; the date is invalid when they don't make one.
   */
  onChange: (date: Date) => void;
  hasError?: boolean;
  style?: StyleProp<ViewStyle>;
};

const parts = [
  {name: 'day', maxLength: 2, accepts: /^(0?|0?[1-9]|[12]\d|3[01])$/},
  {name: 'month', maxLength: 2, accepts: /^(0?|0?[1-9]|1[0-2])$/},
  {name: 'year', maxLength: 4, accepts: /^/},
] as const;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: Sizing.SM},
  field: {flex: 1},
  inError: {borderColor: Colours.DARK_RED},
});

export function DateOfBirth({onChange, hasError, style}: DateOfBirthProps) {
  const [labels] = useState(() => ({
    day: new Animated.Value(0),
    month: new Animated.Value(0),
    year: new Animated.Value(0),
  }));
  const [typed, setTyped] = useState({day: '', month: '', year: ''});

  function change(name: keyof typeof typed, text: string) {
    const next = {...typed, [name]: text};
    setTyped(next);
    if (![typed, next].some(({day, month, year}) => day && month && year)) return;
    const isoDate = `${next.year}-${next.month.padStart(2, '0')}-${next.day.padStart(2, '0')}`;
    onChange(DateTime.fromFormat(isoDate, 'yyyy-MM-dd', {zone: 'utc'}).toJSDate());
  }

  return (
    <View style={[styles.row, style]}>
      {parts.map(({name, maxLength, accepts}) => (
        <View key={name} style={styles.field}>
          <TextInputAnimated
            animatedIsFocused={labels[name]}
            label={t(`register:createProfile.inputs.dateOfBirth.${name}Placeholder`)}
            value={typed[name]}
            onChangeText={text => accepts.test(text) && text !== typed[name] && change(name, text)}
            keyboardType="number-pad"
            maxLength={maxLength}
            style={hasError && styles.inError}
            {...{'aria-invalid': hasError}}
            testID={`dob-${name}`}
          />
        </View>
      ))}
    </View>
  );
}
