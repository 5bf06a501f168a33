import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

const styles = StyleSheet.create({
  place: {flexGrow: 1, alignSelf: 'stretch', minHeight: 100},
  // Taken out of the layout: its own height would else count as what it needs.
  picture: {...StyleSheet.absoluteFill, alignItems: 'center'},
});

/** Gives a picture the height that the words on the page leave; the picture is as high as this, in its own shape. */
export const SpareHeight = ({children}: {children: ReactNode}) => (
  <View style={styles.place}>
    <View style={styles.picture}>{children}</View>
  </View>
);
