import {useEffect, useRef, useState} from 'react';
import {Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Defs, LinearGradient, Rect, Stop, Svg} from 'react-native-svg';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';

const heights = {sm: '10%', md: '15%', lg: '20%', xl: '30%'} as const;
const widths = {'1/2': '50%', '1/3': '33.33%', '2/3': '66.66%', '1/4': '25%', full: '100%'} as const;

type SkeletonLoadProps = {
  /** Milliseconds before it shows: a quick answer needs no placeholder. */
  delay?: number;
  height?: keyof typeof heights;
  width?: keyof typeof widths;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  block: {borderRadius: Sizing.SM, backgroundColor: Colours.GREY_10, overflow: 'hidden'},
  light: {...StyleSheet.absoluteFill},
});

/** A band of light that sweeps across the block from left to right. */
function Shimmer() {
  const [width, setWidth] = useState(0);
  const sweep = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(sweep, {toValue: 1, duration: 1200, useNativeDriver: Platform.OS !== 'web'}),
    );
    animation.start();
    return () => animation.stop();
  }, [sweep]);
  const translateX = sweep.interpolate({inputRange: [0, 1], outputRange: [-width, width]});
  return (
    <Animated.View
      style={[styles.light, {transform: [{translateX}]}]}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
    >
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id="light">
            <Stop offset="0" stopColor={Colours.GREY_12} stopOpacity="0" />
            <Stop offset="0.5" stopColor={Colours.GREY_12} />
            <Stop offset="1" stopColor={Colours.GREY_12} stopOpacity="0" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#light)" />
      </Svg>
    </Animated.View>
  );
}

export function SkeletonLoad({delay = 300, height = 'sm', width = 'full', style}: SkeletonLoadProps) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  if (!isShown) return null;
  return (
    <View aria-hidden style={[styles.block, {height: heights[height], width: widths[width]}, style]}>
      <Shimmer />
    </View>
  );
}
