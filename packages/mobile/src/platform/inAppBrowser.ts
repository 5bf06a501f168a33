import {links} from './links';

export interface BrowserColours {
  bar: string;
  secondaryBar: string;
  controls: string;
}

/** Web pages shown over the app, with a way back to it. */
export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Completes when the patient has closed the page and it has gone. */
  open(url: string, colours: BrowserColours): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => true,
  open: url => links.open(url),
};
