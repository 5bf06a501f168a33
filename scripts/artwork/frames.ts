/*
 * Shows frames of an animation side by side:
 *
 *   npx tsx scripts/artwork/frames.ts logoSpinner [0,11,65]     writes dist/frames.png; twelve frames unless told
 */
import {existsSync} from 'node:fs';
import {join} from 'node:path';
import type {LottieDocument} from '../../packages/mobile/src/platform/lottieDocument';
import {photograph} from './photograph';

const [name = '', chosen] = process.argv.slice(2);

async function main() {
  const file = join(process.cwd(), 'packages/mobile/src/assets/animations', name);
  const module = await import(existsSync(`${file}.json`) ? `${file}.json` : `${file}.ts`);
  const document: LottieDocument = module[name] ?? module.default;
  const frames = chosen
    ? chosen.split(',').map(Number)
    : Array.from({length: 12}, (_, step) => Math.round(document.ip + (step * (document.op - document.ip - 1)) / 11));
  const cells = frames.map(frame => `<figure data-frame="${frame}"><figcaption>${frame}</figcaption></figure>`);
  const style = `body {display: flex; flex-wrap: wrap; align-items: start; gap: 8px; font: 11px sans-serif}
    figure {width: 250px; aspect-ratio: ${document.w} / ${document.h}; margin: 0; position: relative; outline: 1px solid #ddd}
    figcaption {position: absolute}`;
  await photograph('dist/frames.png', `<style>${style}</style>${cells.join('')}`, {
    prepare: async page => {
      await page.addScriptTag({path: 'node_modules/lottie-web/build/player/lottie_light.js'});
      const text = JSON.stringify({assets: [], ...document});
      await page.evaluate(`for (const container of document.querySelectorAll('figure')) {
        const animation = lottie.loadAnimation({container, autoplay: false, animationData: ${text}});
        animation.addEventListener('DOMLoaded', () => animation.goToAndStop(Number(container.dataset.frame), true));
      }`);
      await page.waitForTimeout(500);
    },
  });
  console.log(`dist/frames.png: ${frames.length} frames of ${name}`);
}

main();
