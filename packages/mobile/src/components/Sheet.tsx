import {NavigationContext} from '@react-navigation/native';
import {
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  Animated,
  Modal,
  PanResponder,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {focusHeading} from '../platform/focusHeading';
import {noteOpenedSheet} from '../state/navigation/doubleTap';
import {Colours} from '../theme/colours';
import {useScreenInsets} from '../theme/ScreenInsets';
import {Sizing} from '../theme/sizing';
import {AboveKeyboard} from './AboveKeyboard';
import {KelvoToast} from './KelvoToast';
import {outOfReach} from './outOfReach';
import {useSheetTurn} from './sheetTurns';

type SheetProps = {
  isVisible: boolean;
  /** Runs on a tap beside the sheet, on the system's back button and on a downward swipe. */
  onClose: () => void;
  /** Runs once it has gone from the screen. */
  onClosed?: () => void;
  closesOnSwipe?: boolean;
  /** A request of its own runs: it stays open, and nothing in it reacts. */
  isBusy?: boolean;
  /** As high as the screen, however little it holds. */
  isFullScreen?: boolean;
  /** As high as a sheet gets, however little it holds: it starts 7.5 % of the window's height below the top. */
  isTall?: boolean;
  /** A card in the middle of the screen instead, which a swipe up closes too. */
  isCard?: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end'},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: Colours.BLACK},
  place: {maxHeight: '100%'},
  whole: {flex: 1},
  middle: {justifyContent: 'center', paddingHorizontal: Sizing.MD},
  sheet: {
    flexGrow: 1,
    flexShrink: 1,
    backgroundColor: Colours.WHITE,
    borderTopLeftRadius: Sizing.SM,
    borderTopRightRadius: Sizing.SM,
    overflow: 'hidden',
  },
  card: {borderRadius: 12, borderTopLeftRadius: 12, borderTopRightRadius: 12},
  content: {flexGrow: 1, flexShrink: 1, paddingBottom: Sizing.LG},
});

const SWIPE_THAT_CLOSES = 100;

/** The browser's dialog takes no name from what is inside it, and would give the focus to what closes it. */
function prepareDialog(dialog: unknown) {
  if (Platform.OS !== 'web' || !(dialog instanceof HTMLElement)) return;
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  const name = dialog.querySelector('h1')?.textContent ?? dialog.querySelector('[aria-label]')?.ariaLabel;
  if (name) dialog.setAttribute('aria-label', name);
}

const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {toValue, duration: 300, useNativeDriver: Platform.OS !== 'web'});

/** Also true for what stands over all screens. */
function useIsScreenShown(): boolean {
  const navigation = useContext(NavigationContext);
  const listen = useCallback(
    (notice: () => void) => {
      const stops = [navigation?.addListener('focus', notice), navigation?.addListener('blur', notice)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true);
}

/** Rises from the bottom edge over the whole screen and stays above the keyboard. */
export function Sheet({
  isVisible: isOpen,
  onClose: leave,
  onClosed,
  closesOnSwipe = true,
  isBusy,
  isFullScreen,
  isTall,
  isCard,
  children,
  style,
  testID,
}: SheetProps) {
  // It stays mounted until it has gone down.
  const [isMounted, setIsMounted] = useState(false);
  // A notification or a link can open another screen over its own.
  const isWanted = useIsScreenShown() && isOpen;
  const isVisible = useSheetTurn(isWanted || isMounted) && isWanted;
  if (isVisible && !isMounted) setIsMounted(true);
  // Android's back button still reaches it while it goes down: what a toggle closes would open again.
  const onClose = () => isVisible && !isBusy && leave();
  const {height} = useWindowDimensions();
  const {top, bottom} = useScreenInsets();
  const freeAbove = isFullScreen || isCard ? 0 : Math.max(top, height * 0.075);
  const clearOfBars = {paddingTop: isFullScreen ? top : 0, paddingBottom: isCard ? 0 : bottom};
  const risen = useRef(new Animated.Value(0)).current;
  const dragged = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (isVisible) {
      dragged.setValue(0);
      noteOpenedSheet();
    }
    const animation = move(risen, isVisible ? 1 : 0);
    animation.start(({finished}) => finished && !isVisible && setIsMounted(false));
    return () => animation.stop();
  }, [isVisible, risen, dragged]);

  const latestClose = useRef(onClose);
  useEffect(() => {
    latestClose.current = onClose;
  });

  const tellClosed = useEffectEvent(() => {
    onClosed?.();
    // What had the focus before may have gone meanwhile.
    focusHeading();
  });
  const isInUse = isOpen || isMounted;
  useEffect(() => (isInUse ? () => tellClosed() : undefined), [isInUse]);

  const [swipe] = useState(() => {
    const settle = () => move(dragged, 0).start();
    const away = (dy: number) => (isCard ? Math.abs(dy) : dy);
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, {dx, dy}) => away(dy) > 10 && away(dy) > Math.abs(dx),
      onPanResponderMove: (_event, {dy}) => dragged.setValue(isCard ? dy : Math.max(0, dy)),
      onPanResponderRelease: (_event, {dy}) => (away(dy) > SWIPE_THAT_CLOSES ? latestClose.current() : settle()),
      // A list inside the sheet scrolls instead.
      onPanResponderTerminate: settle,
    });
  });

  const translateY = Animated.add(risen.interpolate({inputRange: [0, 1], outputRange: [height, 0]}), dragged);
  const place = isCard ? {opacity: risen, transform: [{translateY: dragged}]} : {transform: [{translateY}]};
  return (
    <Modal
      ref={prepareDialog}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isMounted}
      onRequestClose={onClose}
    >
      {/* While it goes, nothing in it can be pressed a second time. */}
      <AboveKeyboard
        {...(!isVisible && outOfReach)}
        behavior="padding"
        style={[styles.screen, isCard ? styles.middle : {paddingTop: freeAbove}]}
      >
        <Animated.View style={[styles.backdrop, {opacity: Animated.multiply(risen, 0.7)}]}>
          <Pressable accessible={false} tabIndex={-1} style={{flex: 1}} onPress={onClose} testID="sheet-backdrop" />
        </Animated.View>
        <Animated.View
          {...(closesOnSwipe && !isBusy && swipe.panHandlers)}
          onAccessibilityEscape={onClose}
          style={[styles.place, (isFullScreen || isTall) && styles.whole, place]}
          testID={testID}
        >
          <View style={[styles.sheet, clearOfBars, isCard && styles.card]}>
            {isVisible && <KelvoToast isInSheet />}
            <View {...(isBusy && outOfReach)} style={[styles.content, style]}>
              {children}
            </View>
          </View>
        </Animated.View>
      </AboveKeyboard>
    </Modal>
  );
}
