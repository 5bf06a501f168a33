import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {Spinner} from '../../components/Spinner';
import {useOnboarding} from '../../state/onboarding/OnboardingContext';
import {Colours} from '../../theme/colours';

interface StepHeadingProps {
  title: string;
  subtitle?: string;
  titleTestID?: string;
  subtitleTestID?: string;
}

interface StepPageProps extends Omit<ComponentProps<typeof Page>, 'title'>, Partial<StepHeadingProps> {
  /** For what is reached in other ways too. */
  hidesProgress?: boolean;
  /** An answer is on its way that no button shows: nothing can be pressed. */
  isSaving?: boolean;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colours.WHITE},
  spinner: {height: 48},
  saving: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});

/** What a step asks for. It stands in the step's list instead where it has to scroll with it. */
export const StepHeading = ({title, subtitle, titleTestID, subtitleTestID}: StepHeadingProps) => (
  <>
    <KelvoText role="heading" variation="header1" testID={titleTestID}>
      {title}
    </KelvoText>
    {subtitle && (
      <KelvoText variation="title2" testID={subtitleTestID}>
        {subtitle}
      </KelvoText>
    )}
  </>
);

/** The frame of a registration's step: how far the patient has come, and what the step asks for. */
export function StepPage({
  title,
  subtitle,
  titleTestID,
  subtitleTestID,
  hidesProgress,
  isSaving,
  children,
  ...page
}: StepPageProps) {
  const {RegistrationProgress} = useOnboarding();
  return (
    <View style={styles.screen}>
      {!hidesProgress && <RegistrationProgress />}
      <Page {...page}>
        {title && <StepHeading {...{title, subtitle, titleTestID, subtitleTestID}} />}
        {children}
      </Page>
      {isSaving && (
        <View accessible role="progressbar" aria-label="Saving" style={styles.saving}>
          <Spinner style={styles.spinner} color={Colours.TEAL_800} />
        </View>
      )}
    </View>
  );
}
