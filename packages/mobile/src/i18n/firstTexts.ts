import {common} from './common';
import {general} from './general';
import {help} from './help';
import {landing} from './landing';
import {login} from './login';
import {register} from './register';

/**
 * What can be read before being signed in. Blanks at the ends of a text belong to it: screens draw the pieces of a
 * sentence one after the other, in different weights.
 */
export const firstTexts = {common, landing, login, register, general, help} as const;
