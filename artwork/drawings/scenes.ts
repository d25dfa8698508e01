/*
 * Draws the city as a skyline and as an outline, and scenes for single pages: an update, thanks
 * and protection. The outline is built from path strings with the ground at zero and heights going
 * up as negative values. The scenes share one function, which clips sky, city and river to a soft
 * round shape and lays the thing over it unclipped, so it may reach past the shape.
 */
import { emblem } from "./brand";
import { city, type Light } from "./city";
import { at, box, circle, colours, gradient, line, path, sign, svg } from "./kit";

/** Morvik from bank to bank, for the lower edge of a page of any colour. */
export const skyline = (light: Light) => svg(1024, 768, at(0, 600, 1, city(light)));

/**
 * Walls with a gable that rises by 0.55 of the width: house(40, 92, 110) has its ridge at 86,
 * about 161 above the ground. Neighbours touch, as the next one starts at 40 + 92 = 132.
 */
const house = (x: number, width: number, height: number) =>
  `M${x} 0v${-height}l${width / 2} ${-width * 0.55} ${width / 2} ${width * 0.55}V0z`;
/**
 * A trunk of half the size, then a crown drawn as one large arc. The arc ends 0.1 beside its
 * start, because SVG leaves out an arc whose two ends are the same; z closes the gap.
 */
const tree = (x: number, size: number) =>
  `M${x} 0v${-size * 0.5}M${x} ${-size * 0.5}a${size * 0.32} ${size * 0.42} 0 1 0-.1 0z`;
/**
 * Two strokes 26 apart for each height. The x is chosen to centre them under the gable: 73 and 99
 * lie evenly around 86, the middle of the first house.
 */
const windows = (x: number, ...heights: number[]) =>
  heights.map((y) => `M${x} ${-y}v-14M${x + 26} ${-y}v-14`).join("");

/**
 * Each part starts with an absolute M, so they can be joined into one path. That path is used
 * twice, as a faint fill and as a line, so both keep the same shape. The tower is written out
 * around an axis at 450, where the hands of the clock and the door are drawn separately.
 */
const shapes = [
  house(40, 92, 110),
  house(132, 78, 160),
  house(210, 104, 96),
  "M410 0l10-200h60l10 200zM404-200h92v-18h-92zM418-218v-44h64v44M410-262l40-78 40 78zM450-340v-40l34 12-34 12",
  house(506, 88, 126),
  house(594, 96, 88),
  tree(350, 96),
  tree(740, 120),
  tree(806, 156),
  tree(876, 116),
  tree(946, 144),
].join("");

/** The city in lines, as the icons are drawn, for pages that give it one colour. */
export const outline = svg(
  1024,
  604,
  at(
    0,
    440,
    1,
    path(shapes, colours.white, `opacity=".16"`),
    line(shapes, colours.white, 6),
    line(
      windows(73, 30, 70) +
        windows(158, 30, 76, 122) +
        windows(249, 26, 62) +
        windows(537, 30, 78) +
        windows(629, 30),
      colours.white,
      6,
    ),
    line("M0 0h1024M450-180v30l16 10M450 0v-44", colours.white, 6),
    line(
      "M60 44c40-22 80-22 120 0s80 22 120 0 80-22 120 0 80 22 120 0 80-22 120 0 80 22 120 0 80-22 120 0",
      colours.white,
      6,
    ),
    line(
      "M200 92c40-22 80-22 120 0s80 22 120 0 80-22 120 0 80 22 120 0 80-22 120 0",
      colours.white,
      6,
      `opacity=".6"`,
    ),
  ),
);

/** One thing before the city, on a clear ground. */
const scene = (light: Light, sky: string[], ...thing: string[]) =>
  svg(
    1024,
    742,
    `<defs>${gradient("sky", sky)}${gradient("front", ["#2b7a99", "#283c5d", "#5a2f57"], "across")}<clipPath id="edge"><path d="M60 380C60 150 250 60 500 50s470 100 470 330-160 322-450 322S60 610 60 380z"/></clipPath></defs>`,
    `<g clip-path="url(#edge)">${box(0, 0, 1024, 742, "url(#sky)")}${at(0, 560, 1, city(light))}${box(0, 730, 1024, 20, light.river[1] ?? "")}</g>`,
    ...thing,
  );

/**
 * Adds the opacity by replacing the end of the tag, so it relies on box() returning an element
 * that closes with "/>". It must come before the sheet it belongs to; the callers place it 10 to
 * the right and 18 below.
 */
const shadow = (x: number, y: number, width: number, height: number, round: number) =>
  box(x, y, width, height, colours.night, round).replace("/>", ` opacity=".18"/>`);

/** For the offer of a new version. */
export const update = (light: Light, sky: string[]) =>
  scene(
    light,
    sky,
    shadow(372, 58, 300, 620, 56),
    box(362, 40, 300, 620, colours.ink, 56),
    box(378, 56, 268, 588, "#f4f8fa", 42),
    box(412, 130, 200, 200, "url(#front)", 48),
    at(440, 156, 1.45, emblem(colours.white, "#94effd", "#94effd", colours.amber)),
    box(422, 374, 180, 18, "#cfd9e4", 9),
    box(422, 374, 120, 18, colours.leaf, 9),
    circle(512, 520, 74, colours.leaf),
    line("M512 480v76M478 526l34 34 34-34", colours.white, 16),
  );

/** For the page after a form was sent. */
export const thanks = (light: Light, sky: string[]) =>
  scene(
    light,
    sky,
    shadow(290, 250, 460, 310, 40),
    box(280, 232, 460, 310, "#ffffff", 40),
    path("M280 280l214 146c11 7 21 7 32 0l214-146v-8a40 40 0 0 0-40-40H320a40 40 0 0 0-40 40z", "#e3f1f5"),
    line("M290 262l206 150c9 6 19 6 28 0l206-150", colours.river, 12),
    circle(726, 530, 84, colours.leaf, `stroke="#fff" stroke-width="12"`),
    line("M690 532l27 27 48-56", colours.white, 18),
  );

/** For the lock. */
export const protection = (light: Light, sky: string[]) =>
  scene(
    light,
    sky,
    path(
      "M522 118c-70 60-150 78-220 82v150c0 150 100 232 220 280 120-48 220-130 220-280V200c-70-4-150-22-220-82z",
      colours.night,
      `opacity=".16"`,
    ),
    path(
      "M512 100c-70 60-150 78-220 82v150c0 150 100 232 220 280 120-48 220-130 220-280V182c-70-4-150-22-220-82z",
      "url(#front)",
      `stroke="#fff" stroke-width="14" stroke-linejoin="round"`,
    ),
    sign("lock-key", 392, 226, 240, colours.white, "fill"),
  );
