import {logFailure} from '../../api/logFailure';
import {openAppStoreInBrowser} from '../../components/openAppStoreInBrowser';
import {storeReview} from '../../platform/storeReview';

/** Asks for stars inside the app. Where the store can't, it opens outside, and the answer is false. */
export async function showInAppReviewPrompt(onOpened?: () => void): Promise<boolean> {
  try {
    if (!(await storeReview.isAvailable())) throw new Error('Service not available');
    if (await storeReview.request()) onOpened?.();
    return true;
  } catch (error) {
    openAppStoreInBrowser();
    logFailure('In app review failure', error);
    return false;
  }
}
