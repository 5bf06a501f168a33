import {SomethingWentWrong} from '../components/SomethingWentWrong';
import {screenLayout} from './screenLayout';

export const signedInLayout = screenLayout(SomethingWentWrong);
