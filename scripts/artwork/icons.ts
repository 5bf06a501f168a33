/*
 * Draws what a phone shows of the app outside it, from the product mark: its icon, the picture while it starts and the
 * small mark of its notifications.
 *
 *   npx tsx scripts/artwork/icons.ts
 */
import {copyFileSync} from 'node:fs';
import {readDrawing, toSvg} from './drawing';
import {photograph} from './photograph';

const DRAWING = 'packages/mobile/src/assets/illustrations/svg/SvgKelvoLogoSmall.svg';

// Android cuts its adaptive icon to a shape of the phone's own: the mark keeps to the middle.
const icons = {
  icon: {size: 1024, mark: 0.62, style: 'background: #07073D'},
  adaptiveIcon: {size: 1024, mark: 0.42, style: ''},
  splash: {size: 512, mark: 1, style: ''},
  notificationIcon: {size: 96, mark: 0.92, style: 'filter: brightness(0) invert(1)'},
};

async function main() {
  const drawing = toSvg(readDrawing(DRAWING));
  for (const [name, {size, mark, style}] of Object.entries(icons)) {
    const html = `<style>
      body {margin: 0; height: 100vh; display: grid; place-items: center; ${style}}
      svg {width: ${size * mark}px; height: ${size * mark}px}
    </style>${drawing}`;
    await photograph(`dist/${name}.png`, html, {width: size, height: size, transparent: true});
    copyFileSync(`dist/${name}.png`, `packages/mobile/native/${name}.png`);
  }
}

main();
