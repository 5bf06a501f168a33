/**
 * Opens the local pharmacy and the app together.
 *   npm start                  in the browser
 *   npm run phone -- android   on a phone or emulator (or ios), with the platform's SDK installed
 */
import {spawn, spawnSync} from 'node:child_process';
import {join} from 'node:path';
import {setTimeout} from 'node:timers/promises';
import {openPharmacy, PASSWORD, Pharmacy, seed} from '@kelvo/local-pharmacy';
import {freePort} from './freePort';

process.env.TZ = 'Europe/London';

async function start(phone?: string) {
  const {port} = await openPharmacy(new Pharmacy(), await freePort(4010));
  const appPort = await freePort(8081);

  const inApp = {
    cwd: 'packages/mobile',
    env: {
      ...process.env,
      EXPO_PUBLIC_API_BASE: `http://localhost:${port}/v1/`,
      EXPO_PUBLIC_WEB_APP_ROOT: `http://localhost:${port}/`,
      // The versions are those of package-lock.json.
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
    },
  };
  if (phone) {
    // The native project follows the app's configuration each time.
    spawnSync('npx', ['expo', 'prebuild', '--no-install', '--platform', phone], {...inApp, stdio: 'inherit'});
    if (phone === 'android') bridge(port);
  }
  const address = `http://localhost:${appPort}`;
  const command = phone ? [`run:${phone}`] : ['start', '--web'];
  const app = spawn('npx', ['expo', ...command, '--port', `${appPort}`], {
    ...inApp,
    // Written to a terminal itself, Expo would tell at length how to open the app where it can't run.
    stdio: ['inherit', phone ? 'inherit' : 'pipe', 'inherit'],
  });
  app.stdout?.pipe(process.stdout);
  app.on('exit', code => process.exit(code ?? 0));
  if (!phone) await answer(address);

  const others = seed()
    .people.map(({id}) => id)
    .filter(id => id !== 'regular');
  console.log(`
  The app        ${phone ? `on your ${phone} device` : address}
  Its parts      ${phone ? 'in the browser only' : `${address}/gallery`}
  The pharmacy   http://localhost:${port}
  Its e-mails    http://localhost:${port}/dev/mail
  Sign in as     regular@example.com with the password ${PASSWORD}
  or as          ${others.join(', ')} (each @example.com)
`);
  if (!phone && process.stdout.isTTY) openBrowser(address);
}

async function answer(address: string) {
  while (!(await fetch(`${address}/status`).catch(() => undefined))) await setTimeout(200);
}

function openBrowser(address: string) {
  const opener = process.platform === 'darwin' ? 'open' : 'xdg-open';
  // Without one the address above must do.
  spawn(opener, [address], {stdio: 'ignore'}).on('error', () => undefined);
}

/** An Android phone or emulator, once there is one, reaches this machine's ports only through its debug bridge. */
function bridge(port: number) {
  const sdk = process.env.ANDROID_HOME;
  const adb = spawn(
    sdk ? join(sdk, 'platform-tools/adb') : 'adb',
    ['wait-for-device', 'reverse', `tcp:${port}`, `tcp:${port}`],
    {stdio: 'inherit'},
  );
  adb.on('error', ({message}) => console.error(`The app won't reach the pharmacy: ${message}`));
  process.on('exit', () => adb.kill());
}

start(process.argv[2]);
