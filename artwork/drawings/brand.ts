/*
 * Builds the city's sign as one group of shapes and sets it into pictures of several sizes. A
 * colour that the sign isn't given falls back on the tower's, so a single argument makes it all
 * one colour. The sign measures 100 units times its scale, and the offsets follow from that:
 * whoever changes a scale has to work them out again.
 */
import { at, box, colours, gradient, line, path, svg } from "./kit";

/** Morvik's sign, in a square of 100 units: the lookout tower among the houses, above the river. */
export const emblem = (tower: string, houses = tower, river = tower, roof = tower) =>
  [
    path("M50 3l11 20H39z", roof, `stroke="${roof}" stroke-width="4" stroke-linejoin="round"`),
    path(
      "M41 30h18v37H41zM47.500 37v9h5v-9z",
      tower,
      `fill-rule="evenodd" stroke="${tower}" stroke-width="2" stroke-linejoin="round"`,
    ),
    path(
      "M11 67V50l11.500-12L34 50v17zM66 67V46l11.500-12L89 46v21z",
      houses,
      `stroke="${houses}" stroke-width="3" stroke-linejoin="round"`,
    ),
    line("M8 79c7-6 14-6 21 0s14 6 21 0 14-6 21 0 14 6 21 0", river, 6),
    line("M22 93c5-5 9-5 14 0s9 5 14 0 9-5 14 0 9 5 14 0", river, 6),
  ].join("");

const name = (x: number, y: number, size: number) =>
  `<text x="${x}" y="${y}" font-family="Overpass" font-weight="700" font-size="${size}" fill="#fff" letter-spacing="-.2">Morvik</text>`;

export const logo = svg(106, 33, at(0, 0.5, 0.32, emblem(colours.white)), name(38, 25, 22));

/**
 * This is only the definition: a picture that fills with url(#ground) has to include it as well.
 */
const ground = `<defs>${gradient("ground", ["#2b7a99", "#283c5d", "#5a2f57"], "across")}</defs>`;
const onGround = emblem(colours.white, "#94effd", "#94effd", colours.amber);

/**
 * The sign is 6 * 100 = 600 wide, which leaves (1024 - 600) / 2 = 212 on each side.
 */
export const appIcon = svg(
  1024,
  1024,
  ground,
  box(0, 0, 1024, 1024, "url(#ground)"),
  at(212, 212, 6, onGround),
);

/** Android cuts its own shape out of the middle two thirds, and moves both layers against each other. */
export const adaptiveFront = svg(1024, 1024, at(292, 292, 4.4, onGround));
/**
 * This layer fills its whole square, because the front one is clear around the sign.
 */
export const adaptiveBack = svg(1024, 1024, ground, box(0, 0, 1024, 1024, "url(#ground)"));
/**
 * It lies exactly as in the front layer. At 440 units wide its diagonal is about 622, which still
 * fits into a circle of two thirds of 1024, about 683.
 */
export const oneColour = svg(1024, 1024, at(292, 292, 4.4, emblem(colours.white)));

export const notification = svg(96, 96, at(8, 8, 0.8, emblem(colours.white)));

/**
 * The houses take the river's colour here. The sign is 240 wide, and 136 + 240 + 136 = 512.
 */
export const splash = (ink: string, river: string, roof: string) =>
  svg(
    512,
    512,
    at(136, 80, 2.4, emblem(ink, river, river, roof)),
    `<text x="256" y="420" text-anchor="middle" font-family="Overpass" font-weight="700" font-size="84" fill="${ink}">Morvik</text>`,
  );
