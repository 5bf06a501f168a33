/*
 * Turns the drawings with moving parts (`animations/drawings/<name>.svg`) into the Lottie documents that the app plays
 * (`animations/<name>.json`).
 *
 *   npx tsx scripts/artwork/animations.ts            all animations
 *   npx tsx scripts/artwork/animations.ts balloons   some of them
 *
 * A drawing is made like that of a picture (see components.ts) and says on its root `data-frames` and `data-rate` (frames
 * a second). Each group at the top with an id is a layer of that name (an underscore is a space) and may say:
 *   data-from, data-until   the frames between which it is there; else always
 *   data-pivot="x y"        what it turns about and grows from; else the middle of the picture
 *   data-on="id"            the layer that carries it along
 *   data-move="0 0 0; 10 0 -40; 20 0 0"   frame, then the distance from where it is drawn
 *   data-turn="0 0; 10 45"                frame, degrees
 *   data-grow="0 100; 10 120 80"          frame, per cent across and down
 *   data-show="0 0; 10 100"               frame, opacity in per cent
 *   data-solid              a background in the colour of its shape
 * A key eases in and out of its neighbours. "even" after its values makes the way to the next key even, "land" starts it
 * fast and ends it gently, "fall" the other way round.
 */
import {readdirSync, writeFileSync} from 'node:fs';
import {basename, join} from 'node:path';
import type {XastElement} from 'svgo';
import svgpath from 'svgpath';
import {isElement, readDrawing} from './drawing';

const FOLDER = 'packages/mobile/src/assets/animations';

const EASING: Record<string, {o: [number, number]; i: [number, number]}> = {
  gentle: {o: [0.42, 0], i: [0.58, 1]},
  even: {o: [0.333, 0.333], i: [0.667, 0.667]},
  land: {o: [0.1, 0.4], i: [0.5, 1]},
  fall: {o: [0.5, 0], i: [0.9, 0.6]},
};

const round = (value: number) => Math.round(value * 100) / 100;
const still = (k: number | number[]) => ({a: 0, k});

/** A value that keys may change. `toValue` makes what the format holds from the numbers of a key. */
function property(keys: string | undefined, rest: number[], toValue: (numbers: number[]) => number[]) {
  if (!keys) return still(rest.length > 1 ? rest : rest[0]);
  const parts = keys.split(';').map(key => {
    const words = key.trim().split(/\s+/);
    const easing = words.at(-1) ?? '';
    return {numbers: words.filter(word => !(word in EASING)).map(Number), easing: EASING[easing] ?? EASING.gentle};
  });
  return {
    a: 1,
    k: parts.map(({numbers: [t = 0, ...numbers], easing: {o, i}}, at) => {
      const s = toValue(numbers);
      const handle = ([x, y]: [number, number]) => ({x: s.map(() => x), y: s.map(() => y)});
      return at === parts.length - 1 ? {t, s} : {t, s, o: handle(o), i: handle(i)};
    }),
  };
}

const rgb = (hex: string) => {
  const long = hex.length === 4 ? hex.replace(/\w/g, '$&$&') : hex;
  return [1, 3, 5].map(at => Math.round((Number.parseInt(long.slice(at, at + 2), 16) / 255) * 1000) / 1000);
};

/** The contours of a path: corners, each with its handles relative to it, as the format wants them. */
function contours(data: string, transform: string) {
  const found: {v: number[][]; i: number[][]; o: number[][]; c: boolean}[] = [];
  const path = svgpath(data).transform(transform).abs().unshort().unarc();
  path.iterate(([command, ...n], _index, x, y) => {
    const contour = found.at(-1);
    const goTo = (to: number[], leave = [x, y], arrive = to) => {
      if (!contour) return;
      contour.o[contour.o.length - 1] = [round(leave[0] - x), round(leave[1] - y)];
      contour.v.push(to.map(round));
      contour.i.push([round(arrive[0] - to[0]), round(arrive[1] - to[1])]);
      contour.o.push([0, 0]);
    };
    if (command === 'M') found.push({v: [n.map(round)], i: [[0, 0]], o: [[0, 0]], c: false});
    if (command === 'L') goTo(n);
    if (command === 'H') goTo([n[0] ?? x, y]);
    if (command === 'V') goTo([x, n[0] ?? y]);
    if (command === 'C') goTo(n.slice(4), n.slice(0, 2), n.slice(2, 4));
    if (command === 'Q') {
      const towards = (from: number[]) => [0, 1].map(axis => from[axis] + ((n[axis] - from[axis]) * 2) / 3);
      goTo(n.slice(2), towards([x, y]), towards(n.slice(2)));
    }
    if (command === 'Z' && contour) contour.c = true;
  });
  return found;
}

function pathData({name, attributes: a}: XastElement) {
  const [x, y, w, h, rx, ry] = ['x', 'y', 'width', 'height', 'rx', 'ry'].map(key => Number(a[key] ?? 0));
  if (name === 'path') return a.d;
  if (name === 'rect') {
    const r = Math.min(rx || ry, w / 2, h / 2);
    const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
    return `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}z`;
  }
  const [across, down] = name === 'circle' ? [Number(a.r), Number(a.r)] : [rx, ry];
  return `M${Number(a.cx ?? 0) - across} ${a.cy ?? 0}a${across} ${down} 0 1 1 ${2 * across} 0a${across} ${down} 0 1 1 ${-2 * across} 0z`;
}

const unmoved = {ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100)};

/** The shapes of a part, the uppermost first, as the format wants them. */
function shapes(element: XastElement, inherited: Record<string, string> = {}): object[] {
  const {transform = '', opacity = '1', ...own} = element.attributes;
  const a: Record<string, string> = {...inherited, ...own};
  a.transform = `${inherited.transform ?? ''} ${transform}`.trim();
  a.opacity = String(Number(inherited.opacity ?? 1) * Number(opacity));
  if (element.name === 'g') {
    return element.children
      .filter(isElement)
      .flatMap(child => shapes(child, a))
      .reverse();
  }
  const opaque = (share = '1') => still(round(Number(a.opacity) * Number(share) * 100));
  const paints: object[] = [];
  if (a.stroke && a.stroke !== 'none') {
    const [line] = contours('M0 0L1 0', a.transform);
    const scale = Math.hypot(line.v[1][0] - line.v[0][0], line.v[1][1] - line.v[0][1]);
    paints.push({
      ty: 'st',
      c: still([...rgb(a.stroke), 1]),
      o: opaque(a['stroke-opacity']),
      w: still(round(Number(a['stroke-width'] ?? 1) * scale)),
      lc: a['stroke-linecap'] === 'round' ? 2 : 1,
      lj: a['stroke-linejoin'] === 'round' ? 2 : 1,
      ml: 4,
    });
  }
  if (a.fill && a.fill !== 'none') {
    paints.push({
      ty: 'fl',
      c: still([...rgb(a.fill), 1]),
      o: opaque(a['fill-opacity']),
      r: a['fill-rule'] === 'evenodd' ? 2 : 1,
    });
  }
  const outlines = contours(pathData(element), a.transform).map(contour => ({ty: 'sh', ks: still(contour as never)}));
  return [{ty: 'gr', it: [...outlines, ...paints, unmoved]}];
}

function animation(name: string) {
  const svg = readDrawing(join(FOLDER, 'drawings', `${name}.svg`));
  const {viewBox, fill = '#000', 'data-name': title = name, 'data-frames': frames, 'data-rate': rate} = svg.attributes;
  const [w, h] = viewBox.split(' ').slice(2).map(Number);
  const parts = svg.children.filter(isElement).reverse();
  const layers = parts.map((part, at) => {
    const {id = '', ...a} = part.attributes;
    const pivot = a['data-pivot']?.split(' ').map(Number) ?? [w / 2, h / 2];
    const carrier = parts.findIndex(({attributes}) => a['data-on'] && attributes.id === a['data-on']);
    const kind = 'data-solid' in a ? {ty: 1, sw: w, sh: h, sc: a.fill} : {ty: 4, shapes: shapes(part, {fill})};
    return {
      ddd: 0,
      ind: at + 1,
      ...kind,
      nm: id.replace(/_/g, ' '),
      ...(carrier >= 0 && {parent: carrier + 1}),
      sr: 1,
      ks: {
        o: property(a['data-show'], [100], numbers => numbers),
        r: property(a['data-turn'], [0], numbers => numbers),
        p: property(a['data-move'], [...pivot, 0], ([x = 0, y = 0]) => [round(pivot[0] + x), round(pivot[1] + y), 0]),
        a: still([...pivot, 0]),
        s: property(a['data-grow'], [100, 100, 100], ([x = 100, y = x]) => [x, y, 100]),
      },
      ao: 0,
      ip: Number(a['data-from'] ?? 0),
      op: Number(a['data-until'] ?? frames),
      st: 0,
      bm: 0,
    };
  });
  const document = {
    v: '5.9.0',
    fr: Number(rate),
    ip: 0,
    op: Number(frames),
    w,
    h,
    nm: title,
    ddd: 0,
    assets: [],
    layers,
    markers: [],
  };
  writeFileSync(join(FOLDER, `${name}.json`), `${JSON.stringify(document)}\n`);
  return name;
}

const wanted = process.argv.slice(2);
const names = readdirSync(join(FOLDER, 'drawings')).map(file => basename(file, '.svg'));
console.log(
  names
    .filter(name => !wanted.length || wanted.includes(name))
    .map(animation)
    .join(', '),
);
