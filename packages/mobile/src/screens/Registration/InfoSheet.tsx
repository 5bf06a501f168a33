import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {Sizing} from '../../theme/sizing';

interface InfoSheetProps {
  isOpen: boolean;
  onClose(): void;
  title: string;
  children: ReactNode;
  /** Stands in a banner under the rest. */
  hint: string;
  closeTitle: string;
  closeTestID: string;
  testID: string;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  body: {padding: Sizing.MD, gap: Sizing.MD},
  button: {margin: Sizing.MD},
  item: {flexDirection: 'row', gap: Sizing.SM},
  text: {flex: 1},
});

/** Explains a word of the NHS that a step uses. */
export function InfoSheet({isOpen, onClose, title, children, hint, closeTitle, closeTestID, testID}: InfoSheetProps) {
  const {height} = useWindowDimensions();
  return (
    <Sheet isVisible={isOpen} onClose={onClose} style={[styles.sheet, {height: 0.925 * height}]} testID={testID}>
      <ScrollView contentContainerStyle={styles.body}>
        <KelvoText role="heading" variation="header1">
          {title}
        </KelvoText>
        {children}
        <KelvoBanner variation="info">
          <KelvoText variation="body2">{hint}</KelvoText>
        </KelvoBanner>
      </ScrollView>
      <Button.Secondary title={closeTitle} handlePress={onClose} containerStyle={styles.button} testID={closeTestID} />
    </Sheet>
  );
}

export const BulletList = ({items}: {items: readonly string[]}) =>
  items.map(item => (
    <View key={item} style={styles.item}>
      <KelvoText variation="body2">•</KelvoText>
      <KelvoText variation="body2" style={styles.text}>
        {item}
      </KelvoText>
    </View>
  ));
