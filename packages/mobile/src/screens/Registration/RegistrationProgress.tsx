import {createContext, type PropsWithChildren, useContext, useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {calculateRegistrationBarWidth} from '../../state/onboarding/registrationSteps';
import {type ProgressWidth, RegisterProgressBar} from './RegisterProgressBar';

/** One more than there are steps: the bar is never full while there is something left to do. */
const BAR_STEPS = 12;

const WidthContext = createContext<ProgressWidth>('0%');

/** One width for all steps: a new step's bar slides on from where the last one's stood. */
export function RegistrationProgressProvider({step, children}: PropsWithChildren<{step: number}>) {
  const [percent] = useState(() => new Animated.Value(0));
  const [width] = useState(() =>
    percent.interpolate({inputRange: [0, 100], outputRange: ['0%', '100%'], extrapolate: 'clamp'}),
  );

  useEffect(() => {
    const toValue = calculateRegistrationBarWidth(step, BAR_STEPS);
    Animated.timing(percent, {toValue, duration: 100, useNativeDriver: false}).start();
  }, [step, percent]);

  return <WidthContext value={width}>{children}</WidthContext>;
}

export const RegistrationProgress = () => <RegisterProgressBar progressWidth={useContext(WidthContext)} />;
