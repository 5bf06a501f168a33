import {inAppBrowser} from '../platform/inAppBrowser';
import {links, linksStandIn} from '../platform/links';
import {openInAppBrowser} from './openInAppBrowser';

const page = 'https://example.com/privacy';

beforeEach(() => {
  linksStandIn.opened = [];
});
afterEach(() => jest.restoreAllMocks());

test('a phone that can’t show a page over the app opens it outside, where something can', async () => {
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(false);
  const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValue(false);
  await openInAppBrowser(page);
  expect(linksStandIn.opened).toEqual([]);
  canOpen.mockResolvedValue(true);
  await openInAppBrowser(page);
  expect(linksStandIn.opened).toEqual([page]);
});

test('a failure tells its words alone', async () => {
  const failure = Object.assign(new Error('No browser'), {request: {token: 'secret'}});
  jest.spyOn(inAppBrowser, 'open').mockRejectedValue(failure);
  await expect(openInAppBrowser(page)).rejects.toEqual(new Error('No browser'));
  await expect(openInAppBrowser(page)).rejects.not.toHaveProperty('request');
});

test('no second page opens over the first', async () => {
  let close = () => {};
  const open = jest.spyOn(inAppBrowser, 'open').mockImplementation(() => new Promise(resolve => (close = resolve)));
  const first = openInAppBrowser(page);
  await openInAppBrowser('https://example.com/clinic');
  close();
  await first;
  expect(open.mock.calls).toEqual([[page, expect.anything()]]);
  openInAppBrowser(page);
  await Promise.resolve();
  expect(open).toHaveBeenCalledTimes(2);
  close();
});
