/*
 * Draws scenes of 1024 by 576 as SVG text, one function for each subject, so that a scene is made
 * when its entry in `views` is called. `view` puts down the gradients and the sky and then the
 * parts in the order given: a later part covers an earlier one, so the order of arguments is the
 * depth of the scene. The helpers return pieces of markup, and some paint with `url(#wood)` or
 * `url(#beam)`, ids that `view` defines. Such pieces belong inside a `view`, and an id renamed
 * there must be renamed in them too.
 */
import { city, day, dusk, tower, tree } from "./city";
import { at, box, circle, colours, gradient, line, path, sign, svg } from "./kit";
import { people, person } from "./people";
import { cloud, moon, sun } from "./weather";

/**
 * Pictures for news, by the icon of the same subject. The subject is in the upper middle: the app cuts off the sides,
 * and writes over the lower part.
 */
const view = (sky: string[], ...body: string[]) =>
  svg(
    1024,
    576,
    `<defs>${gradient("sky", sky)}${gradient("sun", ["#ffd574", "#ff9f45"])}${gradient("moon", ["#fff3d6", "#f0cf95"], "across")}${gradient("cloud", ["#ffffff", "#dcecf4"])}${gradient("water", ["#69bdd3", "#2b7a99"])}${gradient("wood", ["#c98f5c", "#8a5a3a"])}<linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff3c4" stop-opacity=".75"/><stop offset="1" stop-color="#fff3c4" stop-opacity="0"/></linearGradient></defs>`,
    box(0, 0, 1024, 576, "url(#sky)"),
    ...body,
  );

/**
 * Colour stops for the gradient with the id `sky`. The number of stops is free: these have three,
 * while some scenes pass a list of two of their own.
 */
const skies = {
  dawn: ["#f7c9b0", "#fde6c8", "#fff3e0"],
  day: ["#6cc0dc", "#b5e2ee", "#eef8f6"],
  evening: ["#4f5fa0", "#d98a9c", "#ffcf96"],
  night: ["#0c203e", "#2f3a6b", "#7a4f80"],
  stage: ["#1d1533", "#3a1f47", "#5f2747"],
};

/**
 * The shift keeps x = 512 of the city in the middle of the picture at each scale: at 0.8 the
 * drawing starts at 102.4, and 102.4 + 512 * 0.8 is 512 again.
 */
const town = (light = day, y = 400, scale = 1) => at(512 - 512 * scale, y, scale, city(light));
/**
 * `y` is the height at the left edge; the right edge lies 16 lower. The side then goes down by 576
 * - y, so for 400 it runs from 416 to 592, past the lower edge, and no strip of sky is left under
 * the grass.
 */
const lawn = (y: number, fill: string) => path(`M0 ${y}c260-50 700-40 1024 16v${576 - y}H0z`, fill);
/**
 * Joins without a separator, because an array put into a template would bring commas into the
 * markup. The result may also be path data, as for the cables of the bridge, where many strokes
 * become one path.
 */
const row = <Value>(values: Value[], draw: (value: Value, index: number) => string) => values.map(draw).join("");
/**
 * Drawn once for the left edge. For -1 the origin moves to 1024 and x is mirrored, so the hem at
 * 340 comes to 684 and both halves match.
 */
const curtain = (side: 1 | -1) =>
  at(
    side === 1 ? 0 : 1024,
    0,
    1,
    `<g transform="scale(${side} 1)">${path("M0 0h340c-10 190-110 300-210 350L150 576H0z", "#a83246")}${line("M70 0c0 200-20 400-30 576M150 0c-6 160-40 300-70 380M230 0c-16 130-60 230-110 300", "#7d2238", 12, `opacity=".6"`)}${box(96, 330, 60, 16, colours.amber, 8)}</g>`,
  );
/**
 * A strip 24 wide at the top that opens to 204 at y = 460, with the middle of its foot at x +
 * lean. `beam(330, 120)` goes from 318–342 above to 348–552 below.
 */
const beam = (x: number, lean: number) =>
  path(`M${x - 12} 0h24l${lean + 90} 460h${-204}z`, "url(#beam)", `opacity=".7"`);
/**
 * `y` moves the heads alone; the shoulders rise from the lower edge, to 480, 492 or 504 by turns.
 * The same remainder lowers head and shoulders together, so that the row looks uneven but comes
 * out the same on each run.
 */
const heads = (y: number, fill: string) =>
  row([20, 130, 235, 350, 460, 570, 690, 795, 905, 1010], (x, index) =>
    [
      circle(x, y + (index % 3) * 12, 38, fill),
      path(`M${x - 70} 576c0-70 30-${96 - (index % 3) * 12} 70-${96 - (index % 3) * 12}s70 30 70 96z`, fill),
    ].join(""),
  );
/**
 * `y` is the ground under the feet, not the middle: the legs end there and the top of the head is
 * 64 above it. Pass the height of the surface on which the figure stands.
 */
const walker = (x: number, y: number, clothes: string) =>
  [circle(x, y - 54, 10, "#e3ae85"), box(x - 10, y - 42, 20, 30, clothes, 9), line(`M${x - 4} ${y - 14}l-5 14M${x + 4} ${y - 14}l5 14`, colours.ink, 5)].join("");

/**
 * `x` and `y` are the hub. The rim has no fill, so what was painted before shows between the
 * spokes.
 */
const wheel = (x: number, y: number, radius: number) =>
  circle(x, y, radius, "none", `stroke="${colours.ink}" stroke-width="9"`) +
  line(`M${x - radius} ${y}h${2 * radius}M${x} ${y - radius}v${2 * radius}`, colours.ink, 2, `opacity=".5"`) +
  circle(x, y, 7, colours.ink);

/**
 * The cord hangs in two equal arcs, so five offsets serve both halves: the bulbs at 90 and 590
 * both take the first. The remainder stays within 0 to 4, which is why the `!` holds. An offset
 * follows the sag at its x, so moving a bulb along the cord needs another offset.
 */
const bulbs = line("M0 60c170 60 340 60 512 0 170 60 340 60 512 0", "#ffffff", 3, `opacity=".6"`) +
  row([90, 180, 270, 360, 440, 590, 680, 770, 860, 950], (x, index) => circle(x, 92 + [4, 14, 16, 8, -6][index % 5]!, 9, "#ffd58a"));

/**
 * The place is fixed, with the wheels around y = 326, so a scene must fit its road or rails to it.
 * The bar over the roof belongs to the tram alone, since `+` binds before the choice between the
 * two kinds. The shadow gets its opacity by replacing the first `/>`, which counts on `box` giving
 * a single closed tag.
 */
const vehicle = (fill: string, kind: "bus" | "tram") =>
  [
    box(292, 330, 440, 14, colours.night, 7).replace("/>", ` opacity=".25"/>`),
    box(300, 150, 424, 176, fill, 30),
    box(300, 250, 424, 20, "#ffffff"),
    row([322, 418, 514], (x) => box(x, 178, 82, 62, "#d6eff4", 10)),
    box(616, 178, 88, 110, "#d6eff4", 12),
    line("M660 178v110", fill, 6),
    box(430, 120, 170, 26, colours.ink, 8),
    kind === "bus"
      ? row([384, 640], (x) => circle(x, 326, 32, colours.ink) + circle(x, 326, 14, "#cfd9e4"))
      : row([350, 410, 600, 660], (x) => circle(x, 326, 16, colours.ink)) +
        line("M470 120l40-58 40 58M380 62h290", colours.ink, 6),
    circle(706, 302, 9, colours.amber),
  ].join("");

/**
 * `x` is the left end and the awning is 230 wide. Its five scallops have a radius of 23 and stand
 * 46 apart, so they fill that width exactly: 5 * 46 = 230. The goods come after the counter and
 * overlap its upper edge at 300.
 */
const stall = (x: number, cloth: string, goods: string) =>
  at(
    x,
    0,
    1,
    box(12, 190, 10, 220, "#8a5a3a"),
    box(208, 190, 10, 220, "#8a5a3a"),
    path("M0 190l26-80h178l26 80z", "#ffffff"),
    row([0, 2, 4], (stripe) => path(`M${stripe * 46} 190l${26 - stripe * 0.4}-80h36l${-12 + stripe * 3} 80z`, cloth)),
    row([0, 1, 2, 3, 4], (index) => circle(23 + index * 46, 190, 23, index % 2 ? "#ffffff" : cloth)),
    box(0, 300, 230, 110, "url(#wood)", 8),
    row([24, 66, 108, 150, 192], (place, index) => circle(place + 8, 294 - (index % 2) * 6, 22, goods)),
  );

/**
 * The origin is on the deck at the foot of the mast: the hull goes 34 below it and the mast 170
 * above, both times the scale. At 1.7 and y = 380 the mast reaches up to 91.
 */
const sail = (x: number, y: number, scale: number, fill: string) =>
  at(
    x,
    y,
    scale,
    path("M-70 0h150l-24 34H-46z", colours.ink),
    line("M0 0v-170", colours.ink, 6),
    path("M8-168c50 50 70 100 72 152H8z", fill),
    path("M-8-150c-32 44-50 90-54 134h54z", "#ffffff"),
  );

/**
 * `width` and `height` include the border of 14 on each side, so 250 by 190 leaves a window of 222
 * by 162. The nested `svg` starts its own coordinates at the corner of that window and cuts off
 * what sticks out, so the content may be larger than the frame.
 */
const frame = (x: number, y: number, width: number, height: number, content: string) =>
  at(
    x,
    y,
    1,
    box(6, 10, width, height, "#000000", 4).replace("/>", ` opacity=".2"/>`),
    box(0, 0, width, height, "#f7efe0", 4),
    `<svg x="14" y="14" width="${width - 28}" height="${height - 28}" viewBox="0 0 ${width - 28} ${height - 28}">${box(0, 0, width, height, "#e2c9a4")}${content}</svg>`,
  );

/**
 * The spread comes first so that the brown tones replace those of `day`; a key that is not named
 * here keeps its daylight colour. `city` and `tower` can then take it like any other light.
 */
const sepia = {
  ...day,
  far: "#cdb38c",
  walls: ["#f0dfc3", "#dcc29a", "#c9aa7f"],
  roofs: ["#8d6a48", "#765638"],
  windows: "#8d6a48",
  tower: "#e6cfa8",
  trees: ["#8a7350", "#766143"],
  bridge: "#5f472f",
  river: ["#c4a77c", "#a48659"],
};

/**
 * The values are functions, so loading the module draws none of the scenes. The keys are plain
 * strings to the type checker, so a misspelt name is not reported and gives undefined.
 */
export const views: Record<string, () => string> = {
  // The hangers follow a parabola that comes close to the arch: 515 is the middle between its ends
  // at 100 and 930, and 415 is half its span. At x = 200 this gives 360 - 215 * 0.424, rounded to
  // 269. If the arch moves, these three numbers must move with it. The deck comes later and covers
  // the lower ends.
  bridge: () =>
    view(
      skies.dawn,
      sun(740, 190, 58),
      town(day, 350, 0.8),
      box(0, 356, 1024, 220, "url(#water)"),
      line("M60 430h160M300 480h220M640 440h180M820 510h150", "#ffffff", 5, `opacity=".35"`),
      line("M100 360C330 70 700 70 930 360", colours.plum, 18),
      line(row([200, 290, 380, 470, 560, 650, 740, 830], (x) => `M${x} 360V${Math.round(360 - 215 * (1 - ((x - 515) / 415) ** 2))}`), colours.plum, 4, `opacity=".7"`),
      box(0, 356, 1024, 20, colours.ink),
      walker(420, 358, colours.amber),
      walker(456, 358, colours.river),
      walker(610, 358, colours.leaf),
    ),
  "hand-coins": () =>
    view(
      skies.day,
      cloud(150, 130, 2.2),
      cloud(760, 170, 1.8),
      town(day, 380, 0.9),
      lawn(400, colours.leaf),
      box(352, 250, 320, 210, colours.ink, 22),
      box(352, 250, 320, 46, "#3d5580", 22),
      box(430, 264, 164, 14, colours.night, 7),
      path("M448 270V96h128v174z", "#ffffff"),
      row([124, 166, 208], (y, index) => box(468, y, 20, 20, index === 1 ? colours.plum : "#d6e2ea", 5) + box(500, y + 5, 58, 10, "#cfd9e4", 5)),
      sign("heart", 452, 326, 120, "#ffffff", "fill"),
    ),
  // The road starts at 336 and covers the foot of the town; the wheels reach down to 358 and so
  // stand on it.
  bus: () =>
    view(skies.day, cloud(120, 120, 2), town(day, 330, 1), box(0, 336, 1024, 240, "#5a6b80"), line("M40 420h120M260 420h120M480 420h120M700 420h120M920 420h100", "#ffffff", 8, `opacity=".7"`), vehicle(colours.plum, "bus")),
  // The wire runs at y = 62, the height of the bar over the tram's roof, so the two must be
  // changed together. The trees come last and stand in front, near the sides.
  tram: () =>
    view(
      skies.dawn,
      sun(800, 130, 46),
      line("M0 62h1024", colours.ink, 3, `opacity=".6"`),
      town(day, 330, 1),
      box(0, 336, 1024, 240, "#7fb574"),
      line("M0 350h1024M0 384h1024", "#5a6b80", 7),
      vehicle(colours.river, "tram"),
      at(110, 420, 1.6, tree(0, 120, day, 0)),
      at(930, 430, 1.7, tree(0, 120, day, 2)),
    ),
  // The planted tree stands at 515, the middle of the mound from 420 to 610, and is drawn after
  // it. In the row behind, the index goes to `tree` as its last argument.
  tree: () =>
    view(
      skies.day,
      cloud(640, 110, 2.2),
      town(day, 340, 0.8),
      lawn(350, "#a3cf86"),
      lawn(420, colours.leaf),
      row([130, 330, 700, 900], (x, index) => at(x, 440, 1.2, tree(0, 120, day, index))),
      path("M420 470c20-40 170-40 190 0z", "#7a5a48"),
      at(515, 450, 2.2, tree(0, 120, day, 2)),
      line("M620 470l60-170", "#8a5a3a", 12),
      path("M598 452l46 16-12 50c-24 8-46-2-52-20z", "#cfd9e4"),
    ),
  "mask-happy": () =>
    view(
      skies.stage,
      beam(330, 120),
      beam(694, -20),
      at(212, 330, 0.6, city(dusk)),
      box(0, 400, 1024, 176, "url(#wood)"),
      sign("mask-happy", 422, 110, 190, colours.cream, "fill"),
      curtain(1),
      curtain(-1),
      path("M0 0h1024v40c-60 50-120 50-170 0-60 50-120 50-170 0-60 50-120 50-170 0-60 50-120 50-170 0-60 50-120 50-170 0-60 50-120 50-174 0z", "#8e2a3f"),
    ),
  // Three boards, 170 apart, with 27 places each. The last place spans 1000 to 1032, so a book
  // there is cut by the edge and the shelf seems to go on.
  books: () =>
    view(
      ["#f3dfc4", "#e9cfac"],
      row([0, 1, 2], (shelf) =>
        row(Array.from({ length: 27 }, (_, index) => index), (index) => {
          // Remainders instead of chance, so that the picture is the same on each run. The heights
          // go from 96 to 132 and stay under the 152 free between two boards; on the first shelf
          // they begin 96, 114, 132, 105, 123.
          const height = 96 + ((index * 37 + shelf * 53) % 5) * 9;
          // A step of 3 through seven colours never gives two neighbours the same one. The
          // remainder always finds a colour, so the empty string is there for the type alone.
          const fill = [colours.plum, colours.river, colours.amber, colours.leaf, colours.ink, "#d9723f", "#7a4f9a"][(index * 3 + shelf * 2) % 7] ?? "";
          // One place in nine stays empty, shifted from shelf to shelf: 8, 17 and 26 on the first,
          // 4, 13 and 22 on the second. The opacity goes to the small label, because `replace` is
          // called on the second box and not on the sum.
          return (index + shelf * 4) % 9 === 8 ? "" : box(12 + index * 38, 152 + shelf * 170 - height, 32, height, fill, 4) + box(18 + index * 38, 168 + shelf * 170 - height, 20, 6, "#ffffff", 3).replace("/>", ` opacity=".6"/>`);
        }) + box(0, 152 + shelf * 170, 1024, 18, "url(#wood)"),
      ),
      person(420, 330, 1.7, people.girl),
      path("M400 520c60-26 90-20 122 6 32-26 62-32 122-6v56H400z", "#ffffff", `stroke="${colours.ink}" stroke-width="6"`),
    ),
  "paint-brush": () =>
    view(
      ["#c97b5c", "#b5654a"],
      line(row(Array.from({ length: 13 }, (_, index) => index), (index) => `M0 ${index * 46}h1024`), "#a3543b", 4, `opacity=".7"`),
      path("M130 470V150c220-110 560-110 780 0v320z", "#9bd8e8"),
      path("M130 300c120-70 180 40 300 0s170-80 280-20 130 30 200-10v200H130z", colours.river),
      path("M130 380c120-50 200 40 320 0s160-50 270-10 120 20 190-6v106H130z", colours.deep),
      at(512, 318, 0.72, tower(day)),
      at(330, 300, 1.6, path("M0 0c40-40 100-40 130 0-30 40-90 40-130 0zm-34-24l40 24-40 24z", colours.amber), circle(104, -6, 6, colours.ink)),
      at(640, 370, 1.1, path("M0 0c40-40 100-40 130 0-30 40-90 40-130 0zm-34-24l40 24-40 24z", "#e58a9b"), circle(104, -6, 6, colours.ink)),
      line("M800 576L850 190M880 576L930 190M812 490h80M822 410h80M832 330h80M842 250h80", "#ffd58a", 11),
    ),
  // The contents are placed from the corner of each window, not of the picture. In the third, the
  // strip of water begins at 118 and is painted after the boat, whose hull ends at 121, so the
  // boat sits a little in the water.
  camera: () =>
    view(
      ["#e7d6c3", "#cfb79c"],
      frame(110, 70, 250, 190, at(-60, 120, 0.42, city(sepia))),
      frame(392, 46, 240, 270, at(106, 230, 0.7, tower(sepia)) + box(0, 228, 240, 40, "#a48659")),
      frame(664, 80, 250, 180, sail(120, 104, 0.5, "#f0dfc3") + box(0, 118, 250, 40, "#a48659")),
      box(0, 470, 1024, 106, "url(#wood)"),
    ),
  "music-notes": () =>
    view(
      skies.stage,
      beam(260, 150),
      beam(512, 0),
      beam(764, -90),
      person(360, 170, 1.25, people.woman),
      person(520, 160, 1.25, people.man),
      sign("microphone", 398, 244, 74, colours.cream, "fill"),
      sign("guitar", 530, 220, 150, colours.amber, "fill"),
      box(0, 392, 1024, 184, "#2a1838"),
      sign("music-notes", 448, 40, 90, colours.amber, "fill"),
      sign("music-note", 620, 80, 60, "#94effd", "fill"),
      heads(470, "#120b22"),
    ),
  "microphone-stage": () =>
    view(skies.night, moon(790, 110, 42), bulbs, town(dusk, 380, 0.95), beam(380, 150), beam(644, -40), sign("microphone-stage", 412, 90, 200, colours.cream, "fill"), heads(470, "#0b1730")),
  "swimming-pool": () =>
    view(
      ["#d6eff4", "#f7fbfd"],
      row([60, 260, 460, 660, 860], (x) => box(x, 30, 130, 110, "#9bd8e8", 10)),
      box(0, 160, 1024, 30, "#e9d9c0"),
      path("M0 190h1024v386H0z", "url(#water)"),
      row([380, 460, 564, 644], (x) => {
        // Five times the distance from the middle makes the lanes spread towards the viewer: 460
        // ends at 252, and 380 at -148, outside the picture. With one factor for all, the lines
        // seem to come from a single point.
        const end = 512 + (x - 512) * 5;
        return line(`M${x} 190L${end} 576`, "#ffffff", 8, `stroke-dasharray="6 26" opacity=".9"`);
      }),
      circle(512, 292, 40, "#e3ae85"),
      path("M470 290c-4-56 88-56 84 0z", colours.plum),
      line("M480 300h64", colours.ink, 12),
      path("M430 330c40-24 124-24 164 0-10 22-154 22-164 0z", "#ffffff", `opacity=".75"`),
      line("M560 330c50-10 70-60 110-70", "#e3ae85", 22),
      line("M120 260h90M760 300h120M260 420h130M660 460h160", "#ffffff", 6, `opacity=".5"`),
    ),
  // The opacity is put into the first `<g ` that `at` returns, so that it fades the city as a
  // whole. Without that exact text, `replace` would change nothing and give no error.
  heartbeat: () =>
    view(
      ["#fbdde4", "#fff3e0"],
      at(0, 420, 1, city(day)).replace("<g ", `<g opacity=".35" `),
      path("M512 420C330 300 300 220 330 150c30-66 130-76 182 10 52-86 152-76 182-10 30 70 0 150-182 270z", colours.plum),
      line("M250 250h150l34-70 52 140 44-110 26 40h210", "#ffffff", 16),
    ),
  "person-simple-run": () =>
    view(
      skies.dawn,
      sun(780, 140, 50),
      town(day, 350, 0.95),
      box(0, 356, 1024, 220, "#d98a5c"),
      line("M0 430h1024M0 510h1024", "#ffffff", 7, `opacity=".8"`),
      sign("person-simple-run", 250, 160, 250, colours.river, "bold"),
      sign("person-simple-run", 410, 180, 250, colours.plum, "bold"),
      sign("person-simple-run", 570, 160, 250, colours.moss, "bold"),
    ),
  // The tubes begin and end at the hubs, 390 and 634 at height 380, so a wheel cannot be moved
  // without its lines.
  bicycle: () =>
    view(
      skies.day,
      cloud(180, 110, 2.2),
      town(day, 340, 0.95),
      lawn(370, "#a3cf86"),
      path("M0 470c300-60 700-60 1024 0v106H0z", "#c9655a"),
      line("M60 520h110M270 506h110M480 502h110M690 506h110M900 520h90", "#ffffff", 8, `opacity=".85"`),
      wheel(390, 380, 86),
      wheel(634, 380, 86),
      line("M390 380l70-136h120L506 380H390M460 244l46 136M580 244l54 136M566 206l14 38M566 206h40", colours.plum, 13),
      line("M446 214h40M460 244l-6-28", colours.ink, 13),
    ),
  // The second lawn comes last, as a foreground over whatever of the children reaches below its
  // edge. The four windows take the four colours by index.
  baby: () =>
    view(
      skies.day,
      sun(830, 110, 46),
      cloud(120, 130, 2),
      lawn(380, "#a3cf86"),
      box(300, 180, 424, 220, colours.cream, 10),
      path("M270 190L512 70l242 120z", "#d9723f"),
      row([330, 430, 546, 646], (x, index) => box(x, 220, 56, 66, [colours.sky, colours.amber, "#e58a9b", colours.leaf][index] ?? "", 10)),
      box(470, 306, 84, 94, colours.river, 12),
      circle(512, 136, 24, colours.amber),
      line("M110 420l50-170 50 170M160 250h150M310 250l-50 170M310 250l50 170M210 254v110M258 254v110", colours.plum, 10),
      box(196, 362, 74, 12, colours.ink, 6),
      path("M780 250h60v150h-60zM840 260c60 30 60 120 130 150h-40c-60-30-60-90-90-110z", colours.river),
      person(560, 330, 0.8, people.boy),
      person(390, 332, 0.8, people.girl),
      lawn(450, "#7fbf95"),
    ),
  // The jetty is painted after the pond, and the walkers' feet at 402 lie on its boards, between
  // 380 and 450. The trees stand at 400 and 430 by turns.
  park: () =>
    view(
      skies.dawn,
      cloud(700, 120, 2),
      town(day, 300, 0.7),
      lawn(300, "#a3cf86"),
      path("M120 420c100-70 640-90 800 0 60 60-180 120-420 116S40 480 120 420z", "url(#water)"),
      path("M430 380h170l24 70H410z", "url(#wood)"),
      line("M430 450v40M604 450v40", "#8a5a3a", 10),
      row([60, 190, 830, 960], (x, index) => at(x, 400 + (index % 2) * 30, 1.7, tree(0, 120, day, index))),
      walker(486, 402, colours.plum),
      walker(530, 402, colours.river),
      at(700, 440, 0.8, path("M0 0c10-24 60-24 70 0zM58-14c0-24 18-30 26-24-14 6-10 18-14 30z", "#ffffff")),
    ),
  // Both rays start from one point at 512, 110, inside the lantern. They are painted before the
  // tower, so that the lantern covers the place where they meet.
  lighthouse: () =>
    view(
      skies.evening,
      moon(820, 110, 34),
      path("M512 110L0 20v150zM512 110l512-70v170z", "#fff3c4", `opacity=".45"`),
      box(0, 390, 1024, 186, "url(#water)"),
      path("M250 470c60-110 180-130 262-130s220 20 290 130z", "#5a4a5c"),
      path("M468 350l14-210h60l14 210z", "#ffffff"),
      path("M479 200h66l4 52h-73zM472 300h80l4 50h-88z", "#c2473f"),
      box(466, 128, 92, 14, colours.ink, 6),
      box(486, 84, 52, 46, "#ffd58a", 4),
      path("M478 86l34-34 34 34z", "#c2473f"),
      line("M60 440h140M820 460h150M120 520h200M620 530h200", "#ffffff", 6, `opacity=".35"`),
    ),
  "book-open": () =>
    view(
      skies.night,
      row([[180, 90], [330, 50], [700, 70], [850, 120], [610, 40], [420, 110]], ([x = 0, y = 0]) => circle(x, y, 5, "#fff3e0")),
      moon(640, 110, 30),
      at(512, 300, 0.66, tower(dusk)),
      at(430, 300, 1, tree(0, 90, dusk, 0)),
      at(590, 300, 1, tree(0, 110, dusk, 2)),
      path("M512 330c-70-50-190-60-290-40v190c100-20 220-10 290 40 70-50 190-60 290-40V290c-100-20-220-10-290 40z", "#fff8ea"),
      line("M512 330v190M270 340c70-10 130-6 190 16M270 390c70-10 130-6 190 16M754 340c-70-10-130-6-190 16M754 390c-70-10-130-6-190 16", "#c9b79c", 7),
      box(0, 520, 1024, 56, "#1d2b4d"),
    ),
  "film-slate": () =>
    view(
      ["#120b22", "#2a1838"],
      box(226, 40, 572, 270, "#f7fbfd", 8),
      `<svg x="236" y="50" width="552" height="250" viewBox="0 0 552 250">${box(0, 0, 552, 250, "#ffcf96")}${circle(276, 120, 56, "#ff9f45")}${at(-40, 180, 0.62, city(dusk))}</svg>`,
      path("M226 310L120 576h784L798 310z", "#f7fbfd", `opacity=".08"`),
      heads(420, "#0b0716"),
    ),
  // The stalls are 271 apart, which leaves gaps of 41 and the same 126 at both sides. The woman
  // comes before them, so a counter hides what lies behind it.
  carrot: () =>
    view(skies.dawn, bulbs, town(day, 330, 0.9), box(0, 340, 1024, 236, "#d9c3a0"), person(462, 190, 0.85, people.grandmother), stall(126, colours.plum, "#d9723f"), stall(397, colours.leaf, "#c2473f"), stall(668, colours.river, colours.amber)),
  // The square on the board is a box without fill that gets its outline through `replace`. The net
  // hangs from the ring, so its lines begin at 212, just under it.
  basketball: () =>
    view(
      ["#3d3a6b", "#a3608a"],
      box(0, 400, 1024, 176, "#d98a4f"),
      line("M0 440h1024M320 576c0-140 384-140 384 0", "#ffffff", 8, `opacity=".7"`),
      box(392, 40, 240, 160, "#ffffff", 10),
      box(452, 100, 120, 80, "none", 4).replace("/>", ` stroke="#c2473f" stroke-width="8"/>`),
      line("M440 206h144", "#d9723f", 14),
      line("M452 212l26 90M572 212l-26 90M478 212l40 90M546 212l-40 90M512 212v90M464 250h96M474 280h76", "#ffffff", 4),
      circle(650, 250, 52, "#e8873d"),
      line("M598 250h104M650 198v104M614 214c24 24 24 48 0 72M686 214c-24 24-24 48 0 72", "#8a4a1f", 5),
    ),
  // From far to near: the boats grow in the order of painting, except that the second is slightly
  // smaller than the first, and the largest lies in front. The city starts at the left edge
  // instead of being centred as `town` would do.
  sailboat: () =>
    view(skies.day, cloud(120, 110, 2.2), cloud(730, 90, 1.8), at(0, 300, 0.5, city(day)), box(0, 310, 1024, 266, "url(#water)"), sail(250, 360, 1, colours.amber), sail(780, 350, 0.9, colours.leaf), sail(512, 380, 1.7, colours.plum), line("M60 440h160M330 500h160M640 470h200", "#ffffff", 6, `opacity=".4"`)),
};
