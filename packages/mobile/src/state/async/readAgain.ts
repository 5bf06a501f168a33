import {logFailure} from '../../api/logFailure';
import {unlessOver} from '../session/session';
import {withinSeconds} from './withinSeconds';

/**
 * A change that failed may have been made all the same: waits until what it changes has been read again, ten seconds at
 * most, and never fails.
 */
export const readAgain = (reading: Promise<unknown>): Promise<unknown> =>
  unlessOver(withinSeconds(10, reading)).catch(error => logFailure('Could not read again after a change', error));
