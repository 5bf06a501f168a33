import {multiElements} from '@kelvo/model';
import {signedIn} from '../routes';

export const customerRepeatRoutes = signedIn({
  'GET /customer-repeats': ({person}) => multiElements(person.repeats),
});
