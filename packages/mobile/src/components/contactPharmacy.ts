import {logFailure} from '../api/logFailure';
import {links} from '../platform/links';
import {liveChat} from '../platform/liveChat';
import {settings} from '../platform/settings';

/** Leaves the app for a page, a call or an e-mail. It never fails. */
export async function openIfPossible(url: string): Promise<void> {
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch (error) {
    logFailure('Unable to open URL', error);
  }
}

/** Neither fails: a device that can't make calls, or has no mail app, does nothing. */
export const callPharmacy = (phone?: string | null) => openIfPossible(`tel:${phone ?? settings.supportPhone}`);

export const emailPharmacy = () => openIfPossible(`mailto:${settings.supportEmail}`);

/** Never fails either. */
export const openLiveChat = () =>
  liveChat.openComposer().catch(error => logFailure('Failed to open the live chat', error));
