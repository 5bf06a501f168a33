import {StyleSheet, View} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  tag: {
    flexShrink: 1,
    paddingVertical: Sizing.XS,
    paddingHorizontal: 12,
    borderRadius: 50,
    backgroundColor: Colours.NAVY_900,
  },
});

/** Who prescribed. */
export const ProviderTag = ({name}: {name?: string}) => (
  <View style={styles.tag}>
    <KelvoText variation="label" color={Colours.WHITE}>
      {name}
    </KelvoText>
  </View>
);
