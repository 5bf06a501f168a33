/*
 * Turns the drawings of the app (`svg/<Name>.svg`) into its picture components (`<Name>.tsx`, beside the `svg` folder).
 *
 *   npx tsx scripts/artwork/components.ts            all pictures
 *   npx tsx scripts/artwork/components.ts SvgLogo    some of them
 *   npx tsx scripts/artwork/sheet.ts [SvgLogo ...]   look at them: dist/artwork.png
 *   npx tsx scripts/artwork/frames.ts logoSpinner    look at an animation: dist/frames.png
 *
 * A drawing is a plain SVG file, named after its component, that may hold:
 *   data-sizing on the root      "width" (when absent), "size" or "style": what sizes the picture's box
 *   data-shown on the root       how wide the screens show it, for the sheet
 *   data-test-id on the root     the picture's test id, exported under the name in data-test-id-name
 *   <use href="pieces/van.svg" x y width transform fill style="--band: #DE2963">   a shared piece; its values
 *                                written var(--band, #FFD7E9) can be changed, colours left out are those of the <use>
 *   <text font-family="Inter" font-weight font-size text-anchor textLength>   lettering, outlined here
 *   <g data-joined="" fill fill-rule="evenodd">   paths and lettering that become one path, to cut holes
 * Ids are unique among all pictures: `<Name>_svg__a`.
 */
import {execFileSync} from 'node:child_process';
import {writeFileSync} from 'node:fs';
import type {XastElement} from 'svgo';
import {isElement, pictures, readDrawing} from './drawing';

const SIZING: Record<string, {box: string; props: string}> = {
  width: {box: 'widthDrivenBox', props: 'IllustrationProps'},
  size: {box: 'sizeDrivenBox', props: 'SizedIllustrationProps'},
  style: {box: 'styleOnlyBox', props: 'StyledIllustrationProps'},
};

const camelCase = (name: string) => name.replace(/[-:](\w)/g, (_, letter: string) => letter.toUpperCase());
const nativeName = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

function toJsx(element: XastElement, used: Set<string>): string {
  const name = element.name === 'svg' ? 'Svg' : nativeName(element.name);
  used.add(name);
  const attributes = Object.entries(element.attributes)
    .map(([key, value]) => ` ${camelCase(key)}="${value.replaceAll(/\)(?=\w)/g, ') ')}"`)
    .join('');
  const children = element.children.filter(isElement).map(child => toJsx(child, used));
  return children.length ? `<${name}${attributes}>${children.join('')}</${name}>` : `<${name}${attributes} />`;
}

function component(name: string, svg: XastElement) {
  const {
    viewBox,
    width,
    height,
    fill = 'none',
    'data-sizing': sizing = 'width',
    'data-test-id': testId,
    'data-test-id-name': testIdName,
  } = svg.attributes;
  const {box, props} = SIZING[sizing] ?? SIZING.width;
  const [boxWidth, boxHeight] = viewBox?.split(' ').slice(2) ?? [width, height];
  const root: Record<string, string> = viewBox
    ? {width: '100%', height: '100%', viewBox, fill}
    : {width: boxWidth, height: boxHeight, fill};
  const used = new Set<string>();
  const drawing = toJsx({...svg, attributes: root}, used);
  const drawingName = `${name.replace(/^Svg/, '')}Svg`;
  return `// Made from svg/${name}.svg by scripts/artwork: change the drawing there.
import {${[...used].join(', ')}} from 'react-native-svg';
import {${box}, Image, type ${props}} from 'COMPONENTS/Image';

${testId ? `export const ${testIdName} = '${testId}';` : ''}

function ${drawingName}() {
  return (${drawing});
}

export default function ${name}(props: ${props}) {
  return <Image Source={${drawingName}} containerStyle={${box}(${boxWidth}, ${boxHeight}, props)} ${testId ? `testID={${testIdName}}` : ''}/>;
}
`;
}

const written = pictures(process.argv.slice(2)).map(({name, source, target, components}) => {
  writeFileSync(target, component(name, readDrawing(source)).replace('COMPONENTS', components));
  return target;
});
execFileSync('npx', ['biome', 'check', '--write', '--log-level=error', ...written], {stdio: 'inherit'});
console.log(`${written.length} pictures`);
