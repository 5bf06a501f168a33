import {existsSync, mkdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {createServer, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';
import {extname, join, normalize} from 'node:path';
import {openPharmacy, PASSWORD, Pharmacy} from '@kelvo/local-pharmacy';
import {type Browser, type BrowserContext, chromium, type Page} from 'playwright-core';
import {chromiumPath} from './chromium';

const screenshots = join(__dirname, 'screenshots');
const axeSource = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Serves the exported browser build; an address without a file of its own opens the app. */
function serve(folder: string): Promise<Server> {
  const server = createServer((request, response) => {
    const {pathname} = new URL(request.url ?? '/', 'http://localhost');
    const asked = join(folder, normalize(decodeURIComponent(pathname)));
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, 'index.html');
    response.writeHead(200, {'content-type': types[extname(file)] ?? 'application/octet-stream'});
    response.end(readFileSync(file));
  });
  return new Promise(resolve => server.listen(0, '127.0.0.1', () => resolve(server)));
}

const portOf = (server: Server) => (server.address() as AddressInfo).port;

type PhoneOptions = Parameters<Browser['newContext']>[0] & {
  /** What the app has stored there before. */
  kept?: Record<string, string>;
  /** When the phone's clock starts. The pharmacy goes by the test's own. */
  now?: Date;
};

/** The exported app in a real browser, and the pharmacy that it talks to. */
export class App {
  private constructor(
    readonly pharmacy: Pharmacy,
    private readonly browser: Browser,
    private readonly servers: Server[],
  ) {}

  static async open(): Promise<App> {
    const folder = process.env.KELVO_DIST;
    if (!folder) throw new Error('KELVO_DIST names the folder of the exported browser build.');
    const pharmacy = new Pharmacy();
    const {server} = await openPharmacy(pharmacy);
    const site = await serve(folder);
    // The build knows the pharmacy and its own site by fixed addresses; here both listen on ports that were free.
    const addresses = [
      `MAP localhost:4010 127.0.0.1:${portOf(server)}`,
      `MAP localhost:8081 127.0.0.1:${portOf(site)}`,
    ];
    const browser = await chromium.launch({
      executablePath: chromiumPath(),
      args: [
        '--disable-gpu',
        '--disable-quic',
        '--no-first-run',
        '--disable-background-networking',
        '--disable-sync',
      ].concat(`--host-resolver-rules=${[...addresses, 'MAP * ~NOTFOUND', 'EXCLUDE 127.0.0.1'].join(', ')}`),
    });
    return new App(pharmacy, browser, [server, site]);
  }

  /** A phone of its own, where nobody is signed in. */
  async phone(path = '/', {kept = {}, now, ...options}: PhoneOptions = {}): Promise<Phone> {
    const localStorage = Object.entries(kept).map(([name, value]) => ({name, value}));
    const context = await this.browser.newContext({
      storageState: {cookies: [], origins: [{origin: 'http://localhost:8081', localStorage}]},
      viewport: {width: 390, height: 844},
      locale: 'en-GB',
      timezoneId: 'Europe/London',
      ...options,
    });
    if (now) await context.clock.install({time: now});
    const page = await context.newPage();
    page.setDefaultTimeout(15_000);
    await page.goto(`http://localhost:8081${path}`);
    return new Phone(page, context);
  }

  /** A phone on which this patient of the seed is signed in and has answered the prompts before. */
  async patient(person: string, options?: PhoneOptions, path = '/'): Promise<Phone> {
    const phone = await this.phone(path, {
      ...options,
      kept: {seenLandingScreen: 'true', promptedToUseBiometrics: person, ...options?.kept},
    });
    await phone.type('username', `${person}@example.com`);
    await phone.press('login-screen-continue-button');
    await phone.type('password', PASSWORD);
    await phone.press('login-screen-login-button');
    await phone.page.getByTestId('profile-icon').waitFor();
    return phone;
  }

  /** For the next test: the pharmacy as it opened, and no phone that it could still tell something. */
  async reset(): Promise<void> {
    for (const context of this.browser.contexts()) await context.close();
    this.pharmacy.reset();
  }

  async close(): Promise<void> {
    await this.browser.close();
    for (const server of this.servers) {
      server.closeAllConnections();
      server.close();
    }
  }
}

export class Phone {
  constructor(
    readonly page: Page,
    readonly context: BrowserContext,
  ) {}

  see = (text: string | RegExp) => this.page.getByText(text).filter({visible: true}).first().waitFor();
  /** The first screen of whoever has signed in. */
  seeOrders = () => this.page.getByTestId('orders-screen').filter({visible: true}).waitFor();
  press = (testId: string) => this.page.getByTestId(testId).filter({visible: true}).click();
  type = (testId: string, text: string) => this.page.getByTestId(testId).filter({visible: true}).fill(text);

  /**
   * A finger over what lies there now. It taps so many milliseconds after its last tap, as the phone notes it, however
   * long this machine takes.
   */
  async finger(testId: string): Promise<(later: number) => Promise<void>> {
    const place = await this.page.getByTestId(testId).filter({visible: true}).boundingBox();
    if (!place) throw new Error(`${testId} isn't on the screen`);
    const touchPoints = [{x: place.x + place.width / 2, y: place.y + place.height / 2}];
    const screen = await this.context.newCDPSession(this.page);
    let timestamp = Date.now() / 1000;
    return async later => {
      timestamp += later / 1000;
      await screen.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints, timestamp});
      await screen.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: [], timestamp});
    };
  }

  /** Keeps a screenshot of what the patient sees now, and fails when a machine can tell that some can't use it. */
  async look(name: string): Promise<void> {
    mkdirSync(screenshots, {recursive: true});
    writeFileSync(join(screenshots, `${name}.png`), await this.pictureAtRest());
    await this.page.evaluate(axeSource);
    const faults = await this.page.evaluate(async ignored => {
      const {violations} = await (globalThis as unknown as {axe: typeof import('axe-core')}).axe.run({
        rules: Object.fromEntries(ignored.map(rule => [rule, {enabled: false}])),
      });
      return violations.map(({id, nodes}) => `${id}: ${nodes.map(({html}) => html.slice(0, 200)).join('\n  ')}`);
    }, IGNORED_RULES);
    if (faults.length) throw new Error(`${name} can't be used by everybody:\n${faults.join('\n')}`);
  }

  /** Sheets take their time to rise. What turns for ever is taken as it is after a while. */
  private async pictureAtRest(): Promise<Buffer> {
    let picture = await this.page.screenshot();
    for (let tries = 0; tries < 10; tries++) {
      const next = await this.page.screenshot();
      if (next.equals(picture)) break;
      picture = next;
    }
    return picture;
  }
}

// The brand's colours are fixed, its pictures only decorate, a phone app has no page landmarks, and browsers focus by
// themselves what scrolls.
const IGNORED_RULES = [
  'scrollable-region-focusable',
  'color-contrast',
  'role-img-alt',
  'region',
  'landmark-one-main',
  'page-has-heading-one',
];
