import { city, type Light, tower } from "./city";
import { at, box, circle, colours, gradient, path, sign, svg } from "./kit";

/** A wide sky to write on, with Morvik on both banks along its lower edge. */
export const weatherGround = (light: Light, strength: number, ...sky: string[]) =>
  svg(
    990,
    474,
    `<defs>${gradient("sky", sky, "across")}</defs>`,
    box(0, 0, 990, 474, "url(#sky)"),
    `<g opacity="${strength}">`,
    box(400, 444, 200, 40, light.river[0] ?? ""),
    at(0, 440, 0.46, city(light)),
    `<g transform="translate(990 440) scale(-.46 .46)">${city(light).replace(at(424, 0, 1, tower(light)), "")}</g></g>`,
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
