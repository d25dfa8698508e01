/**
 * The menu's button: three lines that become a cross and three lines again, as a Lottie animation.
 * The button plays these frames; between them nothing moves.
 */
const frames = { open: [15, 60], close: [100, 155], end: 160 } as const;

const ease = { i: { x: [0.2], y: [1] }, o: { x: [0.5], y: [0] } };

/** A value that changes while the menu opens, and back while it closes. */
const moves = (closed: number[], open: number[]) => ({
  a: 1,
  k: [
    { t: frames.open[0], s: closed, ...ease },
    { t: frames.open[1], s: open, h: 1 },
    { t: frames.close[0], s: open, ...ease },
    { t: frames.close[1], s: closed },
  ],
});

const still = <Value>(value: Value) => ({ a: 0, k: value });

/** One line, 22 units long, that goes to the middle and turns there. */
const bar = (index: number, name: string, y: number, turn: number, length: number, colour: number[]) => ({
  ty: 4,
  nm: name,
  ind: index,
  ip: 0,
  op: frames.end,
  st: 0,
  sr: 1,
  bm: 0,
  ks: {
    o: still(100),
    r: moves([0], [turn]),
    p: moves([25, y, 0], [25, 25, 0]),
    a: still([0, 0, 0]),
    s: moves([100, 100, 100], [length, 100, 100]),
  },
  shapes: [
    {
      ty: "gr",
      nm: "line",
      it: [
        {
          ty: "sh",
          nm: "path",
          ks: still({
            i: [
              [0, 0],
              [0, 0],
            ],
            o: [
              [0, 0],
              [0, 0],
            ],
            v: [
              [-11, 0],
              [11, 0],
            ],
            c: false,
          }),
        },
        { ty: "st", nm: "stroke", c: still([...colour, 1]), o: still(100), w: still(2.4), lc: 2, lj: 2 },
        { ty: "tr", p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});

const menu = (colour: number[]) => ({
  v: "5.7.4",
  nm: "menu",
  fr: 60,
  ip: 0,
  op: frames.end,
  w: 50,
  h: 50,
  ddd: 0,
  assets: [],
  layers: [
    bar(1, "upper", 17, 45, 100, colour),
    bar(2, "middle", 25, 0, 0, colour),
    bar(3, "lower", 33, -45, 100, colour),
  ],
});

/** In the colours of the back arrow at the bar's other end. */
export const animations = {
  "menu-day": menu([0, 0, 0]),
  "menu-night": menu([0x45 / 255, 0xdd / 255, 0xf3 / 255]),
};
