import {logFailure} from '../api/logFailure';
import {openMailApp} from '../platform/mailApp';

/** Leads the patient to the e-mail that the pharmacy has sent. Never fails: a phone without a mail app does nothing. */
export const openMailbox = () => openMailApp().catch(error => logFailure('Could not open a mail app', error));
