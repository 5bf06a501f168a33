import {ActionSheetIOS, Linking} from 'react-native';
import type {OpenMailApp} from './mailApp';

/** The app's configuration lists the same schemes: iOS tells an app nothing about others. */
const mailApps = {
  Mail: 'message://',
  Gmail: 'googlegmail://',
  Outlook: 'ms-outlook://',
  'Yahoo Mail': 'ymail://',
  Spark: 'readdle-spark://',
  'Proton Mail': 'protonmail://',
};

export const openMailApp: OpenMailApp = async () => {
  const installed: [name: string, link: string][] = [];
  for (const [name, link] of Object.entries(mailApps)) {
    if (await Linking.canOpenURL(link)) installed.push([name, link]);
  }
  if (installed.length === 0) throw new Error('No mail app is installed');
  const link = installed.length === 1 ? installed[0][1] : await choose(installed);
  if (link) await Linking.openURL(link);
};

const choose = (installed: [name: string, link: string][]) =>
  new Promise<string | undefined>(resolve => {
    const options = [...installed.map(([name]) => name), 'Cancel'];
    ActionSheetIOS.showActionSheetWithOptions(
      {title: 'What app would you like to open?', options, cancelButtonIndex: installed.length},
      index => resolve(installed[index]?.[1]),
    );
  });
