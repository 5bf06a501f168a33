import {inAppBrowser} from '../platform/inAppBrowser';
import {links} from '../platform/links';
import {Colours} from '../theme/colours';
import {holdSheets} from './sheetTurns';

const colours = {bar: Colours.BRAND_PRIMARY, secondaryBar: Colours.BLACK, controls: Colours.WHITE};

/**
 * Shows a web page over the app, or outside it on a phone that can't. Nobody waits for it: after a failure the patient
 * is where they were, and the crash reports know why.
 */
export async function openInAppBrowser(url: string): Promise<void> {
  const opensOverApp = await inAppBrowser.isAvailable();
  const letSheetsShow = holdSheets();
  try {
    if (opensOverApp) await inAppBrowser.open(url, colours);
    else if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    throw new Error(error instanceof Error ? error.message : String(error));
  } finally {
    letSheetsShow();
  }
}
