import {logFailure} from '../api/logFailure';
import {inAppBrowser} from '../platform/inAppBrowser';
import {links} from '../platform/links';
import {Colours} from '../theme/colours';

const colours = {bar: Colours.BRAND_PRIMARY, secondaryBar: Colours.BLACK, controls: Colours.WHITE};

/** Shows a web page over the app, or outside it on a phone that can't. Nobody needs to wait for it: it never fails. */
export async function openInAppBrowser(url: string): Promise<void> {
  try {
    if (await inAppBrowser.isAvailable()) await inAppBrowser.open(url, colours);
    else if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    logFailure('Could not open a web page', error);
  }
}
