import {type RefObject, useCallback, useEffect, useRef} from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  type ScrollView,
  type ScrollViewProps,
  TextInput,
  type View,
} from 'react-native';
import {Sizing} from '../theme/sizing';

/**
 * Scrolls the focused field up when the keyboard has covered it: `scroll` is for the ScrollView around the fields,
 * `footer` for what stays between it and the keyboard. `show` scrolls no further than until the whole view is in sight.
 */
export function useFieldAboveKeyboard(givenScroll?: RefObject<ScrollView | null>) {
  const ownScroll = useRef<ScrollView>(null);
  const scroll = givenScroll ?? ownScroll;
  const scrolled = useRef(0);
  const footerHeight = useRef(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({endCoordinates}) => {
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, top, _width, height) => {
        const covered = top + height + Sizing.LG + footerHeight.current - endCoordinates.screenY;
        if (covered > 0) scroll.current?.scrollTo({y: scrolled.current + covered});
      });
    });
    return () => shown.remove();
  }, [scroll]);
  const show = useCallback(
    (view: View | null) =>
      scroll.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
        const end = top + height;
        view?.measureInWindow((_x, top, _width, height) => {
          const hidden = top + height + Sizing.SM - end;
          if (hidden > 0) scroll.current?.scrollTo({y: scrolled.current + hidden});
        });
      }),
    [scroll],
  );
  return {
    show,
    scroll: {
      ref: scroll,
      keyboardShouldPersistTaps: 'handled',
      scrollEventThrottle: 16,
      onScroll: ({nativeEvent}) => {
        scrolled.current = nativeEvent.contentOffset.y;
      },
    } satisfies ScrollViewProps & {ref: unknown},
    footer: {
      onLayout: ({nativeEvent}: LayoutChangeEvent) => {
        footerHeight.current = nativeEvent.layout.height;
      },
    },
  };
}
