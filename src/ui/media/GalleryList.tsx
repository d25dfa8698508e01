import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { useTranslations } from "../answer/use-translations";
import { CloseButton } from "../button/round-button";
import { CachedRemoteImage } from "../picture/remote-image";
import { screen } from "../screen";
import { useTitleFocus } from "../screen/focus";
import { Ground } from "../screen/ground";
import { useScreen } from "../screen/use-screen";
import { Text } from "../text";
import { captionText } from "./caption";
import { type GalleryItem, openGallery } from "./host";
import { sampleGallery } from "./sample";

/** The pictures of an article, an event or an animal, one below the other; each one opens full screen. */
export default screen("GalleryList", ({ gallery }) => {
  const { leave } = useScreen();
  const [sample] = useState(() => sampleGallery(3));
  return (
    <Ground>
      <Pictures gallery={gallery ?? sample} />
      <WayOut onPress={leave} />
    </Ground>
  );
});

/** There is no title, so keyboard and screen reader begin at this button. */
const WayOut = ({ onPress }: { onPress: () => void }) => (
  <CloseButton ref={useTitleFocus().ref} onPress={onPress} />
);

function Pictures({ gallery }: { gallery: readonly GalleryItem[] }) {
  const read = useTranslations(gallery.map(({ title }) => title ?? undefined));
  const shown = gallery.map((item) => ({ ...item, title: read(item.title ?? undefined) }));
  return (
    <FlatList
      data={shown}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <Row item={item} onPress={() => openGallery({ gallery: shown, index })} />
      )}
      ItemSeparatorComponent={Gap}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

function Row({ item, onPress }: { item: GalleryItem; onPress: () => void }) {
  const { t } = useLang("common");
  const sourceOf = usePictureSource();
  const caption = captionText(item.title);
  return (
    <Pressable
      role="button"
      aria-label={caption || t.text("acc_picture")}
      onPress={onPress}
      style={styles.row}
    >
      <CachedRemoteImage key={item.name} source={sourceOf(item.name)} style={StyleSheet.absoluteFill} />
      {caption ? <Text style={styles.caption}>{caption}</Text> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  gap: { height: 20 },
  // A long caption makes more room for itself.
  row: { minHeight: 240, justifyContent: "flex-end" },
  caption: {
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: "rgba(1, 19, 44, 0.7)",
    color: "#ffffff",
    fontSize: 17,
    textAlign: "center",
  },
});
