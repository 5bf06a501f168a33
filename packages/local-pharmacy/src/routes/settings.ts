import {singleElement} from '@kelvo/model';
import {signedIn} from '../routes';

export const settingsRoutes = signedIn({
  'GET /settings/maps': () => singleElement({mapApiKey: 'local'}),
  'GET /settings/payment': () => singleElement({checkoutDotComPublicKey: 'pk_local'}),
});
