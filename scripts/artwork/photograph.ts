import {mkdirSync} from 'node:fs';
import {dirname} from 'node:path';
import {chromium, type Page} from 'playwright-core';
import {chromiumPath} from '../../e2e/chromium';

type Shot = {width?: number; height?: number; transparent?: boolean; prepare?: (page: Page) => Promise<void>};

/** Opens a page of its own and takes its picture: a file below `dist`, and the bytes. */
export async function photograph(path: string, html: string, {width = 1600, height = 100, ...shot}: Shot = {}) {
  const browser = await chromium.launch({executablePath: chromiumPath()});
  const page = await browser.newPage({viewport: {width, height}});
  await page.setContent(html);
  await shot.prepare?.(page);
  mkdirSync(dirname(path), {recursive: true});
  const bytes = await page.screenshot({path, fullPage: true, omitBackground: shot.transparent});
  await browser.close();
  return bytes;
}
