/*
 * Turns the two drawings of the notification animation into the small PNG files that its document holds:
 *
 *   npx tsx scripts/artwork/notification.ts
 */
import {execFileSync} from 'node:child_process';
import {writeFileSync} from 'node:fs';
import {readDrawing, toSvg} from './drawing';
import {photograph} from './photograph';

const FOLDER = 'packages/mobile/src/assets/animations/notification';

async function draw(name: string, width: number, height: number) {
  const html = `<body style="margin: 0">${toSvg(readDrawing(`${FOLDER}/${name}.svg`))}`;
  const bytes = await photograph(`dist/${name}.png`, html, {width, height, transparent: true});
  return `export const ${name} = 'data:image/png;base64,${bytes.toString('base64')}';\n`;
}

async function main() {
  const file = `${FOLDER}/images.ts`;
  const images = [await draw('card', 359, 128), await draw('lockScreen', 375, 812)];
  writeFileSync(file, `// Made by scripts/artwork/notification.ts from the drawings beside it.\n${images.join('')}`);
  execFileSync('npx', ['biome', 'check', '--write', '--log-level=error', file], {stdio: 'inherit'});
  console.log(file);
}

main();
