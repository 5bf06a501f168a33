import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import type {TextVariation} from '../theme/designTextStyles';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

type PanelProps = {
  title?: string;
  titleVariation?: TextVariation;
  /** Stands at the end of the title's line. */
  aside?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  panel: {
    padding: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: Colours.NAVY_100,
  },
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: Sizing.SM},
});

/** One subject of a page, a white strip from edge to edge on the page's background. */
export const Panel = ({title, titleVariation = 'title1', aside, children, style, testID}: PanelProps) => (
  <View style={[styles.panel, style]} testID={testID}>
    {title && (
      <View style={styles.head}>
        <KelvoText role="heading" aria-level={2} variation={titleVariation}>
          {title}
        </KelvoText>
        {aside}
      </View>
    )}
    {children}
  </View>
);
