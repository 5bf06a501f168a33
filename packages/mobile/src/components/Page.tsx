import {type ReactNode, type RefObject, useRef, useState} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {AboveKeyboard} from './AboveKeyboard';
import {FullScreenSpinner} from './FullScreenSpinner';
import {KelvoText} from './KelvoText';
import {SafeView} from './SafeView';
import {SomethingWentWrong} from './SomethingWentWrong';
import {useFieldAboveKeyboard} from './useFieldAboveKeyboard';

type PageProps = {
  title?: string;
  children?: ReactNode;
  /** Stays in view under the body: the page's main button. An open keyboard hides it from a body that scrolls by itself. */
  footer?: ReactNode;
  /** The page waits for its first data. */
  isLoading?: boolean;
  /** Given while the page's data has failed to load: runs when the patient tries again. */
  tryAgain?: (() => void) | false;
  /** Given while there is nothing to list: stands in the middle of the page in place of the body. */
  empty?: ReactNode;
  /** Off for a body that scrolls by itself, such as a long list. */
  scrolls?: boolean;
  /** For a screen that scrolls the page itself. */
  scrollRef?: RefObject<ScrollView | null>;
  /** The body's style, for a page with other margins. */
  bodyStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  body: {flexGrow: 1, padding: Sizing.MD, gap: Sizing.MD},
  ownScroll: {flex: 1},
  empty: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Sizing.MD},
  footer: {padding: Sizing.MD, gap: Sizing.SM, borderTopWidth: 1, borderTopColor: Colours.NAVY_50},
});

/** The frame of a screen. */
export function Page({
  title,
  children,
  footer,
  isLoading,
  tryAgain,
  empty,
  scrolls = true,
  scrollRef,
  bodyStyle,
  testID,
}: PageProps) {
  const aboveKeyboard = useFieldAboveKeyboard(scrollRef);
  const frame = useRef<View>(null);
  // The keyboard's height counts from the window's edge, the page's from its header.
  const [top, setTop] = useState(0);

  if (isLoading) return <FullScreenSpinner />;
  if (tryAgain) return <SomethingWentWrong tryAgainCallback={tryAgain} />;

  const content = (
    <>
      {title && (
        <KelvoText role="heading" variation="header1">
          {title}
        </KelvoText>
      )}
      {empty ? <View style={styles.empty}>{empty}</View> : children}
    </>
  );
  const end = footer && (
    <View {...aboveKeyboard.footer} style={styles.footer}>
      {footer}
    </View>
  );
  return (
    <SafeView testID={testID}>
      <View ref={frame} style={styles.fill} onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}>
        <AboveKeyboard behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
          {scrolls ? (
            <ScrollView {...aboveKeyboard.scroll} contentContainerStyle={[styles.body, bodyStyle]}>
              {content}
            </ScrollView>
          ) : (
            <View style={[styles.body, styles.ownScroll, bodyStyle]}>{content}</View>
          )}
          {scrolls && end}
        </AboveKeyboard>
        {/* What is found while the patient types needs the room on a small phone. */}
        {!scrolls && end}
      </View>
    </SafeView>
  );
}
