import {Share} from 'react-native';
import type {SharedMessage} from './share';

export const share = async ({title, message, url}: SharedMessage): Promise<void> => {
  await Share.share({title, message, url});
};
