import { at, box, colours, gradient, line, path, svg } from "./kit";

/** Morvik's sign, in a square of 100 units: the lookout tower, the bridge and the river. */
export const emblem = (tower: string, bridge = tower, river = tower, roof = tower) =>
  [
    line("M8 66C22 34 34 30 38 29M62 29c4 1 16 5 30 37", bridge, 6),
    path("M50 2l13 22H37z", roof, `stroke="${roof}" stroke-width="3" stroke-linejoin="round"`),
    path("M39 29h22v7H39zM41 40h18l4 26H37z", tower, `stroke="${tower}" stroke-width="2" stroke-linejoin="round"`),
    line("M8 76c7-6 14-6 21 0s14 6 21 0 14-6 21 0 14 6 21 0", river, 6),
    line("M22 91c5-5 9-5 14 0s9 5 14 0 9-5 14 0 9 5 14 0", river, 6),
  ].join("");

const name = (x: number, y: number, size: number) =>
  `<text x="${x}" y="${y}" font-family="Overpass" font-weight="700" font-size="${size}" fill="#fff" letter-spacing="-.2">Morvik</text>`;

export const logo = svg(106, 33, at(0, 0.5, 0.32, emblem(colours.white)), name(38, 25, 22));

const ground = `<defs>${gradient("ground", ["#2b7a99", "#283c5d", "#5a2f57"], "across")}</defs>`;
const onGround = emblem(colours.white, "#94effd", "#94effd", colours.amber);

export const appIcon = svg(1024, 1024, ground, box(0, 0, 1024, 1024, "url(#ground)"), at(212, 212, 6, onGround));

/** Android cuts its own shape out of the middle two thirds, and moves both layers against each other. */
export const adaptiveFront = svg(1024, 1024, at(292, 292, 4.4, onGround));
export const adaptiveBack = svg(1024, 1024, ground, box(0, 0, 1024, 1024, "url(#ground)"));
export const oneColour = svg(1024, 1024, at(292, 292, 4.4, emblem(colours.white)));

export const notification = svg(96, 96, at(8, 8, 0.8, emblem(colours.white)));

export const splash = (ink: string, river: string, roof: string) =>
  svg(
    512,
    512,
    at(136, 80, 2.4, emblem(ink, river, river, roof)),
    `<text x="256" y="420" text-anchor="middle" font-family="Overpass" font-weight="700" font-size="84" fill="${ink}">Morvik</text>`,
  );
