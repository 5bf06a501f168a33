import {FeatureFlags} from '@kelvo/feature-flags';
import {useCallback, useState} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View, type ViewToken} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {Button} from '../../../components/Button';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useDesignSystem} from '../../../theme/DesignSystem';
import {Sizing} from '../../../theme/sizing';
import {Paginator} from './Paginator';
import {Slide} from './Slide';
import {slides} from './slides';

const styles = StyleSheet.create({
  footer: {gap: Sizing.SM, padding: Sizing.MD},
});

const inView = {viewAreaCoveragePercentThreshold: 50};

/** Tells a visitor what the pharmacy does, and leads into registration. */
export function WelcomeCarousel() {
  const {navigate} = useAppNavigation();
  const {activeFlags} = useFeatureFlags();
  const {textStyles} = useDesignSystem();
  const {width} = useWindowDimensions();
  const [slideIndex, setSlideIndex] = useState(0);
  const handleViewableItemsChanged = useCallback(
    ({viewableItems}: {viewableItems: ViewToken[]}) => setSlideIndex(viewableItems[0]?.index ?? 0),
    [],
  );
  return (
    <SafeView testID="welcome-carousel-screen">
      <FlatList
        horizontal
        pagingEnabled
        tabIndex={0}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={slides}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <Slide {...item} />}
        getItemLayout={(_slides, index) => ({length: width, offset: width * index, index})}
        viewabilityConfig={inView}
        onViewableItemsChanged={handleViewableItemsChanged}
        testID="carousel-slides"
      />
      <View style={styles.footer}>
        <Paginator slides={slides} slideIndex={slideIndex} />
        <Button.Primary
          title={
            slideIndex === slides.length - 1
              ? t('register:welcomeCarousel.lastSlideRegisterButtonTitle')
              : t('register:welcomeCarousel.registerButtonTitle')
          }
          titleStyle={textStyles.button}
          handlePress={() => navigate(activeFlags[FeatureFlags.PostcodeChecker] ? 'PostCodeChecker' : 'CreateAccount')}
          testID="carousel-register-button"
        />
        <Button.Secondary
          title={t('register:welcomeCarousel.loginButtonTitle')}
          titleStyle={textStyles.button}
          handlePress={() => navigate('Login')}
          testID="carousel-login-button"
        />
      </View>
    </SafeView>
  );
}
