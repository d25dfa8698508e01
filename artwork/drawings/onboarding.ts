/*
 * Draws the onboarding slides and the resident card as SVG strings, all built once when the module
 * loads. Small helpers such as sheet, words and sign make up larger things (a phone, a calendar, a
 * report), and slide() sets one of these before the same city scene. Later shapes cover earlier
 * ones, so the order of strings in each list is the order of depth. Coordinates are those of the
 * 1024 by 1233 canvas, unless at() moves and scales a group.
 */
import { emblem } from "./brand";
import { city, day, dusk, type Light } from "./city";
import { at, box, circle, colours, gradient, line, path, sign, svg } from "./kit";
import { people, person } from "./people";
import { cloud, moon, sun } from "./weather";

/** The eleven slides show one day in Morvik: each has its own light, and its subject stands before the city. */
type Slide = { sky: string[]; light: Light; above?: string; before?: string; thing?: string };

/**
 * The evening sky goes with the dusk light and the other three with day. Night is no slide's own
 * sky: it fills the "dark" gradient of the slide that is split into two halves.
 */
const skies = {
  dawn: ["#f7c9b0", "#fde6c8", "#fff3e0"],
  morning: ["#9bd8e8", "#d6eff4", "#fff3e0"],
  noon: ["#6cc0dc", "#b5e2ee", "#e9f7f5"],
  evening: ["#5b6ca8", "#d98a9c", "#ffcf96"],
  night: ["#0c203e", "#2f3a6b", "#7a4f80"],
};

/**
 * These ids are what the fills and clips refer to: "sky" and "edge" in slide(), "sun" in the first
 * slide, "card" in card(). The edge path ends in a wave, between 1130 at the right side and 1196
 * at the left, so the picture has no straight lower border.
 */
const defs = (sky: string[]) =>
  `<defs>${gradient("sky", sky)}${gradient("sun", ["#ffd574", "#ff9f45"])}${gradient("moon", ["#fff3d6", "#f0cf95"], "across")}${gradient("cloud", ["#ffffff", "#dcecf4"])}${gradient("card", ["#2b7a99", "#283c5d", "#6a3560"], "across")}<clipPath id="edge"><path d="M0 0h1024v1130c-150 84-330 96-512 60S150 1130 0 1196z"/></clipPath></defs>`;

/**
 * From back to front: sky, above, city, a strip of river, before. These lie inside the wavy clip,
 * which also cuts the strip that would reach down to 1300. The thing comes after the closed group,
 * so it lies over everything and isn't clipped; whatever must follow the wave has to bring its own
 * clip.
 */
const slide = ({ sky, light, above = "", before = "", thing = "" }: Slide) =>
  svg(
    1024,
    1233,
    defs(sky),
    `<g clip-path="url(#edge)">`,
    box(0, 0, 1024, 1233, "url(#sky)"),
    above,
    at(0, 930, 1, city(light)),
    box(0, 1100, 1024, 200, light.river[1] ?? ""),
    before,
    "</g>",
    thing,
  );

/** A sheet that floats before the city. */
const sheet = (x: number, y: number, width: number, height: number, round = 36, fill = "#ffffff") =>
  box(x + 6, y + 18, width, height, "#0c203e", round).replace("/>", ` opacity=".16"/>`) +
  box(x, y, width, height, fill, round);

/**
 * Bars that stand for lines of text, one for each width and 30 units apart. The first is dark like
 * a heading, the rest are grey: words(378, 460, 220, 170) gives a dark bar at 460 and a grey one
 * at 490.
 */
const words = (x: number, y: number, ...widths: number[]) =>
  widths
    .map((width, index) => box(x, y + index * 30, width, 14, index ? "#cfd9e4" : colours.ink, 7))
    .join("");

/**
 * One string shared by most of the day slides. The register slide draws just the middle one of
 * these clouds again.
 */
const clouds = [cloud(90, 330, 3), cloud(760, 240, 2.4), cloud(640, 470, 1.6)].join("");

/**
 * Every third star, from the first on, has a radius of 6 and the others 4. The zeros in the
 * destructuring satisfy the type of a plain number list; each pair here has both values.
 */
const stars = [
  [120, 140],
  [260, 300],
  [420, 110],
  [600, 250],
  [840, 130],
  [930, 330],
  [80, 420],
  [700, 420],
]
  .map(([x = 0, y = 0], index) => circle(x, y, index % 3 ? 4 : 6, colours.cream, `opacity=".8"`))
  .join("");

/**
 * The screen spans 332 to 692 across and 270 to 990 down. Nothing clips the body to it, so what is
 * passed in must fit: the lowest article starts at 782, is 200 high and so ends at 982.
 */
const phone = (...body: string[]) =>
  [
    sheet(312, 250, 400, 760, 64, colours.ink),
    box(332, 270, 360, 720, "#f4f8fa", 48),
    box(462, 286, 100, 14, colours.ink, 7),
    ...body,
  ].join("");

/**
 * The picture is given in the coordinates of the slide, not of the article, and is clipped to the
 * top 110 units with the upper corners rounded. The clip's id contains y, since several articles
 * share one SVG: two with the same y would have the same id.
 */
const article = (y: number, picture: string) =>
  [
    box(356, y, 312, 200, "#ffffff", 22),
    `<clipPath id="photo${y}"><path d="M356 ${y + 22}a22 22 0 0 1 22-22h268a22 22 0 0 1 22 22v88H356z"/></clipPath>`,
    `<g clip-path="url(#photo${y})">${picture}</g>`,
    words(378, y + 130, 220, 170),
  ].join("");

/**
 * The icon is 60 wide and starts at x + 46, so its middle falls on the circle's centre at x + 76.
 * With a height of 150, notices placed 190 apart leave a gap of 40.
 */
const notice = (x: number, y: number, icon: string, colour: string, widths: number[]) =>
  [
    sheet(x, y, 600, 150, 40),
    circle(x + 76, y + 75, 46, colour),
    sign(icon, x + 46, y + 45, 60, colours.white, "fill"),
    words(x + 150, y + 48, ...widths),
  ].join("");

/**
 * Draws a sheet of 530 by 530 whose top left corner is x, y, though the two rings rise 22 above
 * it. The colour serves both the header and the marked day.
 */
const calendar = (x: number, y: number, mark: string, colour: string) => {
  // Twenty days in five columns and four rows. Day 12 is the coloured one: column 12 % 5 = 2 and
  // row 2 put it at x + 234, y + 338. The mark drawn below has its place written out for that
  // cell, so both must change together.
  const days = Array.from({ length: 20 }, (_, index) =>
    box(
      x + 50 + (index % 5) * 92,
      y + 170 + Math.floor(index / 5) * 84,
      62,
      56,
      index === 12 ? colour : "#e6eef3",
      16,
    ),
  );
  // The header rounds its upper corners by 48 like the sheet beneath and ends at y + 120, which
  // leaves 50 units before the first row. The mark comes last, or the coloured day would cover it.
  return [
    sheet(x, y, 530, 530, 48),
    path(`M${x} ${y + 48}a48 48 0 0 1 48-48h434a48 48 0 0 1 48 48v72H${x}z`, colour),
    line(`M${x + 130} ${y - 22}v56M${x + 400} ${y - 22}v56`, colours.ink, 20),
    ...days,
    sign(mark, x + 240, y + 338, 50, colours.white, "fill"),
  ].join("");
};

/** Small flags on a string across the sky. */
const garland = (y: number) => {
  // Twelve flags at steps of 84 fill the width: the last starts at 954 and ends at 1006, within
  // the 1024 of the slide.
  const flags = Array.from({ length: 12 }, (_, index) => {
    const x = 30 + index * 84;
    // Follows the string drawn below. A quadratic curve whose control point is 180 lower sags by
    // half of that, 90, in the middle, and its height is a parabola in x. At x = 30 the flag hangs
    // about 10 below y, at x = 450 about 89. Changing the sag means changing both formulas.
    const hang = y + 90 - ((x - 512) / 512) ** 2 * 90;
    // The four colours repeat three times over the twelve flags.
    const colour = [colours.plum, colours.amber, colours.river, colours.leaf][index % 4] ?? "";
    return path(`M${x} ${hang}h52l-26 58z`, colour);
  });
  // The string goes first, so that the flags lie over it.
  return line(`M0 ${y}Q512 ${y + 180} 1024 ${y}`, colours.white, 6) + flags.join("");
};

/** The resident card: 640 by 400. */
const card = () =>
  [
    box(8, 18, 640, 400, "#0c203e", 40).replace("/>", ` opacity=".2"/>`),
    box(0, 0, 640, 400, "url(#card)", 40),
    `<clipPath id="plastic"><rect width="640" height="400" rx="40"/></clipPath>`,
    `<g clip-path="url(#plastic)" opacity=".18">${at(60, 400, 0.8, city({ ...dusk, far: "#fff", walls: ["#fff"], roofs: ["#fff"], windows: "#283c5d", tower: "#fff", trees: ["#fff"] }, "ripples"))}</g>`,
    at(36, 34, 0.8, emblem(colours.white, "#94effd", "#94effd", colours.amber)),
    `<text x="134" y="92" font-family="Overpass" font-weight="700" font-size="46" fill="#fff">Morvik</text>`,
    `<clipPath id="photo"><rect x="40" y="160" width="150" height="190" rx="20"/></clipPath>`,
    box(40, 160, 150, 190, colours.mist, 20),
    `<g clip-path="url(#photo)">${person(19, 176, 1.6, people.woman)}</g>`,
    box(220, 178, 220, 20, colours.white, 10),
    box(220, 220, 160, 14, "#94effd", 7),
    box(220, 254, 190, 14, "#94effd", 7),
    sign("contactless-payment", 530, 36, 72, colours.white),
    sign("seal-percent", 500, 262, 96, colours.amber, "fill"),
  ].join("");

/**
 * Here y is the ground line and the building grows upwards from it with negative values, up to the
 * gable at 290. The walls come after the roof and cover the lower half of its thick outline; the
 * step at the bottom is 20 wider than the roof on both sides.
 */
const townHall = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    path("M0-190L190-290 380-190z", "#c8674f", `stroke="#c8674f" stroke-width="14" stroke-linejoin="round"`),
    box(10, -184, 360, 184, colours.cream),
    ...[30, 110, 190, 270].map((left) => box(left + 14, -160, 26, 140, "#e9c9a4", 6)),
    box(-20, -20, 420, 26, "#d9b48c", 8),
    circle(190, -226, 20, colours.white),
  );

/**
 * An open book: the two pages overlap by 6 units and the spine, drawn after them, hides the seam.
 * The three marks sit 120 apart, and their text baseline is 17 below the centre of the circle,
 * which puts the figures in its middle. The cap comes last because it overlaps the top of the
 * sheet.
 */
const register = [
  sheet(220, 300, 600, 470, 40, colours.leaf),
  box(250, 320, 274, 430, "#ffffff", 20),
  box(518, 320, 274, 430, "#f6f9f4", 20),
  box(514, 320, 12, 430, "#d5e3da"),
  words(284, 370, 170, 200, 150, 190),
  line("M290 560l22 22 42-48M290 650l22 22 42-48", colours.leaf, 14),
  words(380, 556, 110),
  words(380, 646, 90),
  ...["5", "4+", "6"].map(
    (mark, index) =>
      `${circle(590, 400 + index * 120, 42, [colours.amber, colours.sky, colours.rose][index] ?? "")}<text x="590" y="${417 + index * 120}" text-anchor="middle" font-family="Overpass" font-weight="700" font-size="46" fill="${colours.ink}">${mark}</text>${box(654, 386 + index * 120, 108, 14, "#cfd9e4", 7)}${box(654, 412 + index * 120, 70, 14, "#cfd9e4", 7)}`,
  ),
  sign("graduation-cap", 380, 110, 260, colours.ink, "fill"),
].join("");

/**
 * Water, streets and blocks run past the sheet and are cut by the "map" clip to its rounded shape.
 * The pin and the tick follow after that group is closed: the tick's circle reaches to 842 and
 * 886, beyond the corner at 834 and 860, and would lose its edge inside the clip.
 */
const report = [
  sheet(190, 300, 644, 560, 48, "#eaf4ee"),
  `<clipPath id="map"><rect x="190" y="300" width="644" height="560" rx="48"/></clipPath>`,
  `<g clip-path="url(#map)">`,
  path("M190 640c140-60 240 40 380-10s170-70 270-40v290H190z", "#a9dbe8"),
  line("M190 430L840 540M380 290l-70 580M650 290l40 580", colours.white, 34),
  box(420, 330, 190, 110, "#cfe6d2", 20),
  box(720, 360, 90, 120, "#f3dfc6", 20),
  "</g>",
  path(
    "M512 770c-14 0-24-8-32-20C438 690 340 590 340 452a172 172 0 0 1 344 0c0 138-98 238-140 298-8 12-18 20-32 20z",
    colours.plum,
    `stroke="#fff" stroke-width="16"`,
  ),
  circle(512, 452, 124, colours.white),
  sign("street-lamp", 422, 352, 180, colours.plum),
  circle(768, 812, 74, colours.leaf, `stroke="#fff" stroke-width="12"`),
  line("M736 814l24 24 44-50", colours.white, 16),
].join("");

/**
 * The sun comes first so that the cloud can lie over it. The rain is two rows of slanted strokes,
 * the lower row set midway between the strokes of the upper.
 */
const forecast = [
  at(240, 250, 5, sun(64, 40, 26)),
  cloud(200, 720, 7.6),
  line("M330 770l-26 66M470 770l-26 66M610 770l-26 66M400 850l-26 66M540 850l-26 66", "#3d9be0", 22),
].join("");

/**
 * Three shapes from the same top point, each narrower than the one before and painted over it, so
 * that the wider ones show as stripes at the sides. The ropes end at 808, behind the rim of the
 * basket, which is drawn later and starts at 800.
 */
const balloon = [
  path(
    "M512 130c170 0 270 120 270 260 0 150-130 250-210 340H452c-80-90-210-190-210-340 0-140 100-260 270-260z",
    colours.plum,
  ),
  path(
    "M512 130c90 0 130 120 130 260 0 150-60 250-90 340h-80c-30-90-90-190-90-340 0-140 40-260 130-260z",
    colours.amber,
  ),
  path(
    "M512 130c26 0 44 120 44 260 0 150-20 250-30 340h-28c-10-90-30-190-30-340 0-140 18-260 44-260z",
    colours.cream,
  ),
  line("M456 734l16 74M568 734l-16 74", colours.ink, 6),
  box(458, 806, 108, 84, "#b97d55", 18),
  box(450, 800, 124, 20, "#8a5a3c", 10),
].join("");

/**
 * The right part of the slide, with a slanted left side from 560 at the top to 512 at the bottom.
 * Its lower curve repeats the one of the "edge" clip, because a thing lies outside that clip. If
 * the wave in defs() changes, this path and the white dividing line must change too.
 */
const halves = `<clipPath id="half"><path d="M560 0h464v1130c-150 84-330 96-512 60z"/></clipPath>`;

/**
 * The order here is the order of the day. All slides use the same ids, so each needs to be an
 * image of its own: inline in one page, references would go to the first slide's gradients. A
 * second city in the same picture gets its own second argument, "r1" or "r2". In the first slide
 * the hills follow the people and hide where their bodies end.
 */
export const slides = [
  slide({
    sky: skies.dawn,
    light: day,
    above: circle(430, 560, 190, "url(#sun)") + clouds,
    before: [
      person(230, 776, 2, people.man),
      person(540, 786, 2, people.woman),
      person(415, 880, 1.55, people.girl),
      path("M0 1090c260-70 700-80 1024 20v130H0z", colours.leaf),
      path("M0 1130c300-60 640-50 1024 30v80H0z", colours.moss, `opacity=".5"`),
    ].join(""),
  }),
  slide({
    sky: skies.morning,
    light: day,
    above: clouds,
    thing: phone(
      article(330, box(356, 330, 312, 120, colours.sky) + at(330, 446, 0.36, city(day, "r1"))),
      article(556, box(356, 556, 312, 120, colours.amber) + sign("bicycle", 452, 556, 120, colours.ink)),
      article(782, box(356, 782, 312, 120, "#a6d8b7") + sign("tree", 452, 782, 120, colours.moss)),
    ),
  }),
  slide({
    sky: skies.noon,
    light: day,
    above: clouds + garland(120),
    thing: calendar(247, 350, "star", colours.plum),
  }),
  slide({
    sky: skies.noon,
    light: day,
    above: clouds,
    thing: [
      notice(150, 330, "cloud-lightning", colours.ink, [300, 220]),
      notice(270, 520, "traffic-cone", "#d9723f", [250, 320]),
      notice(150, 710, "drop", colours.river, [330, 180]),
    ].join(""),
  }),
  slide({ sky: skies.noon, light: day, above: clouds, thing: report }),
  slide({
    sky: skies.morning,
    light: day,
    above: clouds,
    thing: `<g transform="rotate(-8 512 600)">${at(192, 400, 1, card())}</g>`,
  }),
  slide({ sky: skies.noon, light: day, thing: forecast }),
  slide({
    sky: skies.morning,
    light: day,
    above: clouds,
    thing:
      townHall(110, 900) +
      `<g transform="rotate(5 640 560)">${at(370, 200, 0.9, calendar(100, 80, "check-fat", colours.river))}</g>`,
  }),
  slide({ sky: skies.evening, light: dusk, above: cloud(760, 240, 2.4), thing: register }),
  slide({
    sky: skies.morning,
    light: day,
    above: at(0, 0, 1, sun(250, 360, 100)),
    thing: [
      halves,
      `<g clip-path="url(#half)"><defs>${gradient("dark", skies.night)}</defs>`,
      box(0, 0, 1024, 1233, "url(#dark)"),
      stars,
      moon(790, 360, 110),
      at(0, 930, 1, city(dusk, "r2")),
      box(0, 1100, 1024, 200, dusk.river[1] ?? ""),
      "</g>",
      line("M560 0L512 1190", colours.white, 10),
    ].join(""),
  }),
  slide({ sky: skies.evening, light: dusk, above: stars, thing: at(62, -60, 0.88, balloon) }),
];

/**
 * The defs are needed for the "card" gradient; no sky is painted here. Moved by 4, the card's
 * shadow ends at 652 and 422, just within the picture.
 */
export const residentCard = svg(660, 430, defs(skies.noon), at(4, 4, 1, card()));
