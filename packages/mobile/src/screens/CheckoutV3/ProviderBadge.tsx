import {KnownHealthcareProviderId} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  badge: {maxWidth: '100%', paddingHorizontal: Sizing.SM, borderRadius: Sizing.XS},
});

/** Who prescribed. The NHS has its own blue, under its name and its id alike. */
export function ProviderBadge({provider}: {provider: string}) {
  const {NHS, PRIVATE} = Colours.PROVIDER_BADGES;
  const backgroundColor = provider === KnownHealthcareProviderId.NHS ? NHS : PRIVATE;
  return (
    <View style={[styles.badge, {backgroundColor}]} testID="hcpBadge">
      <KelvoText variation="ostrel-label" color={Colours.WHITE}>
        {provider}
      </KelvoText>
    </View>
  );
}
