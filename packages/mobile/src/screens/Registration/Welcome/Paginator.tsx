import {StyleSheet, View} from 'react-native';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import type {WelcomeSlide} from './slides';

const styles = StyleSheet.create({
  dots: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM, paddingVertical: Sizing.SM},
  dot: {width: Sizing.SM, height: Sizing.SM, borderRadius: Sizing.XS, backgroundColor: Colours.GREY_3},
  current: {backgroundColor: Colours.BLACK_3},
});

/** A dot for each slide; the dark one is in view. */
export const Paginator = ({slides, slideIndex}: {slides: readonly WelcomeSlide[]; slideIndex: number}) => (
  <View style={styles.dots} testID="carousel-paginator">
    {slides.map(({id}, index) => (
      <View key={id} style={[styles.dot, index === slideIndex && styles.current]} />
    ))}
  </View>
);
