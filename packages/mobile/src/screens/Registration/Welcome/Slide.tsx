import {memo} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {Sizing} from '../../../theme/sizing';
import type {WelcomeSlide} from './slides';

const styles = StyleSheet.create({
  slide: {alignItems: 'center', overflow: 'hidden'},
  // The drawing keeps its shape inside whatever box there is.
  picture: {flex: 7, aspectRatio: 'auto', width: '100%'},
  title: {flex: 3, justifyContent: 'center', paddingHorizontal: Sizing.LG},
});

/** As wide as the window: the list stops at whole slides. */
export const Slide = memo(({title, Icon, Component, testID}: Omit<WelcomeSlide, 'id'>) => {
  const {width} = useWindowDimensions();
  return (
    <View style={[styles.slide, {width}]} testID={testID}>
      {Component ? (
        <Component />
      ) : (
        <>
          {Icon && <Icon style={styles.picture} />}
          <View style={styles.title}>
            <KelvoText center role="heading" variation="header1">
              {title}
            </KelvoText>
          </View>
        </>
      )}
    </View>
  );
});
