/*
 * Finds the app's drawings and reads each into a self-contained SVG tree. While SVGO processes a
 * file, a walk over the tree swaps references for the pieces they name and lettering for outlines,
 * and merges groups marked as joined. Pieces are read the same way, so they may contain pieces of
 * their own. The paths are tidied after that, and the finished tree is handed back instead of
 * text.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {basename, dirname, join, relative} from 'node:path';
import {type Font, parse} from 'opentype.js';
import {optimize, type XastChild, type XastElement, type XastRoot} from 'svgo';

export const isElement = (node: XastChild): node is XastElement => node.type === 'element';

/**
 * Relative to the working directory, so the scripts have to be started from the folder that
 * contains `packages`.
 */
const APP = 'packages/mobile/src';

/** The pictures of these names, or all: every `svg/<Name>.svg` of the app, with the component that it becomes. */
export function pictures(names: string[] = []) {
  return readdirSync(APP, {recursive: true, encoding: 'utf8'})
    .filter(file => /(^|\/)svg\/\w+\.svg$/.test(file))
    .sort()
    .map(file => {
      const name = basename(file, '.svg');
      // Twice up, past the `svg` folder: 'home/svg/SvgLogo.svg' gives 'home', the target
      // 'home/SvgLogo.tsx' within the app and '../components' as the import path.
      const folder = dirname(dirname(file));
      return {
        name,
        source: join(APP, file),
        target: join(APP, folder, `${name}.tsx`),
        components: relative(folder, 'components'),
      };
    })
    .filter(({name}) => !names.length || names.includes(name));
}

/** Reads a picture with its pieces in their places, its lettering as outlines and its paths tidied. */
export function readDrawing(file: string): XastElement {
  // Assembling comes before the preset so that the tidying also reaches inserted pieces and
  // outlined letters.
  return parseSvg(readFileSync(file, 'utf8'), file, [
    {name: 'assemble', fn: (tree: XastRoot) => void assemble(tree, dirname(file))},
    {
      name: 'preset-default',
      params: {
        floatPrecision: 2,
        overrides: {
          cleanupIds: false,
          cleanupNumericValues: {floatPrecision: 3},
          convertColors: false,
          removeHiddenElems: false,
          removeUnknownsAndDefaults: false,
        },
      },
    },
  ]);
}

/**
 * Writes elements and their attributes; text nodes and comments are dropped, which is enough once
 * lettering has become paths.
 */
export function toSvg({name, attributes, children}: XastElement): string {
  const written = Object.entries(attributes).map(([key, value]) => ` ${key}="${value}"`);
  return `<${name}${written.join('')}>${children.filter(isElement).map(toSvg).join('')}</${name}>`;
}

function parseSvg(text: string, file: string, plugins: NonNullable<Parameters<typeof optimize>[1]>['plugins'] = []) {
  const trees: XastRoot[] = [];
  // SVGO returns text, so a last plugin catches the tree itself after the others have changed it.
  optimize(text, {path: file, plugins: [...plugins, {name: 'keep', fn: (tree: XastRoot) => void trees.push(tree)}]});
  const svg = trees[0]?.children.find(isElement);
  if (!svg) throw new Error(`${file} holds no drawing`);
  return svg;
}

/**
 * Replaces the children of `parent` in place, going down the whole tree. A replacement is walked
 * in turn, and a group is joined only after its children are done, because joining needs the path
 * data that lettering gets from `outline`.
 */
function assemble(parent: XastElement | XastRoot, folder: string) {
  parent.children = parent.children.map(child => {
    if (!isElement(child)) return child;
    const element = child.name === 'use' ? placePiece(child, folder) : child.name === 'text' ? outline(child) : child;
    assemble(element, folder);
    return 'data-joined' in element.attributes ? joinPaths(element) : element;
  }) as XastElement[];
}

function placePiece(use: XastElement, folder: string): XastElement {
  // What isn't taken out here goes onto the group, where the shapes of the piece inherit it, such
  // as a fill.
  const {href, x = '0', y = '0', width, transform = '', style = '', ...attributes} = use.attributes;
  const file = join(folder, href ?? '');
  const colours = new Map(
    [...style.matchAll(/--([\w-]+):\s*([^;]+)/g)].map(([, name, value]) => [name, value?.trim()]),
  );
  // Works on the text, before it is parsed. A variable with a fallback takes the colour given in
  // `style`, else the fallback. In the second step an attribute that is just a variable without
  // one is removed if no colour was given, so that it inherits from the group.
  const text = readFileSync(file, 'utf8')
    .replace(/var\(--([\w-]+), ?([^)]+)\)/g, (_, name: string, usual: string) => colours.get(name) ?? usual)
    .replace(/ [\w-]+="var\(--([\w-]+)\)"/g, (attribute, name: string) => {
      const colour = colours.get(name);
      return colour ? attribute.replace(`var(--${name})`, colour) : '';
    });
  const piece = parseSvg(text, file);
  // Done here with the folder of the piece, since its own references are relative to its file. The
  // later walk by the caller finds none left.
  assemble(piece, dirname(file));
  const [left = 0, top = 0, pieceWidth = 1] = (piece.attributes.viewBox ?? '').split(' ').map(Number);
  const scale = width ? Number(width) / pieceWidth : 1;
  // Transforms apply from right to left. With a viewBox of '10 0 50 40', width 100 and x 5, the
  // scale is 2: the left edge goes from 10 to 0 and lands at 5, the right edge from 60 to 50, then
  // 100, then 105. Height follows the same scale.
  const place = `${transform} translate(${x} ${y}) scale(${scale}) translate(${-left} ${-top})`.trim();
  return {type: 'element', name: 'g', attributes: {...attributes, transform: place}, children: piece.children};
}

/**
 * Parsed fonts by file path, so each file is read and parsed once per run.
 */
const fonts = new Map<string, Font>();

function fontOf(family: string, weight: string, style: string) {
  const folder = join(process.cwd(), 'node_modules/@expo-google-fonts', family.toLowerCase().replace(' ', '-'));
  const names: Record<string, string> = {
    400: 'Regular',
    500: 'Medium',
    600: 'SemiBold',
    700: 'Bold',
    800: 'ExtraBold',
    900: 'Black',
  };
  const face = `${weight}${names[weight]}${style === 'italic' ? '_Italic' : ''}`;
  const file = join(folder, face, `${family.replace(' ', '')}_${face}.ttf`);
  // A Node buffer may be a view into a larger shared one; copying it gives `.buffer` exactly the
  // bytes of the file.
  const font = fonts.get(file) ?? parse(new Uint8Array(readFileSync(file)).buffer);
  fonts.set(file, font);
  return font;
}

function outline(text: XastElement): XastElement {
  const {
    x = '0',
    y = '0',
    'font-family': family = 'Inter',
    'font-weight': weight = '400',
    'font-style': style = 'normal',
    'font-size': size = '16',
    'letter-spacing': spacing = '0',
    'text-anchor': anchor,
    textLength,
    transform = '',
    ...attributes
  } = text.attributes;
  const letters = text.children.map(child => (child.type === 'text' ? child.value : '')).join('');
  const font = fontOf(family, weight, style);
  // opentype.js takes letter spacing as a share of the font size: 1.6 at size 16 becomes 0.1.
  const options = {letterSpacing: Number(spacing) / Number(size)};
  const path = font.getPath(letters, 0, 0, Number(size), options);
  const box = path.getBoundingBox();
  // A given length is that of the ink, so that lettering fills exactly the place meant for it.
  const stretch = textLength ? Number(textLength) / (box.x2 - box.x1) : 1;
  // With a given length the blank before the first letter is taken off too, so the ink starts
  // exactly at x.
  const start = textLength ? box.x1 : 0;
  const length = textLength ? box.x2 - box.x1 : font.getAdvanceWidth(letters, Number(size), options);
  // Measured before stretching, because this shift is applied inside the scale. Ink from 2 to 42
  // with textLength 80, centred on x 100, has a stretch of 2 and moves back by 2 + 20; it then
  // spans -20 to 20, scaled -40 to 40, and ends up from 60 to 140.
  const back = anchor === 'middle' ? length / 2 : anchor === 'end' ? length : 0;
  const place = `${transform} translate(${x} ${y}) scale(${stretch} 1) translate(${-start - back} 0)`.trim();
  return {
    type: 'element',
    name: 'path',
    attributes: {...attributes, transform: place, d: path.toPathData(3)},
    children: [],
  };
}

/** `<g data-joined="">`: one path of several, so that its fill rule can cut one out of another. */
function joinPaths(group: XastElement): XastElement {
  const {'data-joined': _, ...attributes} = group.attributes;
  const data = group.children.filter(isElement).map(child => {
    const {d, transform} = child.attributes;
    if (!transform) return d;
    // One path can carry only one transform, so each child's own is worked into its coordinates by
    // sending it through SVGO alone.
    const alone = `<svg xmlns="http://www.w3.org/2000/svg"><path fill="#000" transform="${transform}" d="${d}"/></svg>`;
    const moved = parseSvg(alone, 'joined path', [{name: 'convertPathData', params: {floatPrecision: 3}}]);
    // A relative start would count from the end of the path before it once the data is joined; at
    // the start of a path of its own, both letters mean the same point.
    return moved.children.filter(isElement)[0]?.attributes.d.replace(/^m/, 'M');
  });
  // Only the outlines of the children survive; fill, fill rule and the rest come from the group.
  return {type: 'element', name: 'path', attributes: {...attributes, d: data.join('')}, children: []};
}
