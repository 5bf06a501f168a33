import type {LottieDocument} from '../../platform/lottieDocument';

const still = (k: number | number[]) => ({a: 0, k});
const centre = {a: still([0, 0]), p: still([12, 12]), s: still([100, 100]), o: still(100)};

/** A ring of which a part is painted. `trim` is the painted part in hundredths. */
const ring = (trim: number, transform: object, name: string, index: number) => ({
  ddd: 0,
  ind: index,
  ty: 4,
  nm: name,
  sr: 1,
  ks: {...centre, ...transform},
  ao: 0,
  ip: 0,
  op: 60,
  st: 0,
  bm: 0,
  shapes: [
    {
      ty: 'gr',
      nm: 'ring',
      it: [
        {ty: 'el', d: 1, s: still([18, 18]), p: still([0, 0])},
        {ty: 'st', c: still([1, 1, 1, 1]), o: still(100), w: still(3), lc: 2, lj: 2},
        {ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100)},
      ],
    },
    {ty: 'tm', s: still(0), e: still(trim), o: still(0), m: 1},
  ],
});

const oneTurn = {
  a: 1,
  k: [
    {t: 0, s: [0], o: {x: [0.4], y: [0.3]}, i: {x: [0.6], y: [0.7]}},
    {t: 60, s: [360]},
  ],
};

/** A quarter of a ring that turns once a second over the faint whole ring. */
export const spinner: LottieDocument = {
  v: '5.6.6',
  fr: 60,
  ip: 0,
  op: 60,
  w: 24,
  h: 24,
  ddd: 0,
  assets: [],
  layers: [ring(28, {r: oneTurn}, 'icon', 1), ring(100, {r: still(0), o: still(25)}, 'icon 2', 2)],
};
