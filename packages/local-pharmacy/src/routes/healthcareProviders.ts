import {multiElements} from '@kelvo/model';
import {signedIn} from '../routes';

export const healthcareProviderRoutes = signedIn({
  'GET /healthcare-providers/sanitised': ({pharmacy}) => multiElements(pharmacy.records.providers),
});
