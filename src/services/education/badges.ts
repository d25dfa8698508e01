import { subjects } from "./subjects";

/** How a subject looks: its label, its colour, the colour at 20 %, and the names of two icons. */
export type LectionBadge = readonly [label: string, color: string, pale: string, ...icons: string[]];

/** By the number of the group, from 1. */
const colors = [
  [255, 116, 72],
  [72, 178, 255],
  [98, 255, 142],
  [125, 117, 182],
  [255, 113, 113],
  [169, 169, 169],
  [235, 127, 0],
  [56, 184, 212],
  [186, 65, 215],
  [121, 65, 45],
  [69, 103, 87],
  [187, 169, 96],
] as const;

function badge(group: number, label: string): LectionBadge {
  const color = colors[group - 1] ?? [0, 0, 0];
  const digits = color.map((part) => part.toString(16).padStart(2, "0").toUpperCase());
  const icons = [1, 2].map((number) => `icon${group}_${number}.svg`);
  return [label, `#${digits.join("")}`, `rgba(${color.join(", ")}, 0.2)`, ...icons];
}

const badges = new Map(
  subjects.flatMap(([group, label, ...names]) => {
    const shared = badge(group, label);
    return names.map((name) => [name, shared] as const);
  }),
);

/** Without capital letters and signs, which schools use as they like. */
const wordsOf = (name: string) => name.toLowerCase().match(/[\p{L}\d]+/gu) ?? [];

/** Of names that differ in nothing else, the first one counts. */
const byWords = new Map([...badges].reverse().map(([name, badge]) => [wordsOf(name).join(" "), badge]));

/** A school may call its subject otherwise than all others: then the longest beginning that is a known name counts. */
export function badgeOf(name: string): LectionBadge | undefined {
  const words = wordsOf(name);
  let found = badges.get(name);
  for (let length = words.length; length > 0 && !found; length--)
    found = byWords.get(words.slice(0, length).join(" "));
  return found;
}
