import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { openGallery } from "@/ui/media";
import { PlaceholderImage } from "@/ui/remote-image";
import { LayoutStyles } from "@/ui/styles";

/** Photos, as paths on the city's web site. */
interface Props {
  paths: readonly string[];
}

/** One photo after the other, with a dot for each. */
export function PhotoPager({ paths }: Props) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const [shown, setShown] = useState(0);
  const width = LayoutStyles.get().fieldsContainer.width;
  return (
    <View style={styles.pager}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {paths.map((path, i) => (
          <PlaceholderImage
            key={path}
            source={{ uri: settings.web + path }}
            style={{ width, height: 200 * Common.scale }}
            label={`${i + 1} / ${paths.length}`}
          />
        ))}
      </ScrollView>
      {paths.length > 1 && (
        <View style={styles.dots}>
          {paths.map((path, i) => (
            <View
              key={path}
              style={[
                styles.dot,
                { backgroundColor: i === shown ? buttonColors.icons : shapes.backgroundColorSemitransparent },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** Small photos side by side; each one opens the gallery. */
export function Thumbnails({ paths }: Props) {
  const sourceOf = usePictureSource();
  const sources = paths.map((path) => sourceOf(settings.web + path));
  const gallery = sources.map(({ uri }) => ({ name: uri }));
  return (
    <View style={styles.grid}>
      {sources.map((source, index) => (
        <Pressable
          key={source.uri}
          role="button"
          aria-label={`${index + 1} / ${paths.length}`}
          onPress={() => openGallery({ gallery, index })}
          style={styles.thumbnail}
        >
          <PlaceholderImage source={source} style={styles.photo} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: "hidden" },
  dots: {
    position: "absolute",
    bottom: 10,
    alignSelf: "center",
    flexDirection: "row",
    gap: 8,
    pointerEvents: "none",
  },
  dot: { width: 9, height: 9, borderRadius: 5, boxShadow: "0 0 3px rgba(0, 0, 0, 0.5)" },
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 12, marginTop: 24 },
  thumbnail: { width: "27%", height: 100, marginHorizontal: "3%" },
  photo: { width: "100%", height: "100%", borderRadius: 8 },
});
