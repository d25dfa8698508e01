import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { IdList } from "@/platform/storage";
import { useLang } from "@/services/context";
import { type PictureAddress, usePictureSource } from "@/services/display";
import { sharePage } from "@/services/share";
import { setStored, useStoredIds } from "@/services/stored-ids";
import type { Id } from "@/services/values";
import { RoundButton } from "@/ui/button/round-button";
import { PlaceholderImage } from "@/ui/picture/remote-image";
import type { ContentPost } from "./post";

interface Props {
  /** The picture's address at the city. Without one, a neutral picture shows. */
  image?: PictureAddress;
  onClose: () => void;
  /** More round buttons, below the one to close the page. */
  children?: ReactNode;
}

/** The picture at the top of a page without a header, with round buttons on it. */
export function PictureHeader({ image, onClose, children }: Props) {
  const { t } = useLang("common");
  const sourceOf = usePictureSource();
  const size = { width: Common.scaleWidth, height: 240 * Common.scale };
  return (
    <View style={size}>
      <PlaceholderImage source={image ? sourceOf(image) : {}} style={size} />
      <View style={styles.buttons}>
        <RoundButton icon="common/close" label={t.text("back")} onPress={onClose} />
        {children}
      </View>
    </View>
  );
}

/** Adds something to the favourites, or removes it. */
export function StarButton({ list, id }: { list: IdList; id: Id }) {
  const { t } = useLang("articles");
  const ids = useStoredIds(list);
  const hasStar = Boolean(ids?.includes(String(id)));
  return (
    <RoundButton
      icon={hasStar ? "common/star-filled" : "common/star"}
      label={t.text(hasStar ? "acc_fav_add" : "acc_fav_rem")}
      isOn={hasStar}
      onPress={() => setStored(list, id, !hasStar)}
    />
  );
}

export function ShareButton({ post: { url, title } }: { post: ContentPost }) {
  const { t } = useLang("articles");
  return (
    <RoundButton
      icon="common/share"
      label={t.text("acc_share")}
      disabled={!url}
      onPress={() => url && sharePage(url, title)}
    />
  );
}

/** Shows a place on a map. Without `onPress` it is faint. */
export function PlaceButton({ onPress }: { onPress?: () => void }) {
  const { t } = useLang("articles");
  return (
    <RoundButton
      icon="common/location"
      label={t.text("acc_show_map")}
      disabled={!onPress}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ buttons: { position: "absolute", top: 12, right: 15, gap: 12 } });
