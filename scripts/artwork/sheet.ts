/*
 * Draws the app's pictures side by side as the screens show them, on white and on the app's pale teal:
 *
 *   npx tsx scripts/artwork/sheet.ts [--scale=2] [SvgLogo ...]     writes dist/artwork.png
 */
import {mkdirSync} from 'node:fs';
import {chromium} from 'playwright-core';
import type {XastElement} from 'svgo';
import {isElement, pictures, readDrawing} from './drawing';

const scale = Number(process.argv.find(word => word.startsWith('--scale='))?.slice(8) ?? 1);
const names = process.argv.slice(2).filter(word => !word.startsWith('--'));

function toSvg({name, attributes, children}: XastElement): string {
  const written = Object.entries(attributes).map(([key, value]) => ` ${key}="${value}"`);
  return `<${name}${written.join('')}>${children.filter(isElement).map(toSvg).join('')}</${name}>`;
}

const cells = pictures(names).map(({name, source}) => {
  const svg = readDrawing(source);
  const {viewBox, width, 'data-shown': shown} = svg.attributes;
  const natural = Number(viewBox?.split(' ')[2] ?? width);
  const drawing = toSvg(svg);
  const box = `width:${Number(shown ?? natural) * scale}px`;
  return `<figure><div style="${box}">${drawing}</div><div class="tinted" style="${box}">${drawing.replace(/_svg__/g, '_tinted_')}</div>
    <figcaption>${name}</figcaption></figure>`;
});

async function photograph() {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium'});
  const page = await browser.newPage({viewport: {width: 1600, height: 100}});
  await page.setContent(`<style>
    body {display: flex; flex-wrap: wrap; gap: 16px; align-items: end; align-content: start; font: 11px sans-serif; margin: 16px}
    figure {margin: 0; display: grid; grid-template-columns: auto auto; gap: 4px}
    figcaption {grid-column: 1 / 3; text-align: center}
    .tinted {background: #DEF4F7}
    svg {display: block; width: 100%; height: auto}
  </style>${cells.join('')}`);
  mkdirSync('dist', {recursive: true});
  await page.screenshot({path: 'dist/artwork.png', fullPage: true});
  await browser.close();
  console.log(`dist/artwork.png: ${cells.length} pictures`);
}

photograph();
