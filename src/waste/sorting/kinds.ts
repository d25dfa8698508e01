import { type PictureName, pictures } from "@assets/pictures";
import type { ThemeStyles } from "@/common";
import { byKey, list, number, type Read, record, text } from "@/services/replies";

const textsIn = byKey(text);

/** The lines of a list, also the empty ones, or a single line. */
const lines = (sent: unknown, faults: string[]): string[] =>
  sent && typeof sent === "object" ? Object.values(textsIn(sent, faults)) : list(text)(sent, faults);

/** A list or a single line as JSON, or the line as plain text. */
function rules(sent: unknown, faults: string[]) {
  try {
    return lines(typeof sent === "string" ? JSON.parse(sent) : sent, faults);
  } catch {
    return lines(sent, faults);
  }
}

/** A kind of waste. */
export const kind = record(
  { id: number, name: text },
  {
    allowed: rules,
    allowed_title: text,
    disallowed: rules,
    disallowed_title: text,
    throw_to: rules,
    throw_to_title: text,
  },
);
export interface Kind extends Read<typeof kind> {}

/** By the city's numbers for kinds of waste. They are the same by day and by night. */
const colours: Record<number, string> = {
  1: "#D9D9D9",
  2: "#85D249",
  3: "#FFE400",
  4: "#2EBCF6",
  5: "#7E7E7E",
  6: "#A3EA6E",
  7: "#4C5770",
  8: "#FFE400",
  9: "#D85E41",
  10: "#7E5966",
  11: "#D9D9D9",
  12: "#F3F9FE",
  13: "#39a995",
};

export const getTypeColor = (typeId: number, { fontColors }: ThemeStyles) =>
  colours[typeId] ?? fontColors.gray;

export function getTypeIcon(typeId: number) {
  const icon = `waste/type-${typeId}`;
  return pictures[icon in pictures ? (icon as PictureName) : "waste/types"];
}
