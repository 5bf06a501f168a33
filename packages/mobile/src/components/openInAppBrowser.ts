import {inAppBrowser} from '../platform/inAppBrowser';
import {links} from '../platform/links';
import {Colours} from '../theme/colours';
import {holdSheets} from './sheetTurns';

const colours = {bar: Colours.BRAND_PRIMARY, secondaryBar: Colours.BLACK, controls: Colours.WHITE};

let isOpen = false;

/**
 * Shows a web page over the app, or outside it on a phone that can't. Nobody waits for it: after a failure the patient
 * is where they were, and the crash reports know why.
 *
 * One page at a time: an iPhone forgets the one that another covers, never tells of its end, and sheets would wait for it
 * for ever.
 */
export async function openInAppBrowser(url: string): Promise<void> {
  if (isOpen) return;
  isOpen = true;
  const letSheetsShow = holdSheets();
  try {
    if (await inAppBrowser.isAvailable()) await inAppBrowser.open(url, colours);
    else if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    throw new Error(error instanceof Error ? error.message : String(error));
  } finally {
    isOpen = false;
    letSheetsShow();
  }
}
