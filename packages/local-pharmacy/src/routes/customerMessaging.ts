import {singleElement} from '@kelvo/model';
import {signedIn} from '../routes';

export const customerMessagingRoutes = signedIn({
  'POST /customers/me/messaging': () => singleElement({}),
});
