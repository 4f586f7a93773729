import type { LottieDocument } from '@/platform/drawing/AnimationPlayer';

const still = (k: number | number[]) => ({ a: 0, k });
const ring = (opacity: number, position: number[], anchor: number[], rotation: object, trim: object[]) => ({
  ty: 4,
  ip: 0,
  op: 300,
  st: 0,
  sr: 1,
  bm: 0,
  ao: 0,
  ddd: 0,
  ks: { o: still(opacity), r: rotation, p: still(position), a: still(anchor), s: still([100, 100, 100]) },
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', d: 1, s: still([368.6, 368.6]), p: still([0, 0]) },
        { ty: 'st', c: still([0.071, 0.094, 0.11, 1]), o: still(100), w: still(49), lc: 2, lj: 1, ml: 4 },
        {
          ty: 'tr',
          p: still([-22.7, 19.3]),
          a: still([0, 0]),
          s: still([100, 100]),
          r: still(0),
          o: still(100),
        },
      ],
    },
    ...trim,
  ],
});
const eased = (
  frames: [number, number],
  values: [number, number],
  out: [number, number],
  into: [number, number],
) => ({
  a: 1,
  k: [
    { t: frames[0], s: [values[0]], o: { x: [out[0]], y: [out[1]] }, i: { x: [into[0]], y: [into[1]] } },
    { t: frames[1], s: [values[1]] },
  ],
});

/** A dark arc that runs round a faint ring: its head runs ahead to half the ring, then its tail catches up. */
export const loadingRing: LottieDocument = {
  v: '5.5.0',
  fr: 30,
  ip: 0,
  op: 61,
  w: 600,
  h: 600,
  layers: [
    ring(80, [300.06, 300, 0], [-22.64, 19.3, 0], eased([0, 60], [0, 183], [0.47, 0.33], [0.53, 0.67]), [
      {
        ty: 'tm',
        m: 1,
        o: still(0),
        s: eased([30, 60], [0, 49], [0.58, 0], [0.44, 1]),
        e: eased([0, 30], [1, 50], [0.56, 0], [0.5, 1]),
      },
    ]),
    ring(10, [322.7, 280.7, 0], [0, 0, 0], still(0), []),
  ].map((layer, i) => ({ ...layer, ind: i + 1 })),
  assets: [],
};
