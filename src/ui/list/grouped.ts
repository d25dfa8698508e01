import type { ViewStyle } from "react-native";
import type { ThemeStyles } from "@/common";

/** A row's place in its framed group: the first, one between, the last, or the only one. */
export type Place = "up" | "middle" | "down" | "only" | "single" | "none";

/** The borders of a row in its group. Neighbours share a line. */
export function groupedFrame(place: Place | undefined, { shapes }: ThemeStyles): ViewStyle {
  if (place === "none") return {};
  const isAlone = place === "only" || place === "single";
  const [isFirst, isLast] = [isAlone || place === "up", isAlone || place === "down"];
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
