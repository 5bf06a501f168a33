import {useEffect, useRef, useState} from 'react';
import {Animated, Platform, StyleSheet, View} from 'react-native';
import {hideToast, type KelvoToastType, useHeaderHeight, useToast} from '../platform/toast';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {useScreenInsets} from '../theme/ScreenInsets';
import {Sizing} from '../theme/sizing';
import {Icon, type IconName} from './Icon';
import {KelvoText} from './KelvoText';

type Layout = {background: string; icon: IconName; colour: string; iconPlace: 'center' | 'flex-start'};

const layouts: Record<KelvoToastType, Layout> = {
  success: {
    background: Colours.SUCCESS_50,
    icon: 'check-circle-outline',
    colour: Colours.SUCCESS_700,
    iconPlace: 'center',
  },
  warning: {
    background: Colours.WARNING_50,
    icon: 'alert-circle-outline',
    colour: Colours.WARNING_900,
    iconPlace: 'flex-start',
  },
  error: {
    background: Colours.ERROR_50,
    icon: 'alert-circle-outline',
    colour: Colours.ERROR_800,
    iconPlace: 'flex-start',
  },
};

/** A toast stands under the header, whose arrow stays in view and within reach. */
const USUAL_HEADER = 64;

const styles = StyleSheet.create({
  overScreen: {position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none'},
  frame: {flexDirection: 'row', alignItems: 'center', padding: Sizing.MD, elevation: 2},
  // Not scaled with the window: the host at the root stands outside the design system.
  message: {...Fonts.TITLE_2, flex: 1, marginLeft: Sizing.SM, fontSize: 14, lineHeight: 20, fontWeight: 'bold'},
});

/** Draws every toast. There is one at the root, and one in each open sheet: that makes room, and hides nothing of it. */
export function KelvoToast({isInSheet}: {isInSheet?: boolean}) {
  const toast = useToast();
  const {top: inset} = useScreenInsets();
  const top = inset + (useHeaderHeight() ?? USUAL_HEADER);
  // It stays until it has moved out.
  const [drawn, setDrawn] = useState(toast);
  if (toast && toast !== drawn) setDrawn(toast);
  const entered = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const animation = Animated.timing(entered, {
      toValue: toast ? 1 : 0,
      duration: 250,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({finished}) => finished && !toast && setDrawn(undefined));
    return () => animation.stop();
  }, [toast, entered]);

  if (!drawn) return null;
  const {background, icon, colour, iconPlace} = layouts[drawn.type];
  const translateY = entered.interpolate({inputRange: [0, 1], outputRange: [-top, 0]});
  return (
    <Animated.View
      // It may lie over what the patient wants to press, and some stay: a tap or a swipe hides it.
      onStartShouldSetResponder={() => true}
      onResponderRelease={hideToast}
      style={[{opacity: entered}, !isInSheet && [styles.overScreen, {top, transform: [{translateY}]}]]}
      testID="toast"
    >
      <View
        // Drawn anew, the same words are read anew.
        key={drawn.id}
        accessible
        role={drawn.hasMoved ? undefined : 'alert'}
        aria-hidden={!toast}
        style={[styles.frame, {backgroundColor: background}]}
      >
        <Icon name={icon} color={colour} style={{alignSelf: iconPlace}} />
        {drawn.text1 ? (
          <KelvoText variation="title2" style={styles.message}>
            {drawn.text1}
          </KelvoText>
        ) : null}
      </View>
    </Animated.View>
  );
}
