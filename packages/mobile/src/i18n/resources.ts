import {checkout} from './checkout';
import {common} from './common';
import {general} from './general';
import {help} from './help';
import {kelvoClinic} from './kelvoClinic';
import {landing} from './landing';
import {login} from './login';
import {medication} from './medication';
import {more} from './more';
import {order} from './order';
import {profile} from './profile';
import {register} from './register';
import {verification} from './verification';

/**
 * Blanks at the ends of a text belong to it: screens draw the pieces of a sentence one after the other, in different
 * weights.
 */
export const resources = {
  en: {
    common,
    login,
    register,
    verification,
    landing,
    order,
    help,
    medication,
    profile,
    more,
    general,
    kelvoClinic,
    checkout,
  },
} as const;
