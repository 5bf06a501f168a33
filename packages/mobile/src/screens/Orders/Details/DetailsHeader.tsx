import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sizing} from '../../../theme/sizing';

type DetailsHeaderProps = {
  title?: string;
  onBack: () => void;
  /** Stands at the end of the row. */
  children?: ReactNode;
};

const ICON = 20;

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM, padding: Sizing.MD},
  title: {flex: 1},
  // As wide as the arrow, so that the title stands in the middle.
  end: {minWidth: ICON, minHeight: ICON},
});

/** The way back from a screen about an order, and what the screen is about. */
export const DetailsHeader = ({title, onBack, children}: DetailsHeaderProps) => (
  <View style={styles.header}>
    <Pressable role="button" aria-label="navigate back" hitSlop={15} onPress={() => onBack()} testID="back-button">
      <Icon name="arrow-left" size={ICON} />
    </Pressable>
    <KelvoText center role={title ? 'heading' : undefined} variation="title1" style={styles.title}>
      {title}
    </KelvoText>
    <View style={styles.end}>{children}</View>
  </View>
);
