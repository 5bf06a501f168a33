import {singleElement} from '@kelvo/model';
import {signedIn} from '../routes';

export const patientFeedbackRoutes = signedIn({
  'POST /patient-feedback/client-feedback': () => singleElement({}),
});
