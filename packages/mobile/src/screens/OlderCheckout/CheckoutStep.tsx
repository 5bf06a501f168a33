import type {ComponentProps} from 'react';
import {Page} from '../../components/Page';
import {ProgressBar} from '../../components/ProgressBar';
import {Colours} from '../../theme/colours';

interface CheckoutStepProps extends ComponentProps<typeof Page> {
  /** How far the patient has come. */
  progress: '15%' | '30%' | '50%' | '65%' | '90%';
}

/** The frame of each step of the checkout. */
export const CheckoutStep = ({progress, ...page}: CheckoutStepProps) => (
  <>
    {!page.isLoading && !page.tryAgain && (
      <ProgressBar
        progressWidth={progress}
        progressBarColour={Colours.TEAL_500}
        barBackgroundColour={Colours.TEAL_50}
      />
    )}
    <Page {...page} />
  </>
);
