import {settings} from './settings';

let events: EventSource | undefined;

/** What the local pharmacy tells the browser by itself, for the stand-ins; a test tells them itself. */
export function onPharmacyEvent(name: 'push' | 'flags' | 'link', listener: (data: string) => void) {
  if (typeof document === 'undefined') return;
  events ??= new EventSource(new URL('/dev/events', settings.apiBase));
  events.addEventListener(name, ({data}) => listener(data));
}
