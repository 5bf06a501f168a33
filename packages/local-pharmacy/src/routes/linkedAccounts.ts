import {multiElements} from '@kelvo/model';
import {signedIn} from '../routes';

export const linkedAccountRoutes = signedIn({
  'GET /linked-accounts': ({person}) => multiElements(person.linkedAccounts),
});
