import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface ConsentProps {
  isGiven?: boolean;
  onChange: () => void;
  /** For a screen reader: the words beside the box, which may hold a link. */
  label: string;
  children: ReactNode;
  testID: string;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: Sizing.SM},
  words: {flex: 1},
});

/** A box to tick beside what the patient agrees to. */
export const Consent = ({isGiven = false, onChange, label, children, testID}: ConsentProps) => (
  <View style={styles.row}>
    <Pressable
      role="checkbox"
      aria-checked={isGiven}
      aria-label={label}
      hitSlop={12}
      onPress={onChange}
      testID={testID}
    >
      <Icon
        name={isGiven ? 'checkbox-marked' : 'checkbox-blank-outline'}
        color={isGiven ? Colours.TEAL_800 : Colours.NAVY_400}
      />
    </Pressable>
    <KelvoText variation="B1" style={styles.words}>
      {children}
    </KelvoText>
  </View>
);
