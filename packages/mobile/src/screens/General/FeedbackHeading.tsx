import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  heading: {alignItems: 'center', gap: Sizing.SM},
  divider: {width: 48, borderBottomWidth: 2, borderBottomColor: Colours.TEAL_200, marginTop: Sizing.XS},
});

export const FeedbackHeading = ({title, subtitle}: {title: string; subtitle: string}) => (
  <View style={styles.heading}>
    <KelvoText center role="heading" variation="header1">
      {title}
    </KelvoText>
    <KelvoText center variation="body1">
      {subtitle}
    </KelvoText>
    <View style={styles.divider} />
  </View>
);
