import { city, type Light } from "./city";
import { at, box, circle, colours, gradient, path, sign, svg } from "./kit";

/** The sky over Morvik, pale enough to write on. */
export const weatherGround = (light: Light, ...sky: string[]) =>
  svg(
    990,
    420,
    `<defs>${gradient("sky", sky, "across")}</defs>`,
    box(0, 0, 990, 420, "url(#sky)"),
    `<g opacity=".28">${at(-20, 380, 1, city(light))}</g>`,
  );

/** A question of the city's quiz, with its answers. */
export const quiz = svg(
  480,
  288,
  `<defs>${gradient("card", ["#2b7a99", "#283c5d", "#6a3560"], "across")}</defs>`,
  `<g transform="rotate(-6 240 150)">`,
  box(78, 40, 250, 210, colours.night, 26).replace("/>", ` opacity=".25"/>`),
  box(70, 30, 250, 210, "url(#card)", 26),
  sign("question", 130, 66, 130, colours.white, "bold"),
  `</g>`,
  `<g transform="rotate(5 340 170)">`,
  box(268, 70, 170, 180, colours.white, 22),
  [0, 1, 2]
    .map(
      (index) =>
        circle(298, 112 + index * 48, 12, index === 1 ? colours.leaf : "#cfd9e4") +
        box(322, 104 + index * 48, 92 - index * 14, 16, index === 1 ? colours.leaf : "#cfd9e4", 8),
    )
    .join(""),
  path("M291 160l5 6 10-12", "none", `stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"`),
  `</g>`,
);
