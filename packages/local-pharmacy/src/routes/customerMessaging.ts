import {singleElement, validateSaveCustomerFcmTokenRequest} from '@kelvo/model';
import {attributes, signedIn} from '../routes';

export const customerMessagingRoutes = signedIn({
  'POST /customers/me/messaging': request => singleElement(attributes(request, validateSaveCustomerFcmTokenRequest)),
});
