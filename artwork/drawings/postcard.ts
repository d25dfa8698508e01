/*
 * Chooses and draws a picture for an icon's name, with a seed that varies it. Names known to views
 * or pets are drawn there; any other name gets the icon on a white disc before the city.
 */
import { city, day, dusk, type Light } from "./city";
import { pets } from "./pets";
import { views } from "./views";
import { at, box, circle, colours, gradient, path, sign, svg } from "./kit";

/**
 * Light and hill are matched to each sky: the two dark ones have dusk and a dark hill.
 */
const looks: { sky: string[]; light: Light; hill: string }[] = [
  { sky: ["#6cc0dc", "#b5e2ee", "#fff3e0"], light: day, hill: colours.leaf },
  { sky: ["#f2a58e", "#fbd9b0", "#fff3e0"], light: day, hill: colours.moss },
  { sky: ["#2f3a6b", "#a3608a", "#ffbf8a"], light: dusk, hill: "#24465a" },
  { sky: ["#9fc7b4", "#dcefe0", "#fff8ea"], light: day, hill: "#7fb574" },
  { sky: ["#1a2c55", "#3f4a86", "#b47a9c"], light: dusk, hill: "#234a5c" },
  { sky: ["#8ab4d8", "#d5e4f2", "#fdf0e4"], light: day, hill: "#4f8f8a" },
];

/** What stands in for a photo of the city: a view of what the icon means, or else the icon itself before Morvik. */
export function postcard(icon: string, seed: number) {
  // A name found in both is drawn by views.
  const view = views[icon] ?? pets[icon];
  if (view) return view(seed);
  const { sky, light, hill } = looks[seed % looks.length] ?? (looks[0] as (typeof looks)[0]);
  // Moves the city left by 0 to 359 units, so that neighbouring seeds show different parts: seed 3
  // gives 411 % 360 = 51. At a scale of 1.36, a city 1024 wide still reaches past the right border
  // at the largest shift. A negative seed would move it right and open a gap.
  const shift = -((seed * 137) % 360);
  // Four icon colours against six looks repeat together after twelve seeds. The icon's square of
  // 200 has a diagonal of about 283, so it fits in the disc of 292.
  return svg(
    1024,
    576,
    `<defs>${gradient("sky", sky)}</defs>`,
    box(0, 0, 1024, 576, "url(#sky)"),
    at(shift, 400, 1.36, city(light)),
    path("M0 500c240-60 620-70 1024 10v66H0z", hill),
    circle(512, 270, 146, "#0c203e", `opacity=".14"`),
    circle(512, 260, 146, colours.white, `opacity=".94"`),
    sign(
      icon,
      412,
      160,
      200,
      [colours.plum, colours.river, colours.moss, colours.ink][seed % 4] ?? colours.ink,
    ),
  );
}
