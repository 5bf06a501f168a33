import type {ComponentType} from 'react';
import SvgMedicationList from '../../../assets/illustrations/SvgMedicationList';
import SvgMedicationSelect from '../../../assets/illustrations/SvgMedicationSelect';
import SvgScheduleOrder from '../../../assets/illustrations/SvgScheduleOrder';
import SvgTrackDelivery from '../../../assets/illustrations/SvgTrackDelivery';
import type {StyledIllustrationProps} from '../../../components/Image';
import {t} from '../../../i18n/i18n';

export interface WelcomeSlide {
  id: number;
  title?: string;
  Icon?: ComponentType<StyledIllustrationProps>;
  /** Fills the slide in place of picture and title. */
  Component?: ComponentType;
  testID: string;
}

/** What the pharmacy does for its patients, in the order in which it is told. */
export const slides: readonly WelcomeSlide[] = [
  {
    id: 1,
    title: t('register:welcomeCarousel.slides.slideOne.title'),
    Icon: SvgMedicationList,
    testID: 'welcome-slide-1',
  },
  {
    id: 2,
    title: t('register:welcomeCarousel.slides.slideTwo.title'),
    Icon: SvgMedicationSelect,
    testID: 'welcome-slide-2',
  },
  {
    id: 3,
    title: t('register:welcomeCarousel.slides.slideThree.title'),
    Icon: SvgScheduleOrder,
    testID: 'welcome-slide-3',
  },
  {
    id: 4,
    title: t('register:welcomeCarousel.slides.slideFour.title'),
    Icon: SvgTrackDelivery,
    testID: 'welcome-slide-4',
  },
];
