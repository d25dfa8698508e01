import { Pressable, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { usePictureSource } from "@/services/display";
import { openGallery } from "@/ui/media";
import { PicturePager } from "@/ui/picture-pager";
import { PlaceholderImage } from "@/ui/remote-image";
import { LayoutStyles } from "@/ui/styles";

/** Photos, as paths on the city's web site. */
interface Props {
  paths: readonly string[];
}

export function PhotoPager({ paths }: Props) {
  return (
    <View style={styles.pager}>
      <PicturePager
        sources={paths.map((path) => ({ uri: settings.web + path }))}
        width={LayoutStyles.get().fieldsContainer.width}
        height={200 * Common.scale}
      />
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
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 12, marginTop: 24 },
  thumbnail: { width: "27%", height: 100, marginHorizontal: "3%" },
  photo: { width: "100%", height: "100%", borderRadius: 8 },
});
