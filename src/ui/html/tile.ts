import type { ViewStyle } from "react-native";
import { Common } from "@/common";

/** A large picture or a frame, sixteen by nine; a bit smaller within a bulleted list. */
export function tileStyle({ inul }: Record<string, string>): ViewStyle {
  const isInList = Number(inul) > 0;
  const width = Common.scaleWidth - (isInList ? 80 : 60);
  const height = Math.floor((9 * Common.scaleWidth) / 16) - (isInList ? 15 : 0);
  return {
    width,
    // Smaller in a table's cell.
    maxWidth: "100%",
    aspectRatio: width / height,
    alignSelf: "center",
    marginBottom: 10,
    borderRadius: 8,
    overflow: "hidden",
  };
}
