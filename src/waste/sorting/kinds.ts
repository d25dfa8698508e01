import { type PictureName, pictures } from "@assets/pictures";
import type { ThemeStyles } from "@/common";
import type { Id } from "@/services/values";

/** A kind of waste as the city sends it, with lists in the form of texts. */
export interface SentKind {
  id: Id;
  name: string;
  allowed: string;
  allowed_title?: string | null;
  disallowed: string;
  disallowed_title?: string | null;
  /** A list or a single place as JSON, or the place as plain text. */
  throw_to: string;
  throw_to_title?: string | null;
}

export interface Kind extends Omit<SentKind, "id" | "allowed" | "disallowed" | "throw_to"> {
  id: number;
  allowed: readonly string[];
  disallowed: readonly string[];
  throw_to: readonly string[];
}

/** Throws if a list can't be read: incomplete rules would be wrong. */
export const kindOf = (sent: SentKind): Kind => ({
  ...sent,
  id: Number(sent.id),
  // The icon still tells what it is.
  name: sent.name ?? "",
  allowed: JSON.parse(sent.allowed) ?? [],
  disallowed: JSON.parse(sent.disallowed) ?? [],
  throw_to: placesIn(sent.throw_to),
});

function placesIn(text: string): readonly string[] {
  try {
    return [JSON.parse(text) ?? []].flat().map(String);
  } catch {
    return text ? [text] : [];
  }
}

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
