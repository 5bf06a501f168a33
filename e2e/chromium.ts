import {execFileSync} from 'node:child_process';
import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import {chromium} from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

/** KELVO_CHROMIUM, else a Chromium on the PATH, else the one that Playwright downloads. */
export function chromiumPath(): string {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = folders.flatMap((folder: string) => names.map(name => join(folder, name)));
  const found = [process.env.KELVO_CHROMIUM, ...installed, chromium.executablePath()].find(
    path => path && existsSync(path),
  );
  if (found) return found;
  try {
    execFileSync('npx', ['playwright-core', 'install', 'chromium'], {stdio: 'pipe', timeout: 300_000});
    return chromium.executablePath();
  } catch {
    throw new Error('No Chromium: install one (Debian: apt-get install chromium) or name it in KELVO_CHROMIUM.');
  }
}
