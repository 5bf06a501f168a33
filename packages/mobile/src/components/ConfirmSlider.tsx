import type {ComponentType} from 'react';
import {Platform, type StyleProp, StyleSheet, Switch, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';

type ConfirmSliderProps = {
  Title: ComponentType;
  /** The title in words: what a screen reader calls the switch. */
  label: string;
  /** A form may hold an empty text until the patient chooses: only true is on. */
  value?: boolean | string;
  onValueChange?: (isOn: boolean) => void;
  disabled?: boolean;
  /** Anything that is set gives the error look. */
  error?: unknown;
  style?: StyleProp<ViewStyle>;
  enabledBackgroundStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  block: {borderWidth: 1, borderColor: 'transparent', backgroundColor: Colours.TEAL_25, borderRadius: 4},
  on: {backgroundColor: Colours.TEAL_50},
  inError: {backgroundColor: Colours.ERROR_50, borderWidth: 1, borderColor: Colours.ERROR_800},
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: Sizing.MD, margin: Sizing.MD},
  title: {flex: 1},
});

/** The browser's switch has a colour of its own for the knob while it is on. */
const browserKnob = Platform.OS === 'web' && {activeThumbColor: Colours.WHITE};

export function ConfirmSlider({
  Title,
  label,
  value,
  onValueChange,
  disabled,
  error,
  style,
  enabledBackgroundStyle = styles.on,
  contentContainerStyle,
  testID,
}: ConfirmSliderProps) {
  const isOn = value === true;
  return (
    <View
      testID={testID && `slider-container-${testID}`}
      style={[styles.block, style, isOn && enabledBackgroundStyle, !!error && styles.inError]}
    >
      <View style={[styles.row, contentContainerStyle]}>
        <View style={styles.title}>
          <Title />
        </View>
        <Switch
          // Phones pass on no `aria-label`.
          accessibilityLabel={label}
          value={isOn}
          onValueChange={onValueChange}
          disabled={disabled}
          hitSlop={8}
          trackColor={{false: Colours.NAVY_200, true: Colours.TEAL_400}}
          thumbColor={Colours.WHITE}
          {...browserKnob}
          testID={testID}
        />
      </View>
    </View>
  );
}
