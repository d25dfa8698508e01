import { box, circle, colours, gradient, path, sign, svg } from "./kit";

/** A pin whose tip is in the middle of the lower edge, with an icon that says what stands there. */
export const pin = (icon: string, colour: string) =>
  svg(
    50,
    50,
    path(
      "M25 48.500c-1.200 0-2.100-.6-2.800-1.500C18.800 42.300 8 32 8 19.500a17 17 0 0 1 34 0C42 32 31.200 42.300 27.800 47c-.7.900-1.600 1.500-2.800 1.500z",
      colour,
      `stroke="#fff" stroke-width="2"`,
    ),
    circle(25, 19.5, 12.5, colours.white),
    sign(icon, 15.5, 10, 19, colour, "fill"),
  );

/** One place on a map. The hole is clear, so that the pin keeps its shape where a screen tints it. */
export const place = svg(
  56,
  90,
  `<path fill-rule="evenodd" fill="${colours.plum}" stroke="#fff" stroke-width="3" d="M28 86c-2 0-3.300-1.200-4.200-2.800C17.500 70 3 52 3 29.500a25 25 0 0 1 50 0C53 52 38.500 70 32.200 83.200 31.300 84.800 30 86 28 86zM28 18.500a11 11 0 1 0 0 22 11 11 0 0 0 0-22z"/>`,
);

/** The user's position. */
export const own = svg(
  30,
  30,
  circle(15, 15, 14, "#2b7fff", `fill-opacity=".25"`),
  circle(15, 15, 8, "#2b7fff", `stroke="#fff" stroke-width="2"`),
);

const cluster = (text: string, colour: string) => {
  const size = [20, 18, 15, 13][text.length - 1] ?? 13;
  return svg(
    50,
    50,
    circle(25, 25, 23, colour, `fill-opacity=".3"`),
    circle(25, 25, 18, colour, `stroke="#fff" stroke-width="2"`),
    `<text x="25" y="${25 + size * 0.36}" text-anchor="middle" font-family="Overpass" font-weight="700" font-size="${size}" fill="#fff">${text}</text>`,
  );
};

/**
 * The pictures of clusters: one for each count up to `exact`. Higher counts share the next picture of `shared`, which
 * is named by its highest count and shows which number is exceeded.
 */
export function clusters(exact: number, shared: number[], colour: string) {
  const rows: Record<string, string> = {};
  for (let count = 1; count <= exact; count++) rows[count] = cluster(String(count), colour);
  for (const [index, count] of shared.entries())
    rows[count] = cluster(`${shared[index - 1] ?? exact}+`, colour);
  return rows;
}

/** The round button that opens what a map is most used for. */
export const bigButton = (icon: string, [light, dark]: [string, string], ...more: string[]) =>
  svg(
    90,
    90,
    `<defs>${gradient("ground", [light, dark], "across")}</defs>`,
    circle(45, 47, 40, "#0c203e", `fill-opacity=".18"`),
    circle(45, 44, 39, "url(#ground)", `stroke="#fff" stroke-width="2"`),
    sign(icon, 22, 18, 46, colours.white),
    ...more,
  );

/** The same button for adding something. */
export const addButton = (icon: string, [light, dark]: [string, string]) =>
  bigButton(
    icon,
    [light, dark],
    circle(66, 66, 12, colours.white),
    box(59.5, 64.7, 13, 2.6, dark, 1.3),
    box(64.7, 59.5, 2.6, 13, dark, 1.3),
  );
