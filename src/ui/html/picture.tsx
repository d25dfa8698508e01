import type { CustomBlockRenderer } from "@native-html/render";
import { Image, Pressable, StyleSheet } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { openGallery } from "../media";
import { PlaceholderImage } from "../remote-image";
import { sharedStyles } from "../styles";
import { useHost } from "./host";
import { tileSize } from "./tile-size";

const LARGEST_SIGN = 50;

/** A small picture stands in the text; any other is a tile that opens the gallery. */
export const Picture: CustomBlockRenderer = ({ tnode: { attributes } }) => {
  const { src, alt } = attributes;
  const width = Number.parseInt(attributes.width ?? "", 10) || undefined;
  const height = Number.parseInt(attributes.height ?? "", 10) || undefined;
  if (!src) return null;
  if (Math.min(width ?? Infinity, height ?? Infinity) <= LARGEST_SIGN)
    return (
      <Image source={{ uri: src }} alt={alt} style={{ width, height, margin: 5 }} resizeMode="contain" />
    );
  return <PictureTile address={src} alt={alt} size={tileSize(attributes)} />;
};

function PictureTile({ address, alt, size }: { address: string; alt?: string; size: object }) {
  const { t } = useLang("common");
  const host = useHost();
  const source = Common.tools.adjustImageQualitySource(
    Common.tools.filterUrlFromNbsp(address),
    Common.imageQuality,
  );
  const open = () => {
    openGallery({ gallery: [{ title: "", name: source.uri }], index: 0 }, () => {
      host.current.galleryCloseCBDirect?.();
      host.current.galleryCloseCB?.();
    });
    host.current.galleryOpenCBDirect?.();
  };
  return (
    <Pressable
      role="button"
      aria-label={alt || t.text("acc_picture")}
      onPress={open}
      style={[styles.tile, size]}
    >
      <PlaceholderImage source={source} style={sharedStyles.both100} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { maxWidth: "100%", alignSelf: "center", marginBottom: 10, borderRadius: 8, overflow: "hidden" },
});
