import {startActivityAsync} from 'expo-intent-launcher';
import type {OpenMailApp} from './mailApp';

const newTask = 0x10000000;

export const openMailApp: OpenMailApp = async () => {
  await startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: newTask,
  });
};
