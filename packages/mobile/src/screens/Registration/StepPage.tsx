import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {useOnboarding} from '../../state/onboarding/OnboardingContext';
import {Colours} from '../../theme/colours';

interface StepPageProps extends Omit<ComponentProps<typeof Page>, 'title'> {
  title: string;
  subtitle?: string;
  titleTestID?: string;
  subtitleTestID?: string;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colours.WHITE},
});

/** The frame of a registration's step: how far the patient has come, and what the step asks for. */
export function StepPage({title, subtitle, titleTestID, subtitleTestID, children, ...page}: StepPageProps) {
  const {RegistrationProgress} = useOnboarding();
  return (
    <View style={styles.screen}>
      <RegistrationProgress />
      <Page {...page}>
        <KelvoText role="heading" variation="header1" testID={titleTestID}>
          {title}
        </KelvoText>
        {subtitle && (
          <KelvoText variation="title2" testID={subtitleTestID}>
            {subtitle}
          </KelvoText>
        )}
        {children}
      </Page>
    </View>
  );
}
