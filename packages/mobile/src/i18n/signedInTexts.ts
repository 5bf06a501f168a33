import i18next from 'i18next';
import {checkout} from './checkout';
import {kelvoClinic} from './kelvoClinic';
import {medication} from './medication';
import {more} from './more';
import {order} from './order';
import {profile} from './profile';
import {verification} from './verification';

export const signedInTexts = {order, medication, profile, more, kelvoClinic, checkout, verification} as const;

// Loaded with whatever lies behind landing and login.
for (const [namespace, texts] of Object.entries(signedInTexts)) i18next.addResourceBundle('en', namespace, texts);
