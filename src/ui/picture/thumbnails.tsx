import { Pressable, StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { usePictureSource } from "@/services/display";
import { openGallery } from "../media";
import { PlaceholderImage } from "./remote-image";

const IN_A_ROW = 3;

/** Small photos of the city's web site side by side, from edge to edge; each one opens the gallery. */
export function Thumbnails({ paths }: { paths: readonly string[] }) {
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
          style={[styles.thumbnail, index % IN_A_ROW > 0 && styles.next]}
        >
          <PlaceholderImage source={source} style={styles.photo} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 12, marginTop: 24 },
  thumbnail: { width: "30%", height: 100 },
  next: { marginLeft: "5%" },
  photo: { width: "100%", height: "100%", borderRadius: 8 },
});
