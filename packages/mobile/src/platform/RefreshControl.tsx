import {type ReactNode, useRef, useState} from 'react';
import {ActivityIndicator, type ColorValue, type GestureResponderEvent, StyleSheet, View} from 'react-native';

export interface RefreshControlProps {
  /** Shows that the list reloads, whoever began it. */
  refreshing: boolean;
  /** Runs when the patient has pulled the list down. */
  onRefresh: () => void;
  color?: ColorValue;
  /** The scroll view that this is the `refreshControl` of. */
  children?: ReactNode;
}

const PULL_THAT_REFRESHES = 70;

const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1},
  indicator: {
    position: 'absolute',
    top: -40,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});

/** Whether nothing between the finger and the frame is scrolled down. */
function isAtTop({target, currentTarget}: GestureResponderEvent) {
  if (typeof Element === 'undefined') return true;
  let element: unknown = target;
  while (element instanceof Element && element !== (currentTarget as unknown)) {
    if (element.scrollTop > 0) return false;
    element = element.parentElement;
  }
  return true;
}

/** Lets a list be pulled down in the browser, where React Native's own control does nothing. */
export function RefreshControl({refreshing, onRefresh, color, children}: RefreshControlProps) {
  const start = useRef<number>(undefined);
  // Kept beside the state, which may not be there yet when the finger lifts.
  const pulled = useRef(0);
  const [pull, setPull] = useState(0);

  function pullTo(way: number) {
    pulled.current = way;
    setPull(way);
  }

  function letGo() {
    start.current = undefined;
    pullTo(0);
  }

  const way = refreshing ? PULL_THAT_REFRESHES : Math.min(pull, PULL_THAT_REFRESHES);
  return (
    <View
      style={styles.frame}
      onTouchStart={event => {
        start.current = isAtTop(event) ? event.nativeEvent.touches[0].pageY : undefined;
      }}
      onTouchMove={({nativeEvent}) => {
        if (start.current !== undefined) pullTo(Math.max(0, nativeEvent.touches[0].pageY - start.current));
      }}
      onTouchEnd={() => {
        if (pulled.current >= PULL_THAT_REFRESHES && !refreshing) onRefresh();
        letGo();
      }}
      onTouchCancel={letGo}
    >
      {children}
      {way > 0 && (
        <View style={[styles.indicator, {transform: [{translateY: way}]}]} testID="refresh-indicator">
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={color} />
        </View>
      )}
    </View>
  );
}
