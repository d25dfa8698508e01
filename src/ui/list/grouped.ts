import type { ViewStyle } from "react-native";
import type { ThemeStyles } from "@/common";

/** A row's position in its framed group: the first, one between, the last, or the only one. */
export type GroupPosition = "up" | "middle" | "down" | "only" | "none";

export function positionOf(index: number, count: number): GroupPosition {
  if (count === 1) return "only";
  if (index === 0) return "up";
  return index === count - 1 ? "down" : "middle";
}

/** The borders of a row in its group. Neighbours share a line. */
export function groupedFrame(position: GroupPosition | undefined, { shapes }: ThemeStyles): ViewStyle {
  if (position === "none") return {};
  const isFirst = position === "up" || position === "only";
  const isLast = position === "down" || position === "only";
  return {
    borderWidth: 1,
    borderTopWidth: isFirst ? 1 : 0,
    borderColor: shapes.lighterSemitransparentBorder,
    borderTopLeftRadius: isFirst ? 20 : 0,
    borderTopRightRadius: isFirst ? 20 : 0,
    borderBottomLeftRadius: isLast ? 20 : 0,
    borderBottomRightRadius: isLast ? 20 : 0,
  };
}
