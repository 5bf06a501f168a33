/**
 * Opens the local pharmacy and the app together.
 *   npm start                  in the browser
 *   npm run phone -- android   on a phone or emulator (or ios), with the platform's SDK installed
 */
import {spawn, spawnSync} from 'node:child_process';
import {openPharmacy, PASSWORD, Pharmacy, seed} from '@kelvo/local-pharmacy';
import {freePort} from './freePort';

process.env.TZ = 'Europe/London';

async function start(phone?: string) {
  const {port} = await openPharmacy(new Pharmacy(), await freePort(4010));
  const appPort = await freePort(8081);

  // An Android phone or emulator reaches this machine's ports only through its debug bridge.
  if (phone === 'android') spawnSync('adb', ['reverse', `tcp:${port}`, `tcp:${port}`], {stdio: 'inherit'});

  const command = phone ? [`run:${phone}`, '--port', `${appPort}`] : ['start', '--web', '--port', `${appPort}`];
  const app = spawn('npx', ['expo', ...command], {
    cwd: 'packages/mobile',
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_PUBLIC_API_BASE: `http://localhost:${port}/v1/`,
      EXPO_PUBLIC_WEB_APP_ROOT: `http://localhost:${port}/`,
    },
  });
  app.on('exit', code => process.exit(code ?? 0));

  const others = seed()
    .people.map(({id}) => id)
    .filter(id => id !== 'regular');
  console.log(`
  The app        ${phone ? `on your ${phone} device` : `http://localhost:${appPort}`}
  Its parts      ${phone ? 'in the browser only' : `http://localhost:${appPort}/gallery`}
  The pharmacy   http://localhost:${port}
  Its e-mails    http://localhost:${port}/dev/mail
  Sign in as     regular@example.com with the password ${PASSWORD}
  or as          ${others.join(', ')} (each @example.com)
`);
}

start(process.argv[2]);
