import {dialable} from './dialable';
import {onPharmacyEvent} from './pharmacyEvents';

/** Web, telephone, e-mail and store links that leave the app, and the links that open it. */
export interface Links {
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  /** The link that started the app. */
  linkThatStartedApp(): Promise<string | undefined>;
  /** A link opened while the app runs. */
  onLink(listener: (url: string) => void): () => void;
}

const listeners = new Set<(url: string) => void>();

export const linksStandIn = {
  opened: [] as string[],
  canOpen: (_url: string) => true,
  linkThatStartedApp: undefined as string | undefined,
  arrive(url: string) {
    for (const listener of listeners) listener(url);
  },
};

export const links: Links = {
  canOpen: async url => linksStandIn.canOpen(url),
  async open(address) {
    const url = dialable(address);
    linksStandIn.opened.push(url);
    if (typeof document === 'undefined') return;
    if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
    else window.location.assign(url);
  },
  linkThatStartedApp: async () =>
    linksStandIn.linkThatStartedApp ?? (typeof document === 'undefined' ? undefined : window.location.href),
  onLink(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

onPharmacyEvent('link', data => linksStandIn.arrive(JSON.parse(data).url));
