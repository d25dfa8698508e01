import type { CustomBlockRenderer } from "@native-html/render";
import { Image, Pressable, type ViewStyle } from "react-native";
import { useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { filterUrlFromNbsp } from "@/services/text";
import { openGallery } from "../media";
import { PlaceholderImage } from "../picture/remote-image";
import { sharedStyles } from "../styles";
import { useHost } from "./host";
import { tileStyle } from "./tile";

const LARGEST_SIGN = 50;

/** A small picture stands in the text; any other is a tile that opens the gallery. */
export const Picture: CustomBlockRenderer = ({ tnode: { attributes } }) => {
  const { src, alt } = attributes;
  const width = pointsOf(attributes.width);
  const height = pointsOf(attributes.height);
  if (!src) return null;
  if (Math.min(width ?? Infinity, height ?? Infinity) <= LARGEST_SIGN) {
    // With only one of them, Android would draw nothing.
    const size = { width: width ?? height, height: height ?? width };
    return <Image source={{ uri: src }} alt={alt} style={{ ...size, margin: 5 }} resizeMode="contain" />;
  }
  return <PictureTile address={src} alt={alt} style={tileStyle(attributes)} />;
};

/** A size in percent doesn't count. */
const pointsOf = (size = "") => (size.includes("%") ? undefined : Number.parseInt(size, 10) || undefined);

function PictureTile({ address, alt, style }: { address: string; alt?: string; style: ViewStyle }) {
  const { t } = useLang("common");
  const host = useHost();
  const source = usePictureSource()(filterUrlFromNbsp(address));
  const open = () => {
    openGallery({ gallery: [{ title: "", name: source.uri }], index: 0 }, () => {
      host.current.galleryCloseCBDirect?.();
      host.current.galleryCloseCB?.();
    });
    host.current.galleryOpenCBDirect?.();
  };
  return (
    <Pressable role="button" aria-label={alt || t.text("acc_picture")} onPress={open} style={style}>
      <PlaceholderImage
        whole
        source={source}
        style={[sharedStyles.both100, { backgroundColor: "transparent" }]}
      />
    </Pressable>
  );
}
