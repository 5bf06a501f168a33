import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {RegisterForNHS} from '../../components/RegisterForNHS';
import {useUsers} from '../../state/user/UserContext';
import {usePostRegistration} from '../PostRegistration/usePostRegistration';
import {ComingScreen} from './ComingScreen';

const styles = StyleSheet.create({
  fill: {flex: 1},
  card: {padding: 16},
});

/** Stands for the orders, with the ways in for who isn't an NHS patient yet. */
export function ComingOrders(props: ComponentProps<typeof ComingScreen>) {
  const {isGuest = false, shouldShowPrivateToNhs} = useUsers().userState;
  const {Requirement} = usePostRegistration();
  if (Requirement) return Requirement;
  return (
    <View style={styles.fill}>
      <ComingScreen {...props} />
      {(isGuest || shouldShowPrivateToNhs) && (
        <View style={styles.card}>
          <RegisterForNHS isGuest={isGuest} />
        </View>
      )}
    </View>
  );
}
