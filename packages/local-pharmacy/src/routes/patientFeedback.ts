import {singleElement, validateJiraClientFeedbackRequest} from '@kelvo/model';
import {attributes, signedIn} from '../routes';

export const patientFeedbackRoutes = signedIn({
  'POST /patient-feedback/client-feedback': request =>
    singleElement(attributes(request, validateJiraClientFeedbackRequest)),
});
