import { existsSync, readFileSync } from "node:fs";

export type Weight = "regular" | "bold" | "fill" | "duotone";

/**
 * The lines of an icon of the family, in a square of 256 units, without a colour of their own.
 * What the family lacks is in icons/, drawn to its rules: lines 16 wide with round ends, areas at a fifth.
 */
export function iconLines(name: string, weight: Weight = "duotone") {
  const own = `artwork/icons/${name}.svg`;
  const file = weight === "regular" ? name : `${name}-${weight}`;
  const family = `node_modules/@phosphor-icons/core/assets/${weight}/${file}.svg`;
  return readFileSync(existsSync(own) ? own : family, "utf8").replace(/^<svg[^>]*>|<\/svg>\s*$/g, "");
}
