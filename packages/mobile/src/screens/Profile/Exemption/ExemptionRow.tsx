import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Surface} from '../../../components/Surface';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface ExemptionRowProps {
  /** Absent for a patient who pays. */
  letter?: string;
  reason: string;
  selected?: boolean;
  /** Stands under the reason of a selected row. */
  selectedLabel?: string;
  /** Nothing can be chosen while something is being recorded. */
  inProgress?: boolean;
  onPress?: () => void;
  Divider?: ReactNode;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderWidth: 0.5,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.WHITE,
  },
  letter: {width: 28, alignItems: 'center'},
  texts: {flex: 1, gap: Sizing.XS},
});

/** One way to pay for prescriptions. */
export const ExemptionRow = ({
  letter = '',
  reason,
  selected = false,
  selectedLabel,
  inProgress,
  onPress,
  Divider,
}: ExemptionRowProps) => (
  <>
    <Surface
      onPress={selected || inProgress ? undefined : onPress}
      pressedOpacity={0.75}
      style={styles.row}
      testID={letter ? `exemption-${letter}` : 'paid-exemption'}
    >
      {(selected || letter !== '') && (
        <View style={styles.letter}>
          {selected ? (
            <Icon name="check-circle-outline" color={Colours.SUCCESS_700} />
          ) : (
            <KelvoText variation="header1" testID={`exemption-letter-${letter}`}>
              {letter}
            </KelvoText>
          )}
        </View>
      )}
      <View style={styles.texts}>
        <KelvoText variation="body1" testID={`exemption-reason-${letter}`}>
          {reason}
        </KelvoText>
        {selected && selectedLabel && (
          <KelvoText variation="label" color={Colours.NAVY_400}>
            {selectedLabel}
          </KelvoText>
        )}
      </View>
      {onPress && !selected && <Icon name="chevron-right" color={Colours.NAVY_200} />}
    </Surface>
    {Divider}
  </>
);
