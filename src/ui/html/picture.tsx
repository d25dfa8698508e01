import type { CustomBlockRenderer, TNode } from "@native-html/render";
import { useState } from "react";
import { Image, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { filterUrlFromNbsp } from "@/services/text";
import { Icon } from "../icon";
import { openGallery } from "../media";
import { PlaceholderImage } from "../picture/remote-image";
import { sharedStyles } from "../styles";
import { Text } from "../text";
import { useHost } from "./host";
import { tileStyle } from "./tile";

const LARGEST_SIGN = 50;
/** A picture of this size shows nothing. It is there to tell the sender that the text was opened. */
const LARGEST_SPY = 3;

/** Whether a press on the picture follows a link around it. */
const isLink = ({ parent }: TNode): boolean =>
  Boolean(parent && ((parent.tagName === "a" && parent.attributes.href) || isLink(parent)));

/** A small picture stands in the text; any other is a tile that opens the gallery. */
export const Picture: CustomBlockRenderer = ({ tnode }) => {
  const { attributes } = tnode;
  const { src, alt } = attributes;
  const { loadsOnTap, setQuestion } = useHost().current;
  const [isTapped, setTapped] = useState(false);
  const width = pointsOf(attributes.width);
  const height = pointsOf(attributes.height);
  if (!src) return null;
  const side = Math.min(width ?? Infinity, height ?? Infinity);
  const isSign = side <= LARGEST_SIGN;
  if (loadsOnTap && !isTapped && !src.startsWith("data:"))
    return side > LARGEST_SPY ? (
      <Closed isSign={isSign} alt={alt} style={tileStyle(attributes)} onPress={() => setTapped(true)} />
    ) : null;
  if (isSign) {
    // With only one of them, Android would draw nothing.
    const size = { width: width ?? height, height: height ?? width };
    return <Image source={{ uri: src }} alt={alt} style={[styles.small, size]} resizeMode="contain" />;
  }
  const shape = width && height ? width / height : undefined;
  return (
    <PictureTile
      address={src}
      alt={alt}
      shape={shape}
      style={tileStyle(attributes)}
      isInLink={Boolean(setQuestion) && isLink(tnode)}
    />
  );
};

/** A size in percent doesn't count. */
const pointsOf = (size = "") => (size.includes("%") ? undefined : Number.parseInt(size, 10) || undefined);

interface ClosedProps {
  isSign: boolean;
  alt?: string;
  style: ViewStyle;
  onPress: () => void;
}

/** Stands in place of a picture that loads only when it is tapped. */
function Closed({ isSign, alt, style, onPress }: ClosedProps) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  const show = t.text("show_picture");
  return (
    <Pressable
      role="button"
      aria-label={alt ? `${show}: ${alt}` : show}
      onPress={onPress}
      style={[isSign ? styles.sign : style, styles.closed, { backgroundColor: shapes.semitransparentBorder }]}
    >
      <Icon picture="placeholder/picture" style={styles.icon} tintColor={shapes.skeletonTintColor} />
      {!isSign && <Text colour="light">{show}</Text>}
    </Pressable>
  );
}

interface TileProps {
  address: string;
  alt?: string;
  /** Width by height, if the text says it. Otherwise the picture itself does, once it has loaded. */
  shape?: number;
  style: ViewStyle;
  /** It takes no presses itself. */
  isInLink: boolean;
}

function PictureTile({ address, alt, shape, style, isInLink }: TileProps) {
  const [aspectRatio, setShape] = useState(shape);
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
  const label = alt || t.text("acc_picture");
  const box = [style, { aspectRatio: aspectRatio ?? style.aspectRatio }];
  const picture = (
    <PlaceholderImage
      whole
      onShape={setShape}
      source={source}
      style={[sharedStyles.both100, { backgroundColor: "transparent" }]}
    />
  );
  if (isInLink)
    return (
      // Not a stop of its own for screen readers, or the link around it would have no name.
      <View role="img" aria-label={label} collapsable={false} style={box}>
        {picture}
      </View>
    );
  return (
    <Pressable role="button" aria-label={label} onPress={open} style={box}>
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // A strip of logos is wider than a phone.
  small: { maxWidth: "96%", margin: 5 },
  closed: { alignItems: "center", justifyContent: "center", gap: 8 },
  sign: { width: 44, height: 44, margin: 5, borderRadius: 8 },
  icon: { width: 32, height: 32 },
});
