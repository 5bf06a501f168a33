import type {ReactElement} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {Sizing} from '../../../theme/sizing';

interface RequirementProps {
  requirement: {title: string; Icon: ReactElement; Link: ReactElement};
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  text: {flex: 1},
});

/** What a patient needs for joining: a row for a slide with content of its own. */
export const Requirement = ({requirement: {title, Icon, Link}, style}: RequirementProps) => (
  <View style={[styles.row, style]}>
    {Icon}
    <KelvoText variation="body2" style={styles.text}>
      {title} {Link}
    </KelvoText>
  </View>
);
