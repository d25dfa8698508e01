import { circle, colours, gradient, label, path, sign, svg } from "./kit";

/** The operators of buses and trams. */
export const authority = svg(
  260,
  260,
  `<defs>${gradient("ground", [colours.river, colours.ink, "#5a2f57"], "across")}</defs>`,
  circle(130, 130, 124, "url(#ground)", `stroke="#fff" stroke-width="8"`),
  circle(130, 130, 112, "none", `stroke="#94effd" stroke-width="3"`),
  sign("bus", 80, 38, 100, colours.white, "fill"),
  label("JTR", 130, 178, [62], colours.white),
);

/** Seen from above, on its way to the upper edge. The number of its line lies over the middle. */
export const vehicle = (colour: string) =>
  svg(
    50,
    50,
    path("M25 1l9 11H16z", colour, `stroke="#fff" stroke-width="2" stroke-linejoin="round"`),
    circle(25, 24, 18, colour, `stroke="#fff" stroke-width="2"`),
    path("M25 3.500l7 9H18z", colour),
  );

export const line = (name: string) =>
  svg(30, 30, circle(15, 15, 13, colours.white), label(name, 15, 15, [17, 15, 12], colours.night));

const looks = {
  ahead: { ground: colours.white, ink: colours.night, rim: "#2b7a99" },
  current: { ground: "#d8372a", ink: colours.white, rim: colours.white },
  passed: { ground: "#8b95a1", ink: colours.white, rim: colours.white },
};

/** The stops of a way, by their number. */
export function pathStops(look: keyof typeof looks, most: number) {
  const { ground, ink, rim } = looks[look];
  const rows: Record<string, string> = {};
  for (let number = 1; number <= most; number++)
    rows[`${look}-${number}`] = svg(
      26,
      26,
      circle(13, 13, 11.5, ground, `stroke="${rim}" stroke-width="2"`),
      label(number, 13, 13, [14, 12, 9.5], ink),
    );
  return rows;
}
