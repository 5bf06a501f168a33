import type {GeneralPractice} from './generalPractice';

type PracticeAddress = Pick<GeneralPractice, 'city' | 'address1' | 'address2' | 'address3' | 'postcode'>;

/** The town comes first: it tells practices of the same name apart. */
export const formatAddress = ({city, address1, address2, address3, postcode}: PracticeAddress): string =>
  [city?.toUpperCase(), address1, address2, address3, postcode].filter(Boolean).join(', ');

const withoutThe = (name: string) => name.toLowerCase().replace('the', '').trim();

/** The practice's name, with its other name in brackets when that says more. */
export const getPrimaryName = ({name, gpPracticeName}: Pick<GeneralPractice, 'name' | 'gpPracticeName'>): string =>
  gpPracticeName && withoutThe(gpPracticeName) !== withoutThe(name) ? `${name} (${gpPracticeName})` : name;
