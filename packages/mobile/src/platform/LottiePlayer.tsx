import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {type LottieDocument, type LottiePlayerProps, playerSize} from './lottieDocument';

const colourParts = (hex: string) => [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255);

function recolour(document: LottieDocument, filters: NonNullable<LottiePlayerProps['colorFilters']>): LottieDocument {
  const layers = document.layers.map(layer => {
    const filter = filters.find(({keypath}) => keypath === layer.nm);
    if (!filter) return layer;
    const isPaint = (shape: {ty?: string}) => shape?.ty === 'fl' || shape?.ty === 'st';
    const paint = {a: 0, k: [...colourParts(filter.color), 1]};
    return JSON.parse(JSON.stringify(layer), (_key, value) => (isPaint(value) ? {...value, c: paint} : value));
  });
  return {assets: [], ...document, layers};
}

export function LottiePlayer({source, style, resizeMode, colorFilters}: LottiePlayerProps) {
  const frame = useRef<View>(null);
  const filters = JSON.stringify(colorFilters ?? []);

  useEffect(() => {
    // In the browser a view's reference is its element; tests draw without one.
    const container: unknown = frame.current;
    if (typeof HTMLElement === 'undefined' || !(container instanceof HTMLElement)) return;
    let stop: (() => void) | undefined;
    let isGone = false;
    // The engine is large and the first screen can do without it.
    import('lottie-web/build/player/lottie_light')
      .then(({default: lottie}) => {
        if (isGone) return;
        const animation = lottie.loadAnimation({
          container,
          renderer: 'svg',
          loop: true,
          autoplay: true,
          // The engine writes into the document it plays, and takes a part that is used twice for one.
          animationData: JSON.parse(JSON.stringify(recolour(source, JSON.parse(filters)))),
          rendererSettings: {preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'},
        });
        stop = () => animation.destroy();
      })
      .catch((error: Error) => console.warn('Failed to load the animation player', error.message));
    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, resizeMode, filters]);

  return <View ref={frame} style={[playerSize(source, style), {overflow: 'hidden'}, style]} />;
}
