import {links} from './links';
import {settings} from './settings';

/** Opens the inbox of the patient's mail app, which the patient picks when there are several. */
export type OpenMailApp = () => Promise<void>;

/** The local pharmacy shows the e-mails that it would have sent. */
export const openMailApp: OpenMailApp = () => links.open(new URL('/dev/mail', settings.apiBase).href);
