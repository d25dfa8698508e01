// biome-ignore-all lint/suspicious/noArrayIndexKey: a picture can stand there twice
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pager } from "../pager";
import { PlaceholderImage } from "./remote-image";

interface Props {
  sources: readonly { uri?: string }[];
  width: number;
  height: number;
}

/** Pictures to swipe, with a dot for each. */
export function PicturePager({ sources, width, height }: Props) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const [shown, setShown] = useState(0);
  return (
    <View style={{ width, height }}>
      <Pager pageWidth={width} onPage={setShown}>
        {sources.map((source, index) => (
          <PlaceholderImage
            key={index}
            source={source}
            style={styles.picture}
            label={`${index + 1} / ${sources.length}`}
          />
        ))}
      </Pager>
      {sources.length > 1 && (
        <View style={styles.dots} aria-hidden>
          {sources.map((_, index) => (
            <View
              key={index}
              style={[styles.dot, { backgroundColor: index === shown ? buttonColors.icons : shapes.white }]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", height: "100%" },
  dots: {
    position: "absolute",
    bottom: 10,
    alignSelf: "center",
    flexDirection: "row",
    gap: 8,
    pointerEvents: "none",
  },
  dot: { width: 9, height: 9, borderRadius: 5, boxShadow: "0 0 3px rgba(0, 0, 0, 0.5)" },
});
