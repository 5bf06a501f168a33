/*
 * Draws the app's pictures side by side as the screens show them, on white and on the app's pale teal:
 *
 *   npx tsx scripts/artwork/sheet.ts [--scale=2] [SvgLogo ...]     writes dist/artwork.png
 */
import {pictures, readDrawing, toSvg} from './drawing';
import {photograph} from './photograph';

const scale = Number(process.argv.find(word => word.startsWith('--scale='))?.slice(8) ?? 1);
const names = process.argv.slice(2).filter(word => !word.startsWith('--'));

const cells = pictures(names).map(({name, source}) => {
  const svg = readDrawing(source);
  const {viewBox, width, 'data-shown': shown} = svg.attributes;
  const natural = Number(viewBox?.split(' ')[2] ?? width);
  const drawing = toSvg(svg);
  const box = `width:${Number(shown ?? natural) * scale}px`;
  return `<figure><div style="${box}">${drawing}</div><div class="tinted" style="${box}">${drawing.replace(/_svg__/g, '_tinted_')}</div>
    <figcaption>${name}</figcaption></figure>`;
});

photograph(
  'dist/artwork.png',
  `<style>
    body {display: flex; flex-wrap: wrap; gap: 16px; align-items: end; align-content: start; font: 11px sans-serif; margin: 16px}
    figure {margin: 0; display: grid; grid-template-columns: auto auto; gap: 4px}
    figcaption {grid-column: 1 / 3; text-align: center}
    .tinted {background: #DEF4F7}
    svg {display: block; width: 100%; height: auto}
  </style>${cells.join('')}`,
).then(() => console.log(`dist/artwork.png: ${cells.length} pictures`));
