import {common} from './common';
import {general} from './general';
import {landing} from './landing';
import {login} from './login';
import {verification} from './verification';

export const resources = {en: {common, login, verification, landing, general}} as const;
