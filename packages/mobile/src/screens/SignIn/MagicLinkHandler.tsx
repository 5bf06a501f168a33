import {StyleSheet, View} from 'react-native';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Sizing} from '../../theme/sizing';
import {CloseButton} from './CloseButton';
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
        <CloseButton onPress={goBack} />
      </View>
    </FullScreenSpinner>
  );
}
