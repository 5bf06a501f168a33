import {logFailure} from '../api/logFailure';
import {device} from '../platform/device';
import {links} from '../platform/links';
import {settings} from '../platform/settings';

const storeLink = device.platform === 'ios' ? settings.appStoreLink : settings.playStoreLink;

/** Shows the app in the phone's store. Never fails: a phone without the store does nothing. */
export async function openAppStoreInBrowser(): Promise<void> {
  try {
    if (!(await links.canOpen(storeLink))) throw new Error('Could not open URL');
    await links.open(storeLink);
  } catch (error) {
    logFailure(`Could not open app store link: ${storeLink}`, error);
  }
}
