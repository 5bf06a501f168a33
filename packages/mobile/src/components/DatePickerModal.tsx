import {Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {DateWheel} from '../platform/DateWheel';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {Sheet} from './Sheet';

type DatePickerModalProps = {
  isVisible: boolean;
  value: Date;
  /** Runs each time the wheel turns: there is nothing to confirm. */
  onChange: (date: Date) => void;
  minDate?: Date;
  maxDate?: Date;
  handleClose: () => void;
  /** Without it the sheet has no action bar. */
  submitTitle?: string;
  testID?: string;
};

const styles = StyleSheet.create({
  sheet: {alignItems: 'center', paddingHorizontal: Sizing.MD},
  actionBar: {
    alignItems: 'flex-end',
    backgroundColor: Colours.WHITE,
    paddingVertical: Sizing.SM,
    paddingHorizontal: Sizing.MD,
    shadowColor: Colours.BLACK,
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.23,
    shadowRadius: 2.62,
    elevation: 4,
  },
  action: {...Fonts.REG_BODY_3, color: Colours.BLUE_7},
});

export function DatePickerModal({
  isVisible,
  value,
  onChange,
  minDate,
  maxDate,
  handleClose,
  submitTitle,
  testID,
}: DatePickerModalProps) {
  const {width} = useWindowDimensions();
  return (
    <Sheet isVisible={isVisible} onClose={handleClose} closesOnSwipe={false} style={styles.sheet} testID={testID}>
      {submitTitle && (
        <View style={[styles.actionBar, {width}]}>
          <Pressable role="button" hitSlop={14} onPress={handleClose}>
            <Text allowFontScaling={false} style={styles.action}>
              {submitTitle}
            </Text>
          </Pressable>
        </View>
      )}
      <DateWheel
        value={value}
        onChange={onChange}
        minDate={minDate}
        maxDate={maxDate}
        width={width}
        testID="date-picker"
      />
    </Sheet>
  );
}
