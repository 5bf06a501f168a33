import {createServer, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {WebView} from './WebView';

let server: Server;
let origin: string;

beforeAll(async () => {
  const pages: Record<string, string> = {
    '/login': '<h1>NHS <b>login</b></h1><p><a class="go" href="/consent?a=1&amp;b=2">Continue</a></p>',
    '/consent?a=1&b=2': '<h1>Share your details</h1><a href="/v1/auth/callback?code=7">Agree &amp; return</a>',
  };
  server = createServer(({url = ''}, response) => response.end(pages[url])).listen(0, '127.0.0.1');
  await new Promise(resolve => server.once('listening', resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => server.close());

test('the patient follows links until the app refuses an address; then the page stays', async () => {
  const asked: string[] = [];
  const mayLoad = (url: string) => {
    asked.push(url.replace(origin, ''));
    return !url.includes('/v1/');
  };
  render(<WebView url={`${origin}/login`} mayLoad={mayLoad} />);
  await screen.findByText('NHS login');
  fireEvent.press(screen.getByText('Continue'));
  await screen.findByText('Share your details');
  fireEvent.press(screen.getByText('Agree & return'));
  expect(asked).toEqual(['/login', '/consent?a=1&b=2', '/v1/auth/callback?code=7']);
  expect(screen.getByText('Share your details')).toBeTruthy();
});

test('a page that can’t be reached can be tried again', async () => {
  render(<WebView url="http://127.0.0.1:1/away" mayLoad={() => true} />);
  await screen.findByText('This page can’t be opened');
  expect(screen.getByText('Try again')).toBeTruthy();
});
