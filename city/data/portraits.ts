/*
 * Draws six sitters as SVG, renders each to a PNG and keeps it as Base64 text under the sitter's
 * key; this happens once, while the module loads, and importers wait for it.
 */
import sharp from "sharp";
import { colours, gradient, svg } from "../../artwork/drawings/kit";
import { people, person } from "../../artwork/drawings/people";

/**
 * Overrides must follow the spread, or the base figure's hair and clothes would win. The keys
 * become those of portraits.
 */
const sitters = {
  mother: people.woman,
  father: people.man,
  kindergartener: people.girl,
  schoolboy: people.boy,
  schoolgirl: { ...people.woman, hair: "#33293a", clothes: colours.amber },
  neighbour: { ...people.man, hair: "#c9ced8", clothes: colours.leaf },
};

const draw = (sitter: (typeof sitters)[keyof typeof sitters]) =>
  svg(
    194,
    222,
    `<defs>${gradient("ground", ["#e6eef3", "#b9cbd8"])}</defs>`,
    '<path d="M0 0h194v222H0z" fill="url(#ground)"/>',
    person(1, 28, 1.6, sitter),
  );

/** The photos on resident cards: PNGs in Base64. */
export const portraits = Object.fromEntries(
  await Promise.all(
    Object.entries(sitters).map(async ([name, sitter]) => {
      const png = await sharp(Buffer.from(draw(sitter)))
        .png({ palette: true })
        .toBuffer();
      return [name, png.toString("base64")];
    }),
  ),
) as Record<keyof typeof sitters, string>;
