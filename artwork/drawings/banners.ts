/*
 * Draws each picture as a function that returns a whole SVG as text, so nothing is put together
 * until a caller asks for it by its key. The wide ones share one layout, painted from back to
 * front: gradient, faint city, the thing, the words. The city is 1024 units wide and its river
 * reaches below the lower edge, so a clip cuts both off at 990 by 600. The upright poster has a
 * layout of its own.
 */
import { city, day, dusk } from "./city";
import { at, box, circle, colours, gradient, line, path, sign, svg } from "./kit";
import { residentCard } from "./onboarding";

/** Banners: words on the left, a thing on the right. */
const banner = (ground: [string, string], light: typeof day, words: string[], small: string, thing: string) =>
  svg(
    990,
    600,
    `<defs>${gradient("ground", ground, "across")}<clipPath id="frame"><rect width="990" height="600"/></clipPath></defs>`,
    `<g clip-path="url(#frame)">`,
    box(0, 0, 990, 600, "url(#ground)"),
    at(0, 520, 1, `<g opacity=".22">${city(light)}</g>`),
    thing,
    words
      .map(
        (text, index) =>
          `<text x="60" y="${130 + index * 76}" font-family="Overpass" font-weight="700" font-size="66" fill="#fff">${text}</text>`,
      )
      .join(""),
    `<text x="60" y="${130 + words.length * 76}" font-family="Overpass" font-weight="400" font-size="38" fill="#fff">${small}</text>`,
    `</g>`,
  );

/**
 * Only the first width and height in the text are replaced, which in an SVG from the kit are those
 * of its root. The viewBox stays, so the content scales with them: a width of 420 gives a height
 * of 273. The turn is about the upper left corner.
 */
const inner = (drawing: string, x: number, y: number, width: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${drawing.replace(/width="\d+" height="\d+"/, `width="${width}" height="${Math.round(width * 0.65)}"`)}</g>`;

export const banners: Record<string, () => string> = {
  // Turned by -8 degrees, the box of 420 by 273 rises by about 58 units on its right, and its
  // lower left corner ends near y = 600, the banner's edge.
  card: () =>
    banner(["#1f4e6b", "#a83766"], dusk, ["Karta Mieszkańca", "i 200 zniżek"], "Złóż wniosek w aplikacji", inner(residentCard, 540, 330, 420, -8)),
  // The icon shares the disc's centre: 716 + 168 / 2 = 800 and 346 + 168 / 2 = 430.
  budget: () =>
    banner(
      ["#1f5e5a", "#2f8463"],
      day,
      ["Budżet obywatelski", "Twój głos, Twoja ulica"],
      "Głosuj do końca miesiąca",
      circle(800, 430, 120, colours.white, `opacity=".95"`) + sign("hand-heart", 716, 346, 168, colours.moss),
    ),
  // The bins are 120 wide and 136 apart, from x = 560 to 952. Colours and icons are matched by
  // position, so the two lists have to keep the same order and length.
  waste: () =>
    banner(
      ["#283c5d", "#2b7a99"],
      day,
      ["Szkło? Papier?", "Podpowiemy"],
      "Wyszukaj odpad w aplikacji",
      ["#3f8f5f", "#3d7fc4", "#e0a52f"]
        .map((fill, index) =>
          at(
            560 + index * 136,
            330,
            1,
            path("M8 40h104l-10 190H18z", fill),
            box(0, 16, 120, 28, fill, 10),
            line("M44 16V4h32v12", fill, 8),
            sign(["wine", "newspaper", "package"][index] ?? "", 30, 90, 60, colours.white, "fill"),
          ),
        )
        .join(""),
    ),
  /** A poster, as the houses of culture send them. */
  jazz: () =>
    svg(
      600,
      850,
      `<defs>${gradient("ground", ["#1a2c55", "#a3608a", "#f2a58e"])}</defs>`,
      box(0, 0, 600, 850, "url(#ground)"),
      circle(300, 440, 170, colours.white, `opacity=".94"`),
      sign("music-notes", 180, 320, 240, colours.plum),
      ...[
        ["JAZZ W SPICHLERZU", 110, 54],
        ["Trio Marii Solnej", 180, 40],
        ["dziś o 19:00", 730, 64],
        ["Stary Port 8", 795, 36],
      ].map(
        ([words, y, size]) =>
          `<text x="300" y="${y}" text-anchor="middle" font-family="Overpass" font-weight="700" font-size="${size}" fill="#fff">${words}</text>`,
      ),
    ),
};
