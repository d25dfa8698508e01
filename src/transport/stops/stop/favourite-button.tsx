import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { favouriteIdOf, toggleFavourite, useFavourites } from "../favourites";

/** Adds a stop to the favourites, or removes it. */
export function FavouriteButton({ stop }: { stop: { native_ids?: string } }) {
  const { t } = useLang("transport");
  const { name } = useScreen();
  const id = favouriteIdOf(stop);
  const isKept = Boolean(useFavourites()?.includes(id ?? ""));
  return (
    <Pressable
      role="button"
      {...marked("aria-pressed", isKept)}
      disabled={!id}
      onPress={() => toggleFavourite(stop, name)}
      style={[styles.button, !id && styles.faint]}
    >
      <Icon picture={isKept ? "common/heart-filled" : "common/heart"} style={styles.heart} />
      <Text kind="small">{t.text(isKept ? "remove_from_favs" : "add_to_favs")}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  faint: { opacity: 0.4 },
  heart: { width: 22, height: 22 },
});
