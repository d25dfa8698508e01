import type { ViewStyle } from "react-native";
import { Common } from "@/common";

/**
 * A large picture or a frame, as wide as the text; a bit smaller within a bulleted list. It is sixteen by nine, until a picture
 * shows its own proportions.
 */
export function tileStyle({ inul }: Record<string, string>): ViewStyle {
  const isInList = Number(inul) > 0;
  return {
    width: Common.scaleWidth - (isInList ? 60 : 40),
    // Smaller in a table's cell.
    maxWidth: "100%",
    aspectRatio: 16 / 9,
    alignSelf: "center",
    marginBottom: 10,
    borderRadius: 8,
    overflow: "hidden",
  };
}
