import type {LottieDocument} from '../../platform/lottieDocument';
import {card, lockScreen} from './notification/images';

const still = (k: number | number[], ix: number) => ({a: 0, k, ix});
const place = (k: number[], ix: number) => ({a: 0, k, ix, l: 2});

/** Both images lie with their middle on the middle of the scene. */
const imageLayer = (ind: number, nm: string, refId: string, middle: number[], scale: object, style = {}) => ({
  ddd: 0,
  ind,
  ty: 2,
  nm,
  cl: 'png',
  refId,
  sr: 1,
  ks: {o: still(100, 11), r: still(0, 10), p: place([720, 636.5, 0], 2), a: place(middle, 1), s: scale},
  ao: 0,
  ...style,
  ip: 0,
  op: 204,
  st: 0,
  bm: 0,
});

/** The card's size at a frame, in hundredths, and the two points of the easing to the next. */
const size = (t: number, scale: number, out: number[], into: number[], zOut = 0.333) => ({
  t,
  s: [scale, scale, 100],
  o: {x: [out[0], out[0], zOut], y: [out[1], out[1], 0]},
  i: {x: [into[0], into[0], 0.667], y: [into[1], into[1], 1]},
});

const swell = {
  a: 1,
  k: [
    size(7, 100, [0.53, 0.009], [0.561, 0.998]),
    size(17, 131, [0.588, 0.009], [0.208, 1.007]),
    size(22.191, 123.051, [0.167, 0], [0.208, 0.768], 0.167),
    size(44, 123.051, [0.792, -0.007], [0.412, 0.991]),
    size(49.191, 131, [0.439, 0.002], [0.47, 0.991]),
    {t: 59.19140625, s: [100, 100, 100]},
  ],
  ix: 6,
  l: 2,
};

const dropShadow = {
  ty: 1,
  nm: 'Drop Shadow',
  c: still([0, 0, 0, 1], 2),
  o: still(33, 3),
  a: still(120, 5),
  s: still(20, 8),
  d: still(0, 6),
  ch: still(0, 7),
  bm: still(5, 1),
  no: still(0, 9),
  lc: still(1, 10),
};

/** A notification swells twice on a phone's lock screen. */
export const notificationAlert: LottieDocument = {
  v: '5.9.0',
  fr: 25,
  ip: 0,
  op: 75,
  w: 484,
  h: 946,
  nm: 'modal 2.1 final',
  ddd: 0,
  assets: [
    {id: 'image_0', w: 359, h: 128, u: '', p: card, e: 1},
    {id: 'image_1', w: 375, h: 812, u: '', p: lockScreen, e: 1},
    {
      id: 'comp_0',
      nm: 'modal 2.1',
      fr: 25,
      layers: [
        imageLayer(1, 'Notification.png', 'image_0', [179.5, 64, 0], swell),
        imageLayer(2, 'Lockscreen - Keyword 3.png', 'image_1', [187.5, 406, 0], place([100, 100, 100], 6), {
          sy: [dropShadow],
        }),
      ],
    },
  ],
  layers: [
    {
      ddd: 0,
      ind: 1,
      ty: 0,
      nm: 'modal 2.1',
      cl: '1',
      refId: 'comp_0',
      sr: 1,
      ks: {
        o: still(100, 11),
        r: still(0, 10),
        p: place([242, 473, 0], 2),
        a: place([720, 636.5, 0], 1),
        s: place([100, 100, 100], 6),
      },
      ao: 0,
      w: 1440,
      h: 1273,
      ip: 0,
      op: 75,
      st: 0,
      bm: 0,
    },
  ],
  markers: [],
};
