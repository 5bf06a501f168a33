import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {Surface} from '../../../components/Surface';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import type {Exemption} from './useNhsExemptions';

interface ExemptionsListProps {
  data: Exemption[];
  onSelect(exemption: Exemption): void;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.MD,
    paddingVertical: Sizing.MD,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_100,
  },
  reason: {flex: 1},
});

export function ExemptionsList({data, onSelect}: ExemptionsListProps) {
  const {width} = useWindowDimensions();
  return (
    <View testID="exemptions-list">
      {data.map(exemption => (
        <Surface
          key={exemption.letter}
          onPress={() => onSelect(exemption)}
          pressedOpacity={0.75}
          style={styles.row}
          testID={`exemption-list-letter-${exemption.letter}`}
        >
          <KelvoText variation="header1" style={{width: 0.075 * width}}>
            {exemption.letter}
          </KelvoText>
          <KelvoText variation="body1" style={styles.reason}>
            {exemption.reason}
          </KelvoText>
        </Surface>
      ))}
    </View>
  );
}
