import { box, circle, colours, gradient, label, line, path, sign, svg } from "./kit";

/** The ground of a button, stretched to any width: calm enough for a white label on all of it. */
export const button = (...stops: string[]) =>
  svg(336, 52, `<defs>${gradient("ground", stops, "across")}</defs>`, box(0, 0, 336, 52, "url(#ground)"));

/** A button with a sign in place of a text. */
export const pill = (icon: string, ...stops: string[]) =>
  svg(
    66,
    42,
    `<defs>${gradient("ground", stops, "across")}</defs>`,
    box(0, 0, 66, 42, "url(#ground)", 21),
    sign(icon, 21, 9, 24, colours.white, "bold"),
  );

/** A thin line of light that fades out at both ends. */
export const glow = svg(
  360,
  2,
  `<defs><linearGradient id="light"><stop offset="0" stop-color="#14c8e3" stop-opacity="0"/><stop offset=".5" stop-color="#94effd"/><stop offset="1" stop-color="#14c8e3" stop-opacity="0"/></linearGradient></defs>`,
  box(0, 0, 360, 2, "url(#light)"),
);

/** A soft ground for a tile with text over it. */
export const tile = (...stops: string[]) =>
  svg(
    320,
    180,
    `<defs>${gradient("ground", stops, "across")}</defs>`,
    box(0, 0, 320, 180, "url(#ground)"),
    path("M0 132c60-34 110-22 168 0s104 22 152-8v56H0z", "#ffffff", `opacity=".08"`),
    path("M0 156c50-20 96-12 150 0s120 12 170-12v36H0z", "#ffffff", `opacity=".1"`),
  );

export const flag = (upper: string, lower: string) =>
  svg(
    40,
    27,
    `<clipPath id="cloth"><rect width="40" height="27" rx="4"/></clipPath>`,
    `<g clip-path="url(#cloth)">${box(0, 0, 40, 13.5, upper)}${box(0, 13.5, 40, 13.5, lower)}</g>`,
    `<rect x=".5" y=".5" width="39" height="26" rx="3.5" fill="none" stroke="#8090a0" stroke-opacity=".5"/>`,
  );

/** A ticked box. The tick is clear, so that the box keeps it where a screen tints it. */
export const tickBox = (fill: string) =>
  svg(
    25,
    25,
    `<mask id="tick">${box(0, 0, 25, 25, colours.white)}${line("M7 13l4 4 7.500-8.500", "#000000", 2.6)}</mask>`,
    `<g mask="url(#tick)">${box(1.5, 1.5, 22, 22, fill, 6)}</g>`,
  );

export const emptyTickBox = svg(
  25,
  25,
  `<rect x="2.25" y="2.25" width="20.5" height="20.5" rx="5.5" fill="none" stroke="#fff" stroke-width="1.5"/>`,
);

export const videoPlay = svg(
  70,
  48,
  box(0, 0, 70, 48, "#a83766", 12),
  path(
    "M28 14.5v19a1.5 1.5 0 0 0 2.3 1.3l15.4-9.5a1.5 1.5 0 0 0 0-2.6L30.300 13.200A1.5 1.5 0 0 0 28 14.500z",
    colours.white,
  ),
);

export const roundPlay = svg(
  42,
  42,
  circle(21, 21, 20, "#0c203e", `fill-opacity=".6" stroke="#fff" stroke-width="2"`),
  path(
    "M17 13.500v15a1 1 0 0 0 1.500.9l12-7.500a1 1 0 0 0 0-1.800l-12-7.500a1 1 0 0 0-1.500.9z",
    colours.white,
  ),
);

/** The ground of a partner's coupon, with white text over its left part. */
export const panel = (icon: string, ...stops: string[]) =>
  svg(
    335,
    188,
    `<defs>${gradient("ground", stops, "across")}</defs>`,
    box(0, 0, 335, 188, "url(#ground)"),
    `<g opacity=".14">${sign(icon, 170, 20, 190, colours.white)}</g>`,
  );

/** A sheet with a file's type on it. The letters are clear, so that they can be read in any colour. */
export const file = (type: string) =>
  svg(
    36,
    36,
    line("M7.500 15V5a2 2 0 0 1 2-2h12l7 7v5M21.500 3v7h7M7.500 29v2a2 2 0 0 0 2 2h17a2 2 0 0 0 2-2v-2", "#fff", 1.6),
    `<mask id="type">${box(0, 0, 36, 36, colours.white)}${label(type.toUpperCase(), 18, 22, [11, 11, 11, 10], "#000000")}</mask>`,
    `<g mask="url(#type)">${box(2, 15, 32, 14, "#ffffff", 3)}</g>`,
  );

/** A sign that can be told from afar, on any picture. */
export const badge = (icon: string, fill: string) =>
  svg(
    60,
    60,
    circle(30, 30, 28, fill, `stroke="#fff" stroke-width="3"`),
    sign(icon, 12, 12, 36, colours.white, "bold"),
  );

/** The cleanness of bathing water, up to three stars; without any, bathing isn't allowed. */
export const water = (stars: number) =>
  svg(
    60,
    60,
    sign("waves", 10, 4, 40, ["#b23a48", "#a87400", colours.river, colours.river][stars] ?? colours.river, "bold"),
    ...(stars
      ? Array.from({ length: stars }, (_, index) => sign("star", 30 - stars * 8 + index * 16, 42, 16, "#d99000", "fill"))
      : [sign("prohibit", 22, 42, 16, "#b23a48", "bold")]),
  );
