import {StyleSheet, View} from 'react-native';
import {CloseButton} from '../../components/CloseButton';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Sizing} from '../../theme/sizing';
import type {MagicLinkRouteParams} from './routes';
import {useMagicLink} from './useMagicLink';

const styles = StyleSheet.create({
  wayOut: {margin: Sizing.MD},
});

/** Every link that the pharmacy e-mails opens here, and so does the return from NHS login. */
export function MagicLinkHandler({route}: {route: {params?: MagicLinkRouteParams}}) {
  const {goBack} = useAppNavigation();
  useMagicLink(route.params);
  return (
    <FullScreenSpinner testID="magic-link-handler">
      <View style={styles.wayOut}>
        <CloseButton label="navigate back" size={28} testID="close-button" onPress={goBack} />
      </View>
    </FullScreenSpinner>
  );
}
