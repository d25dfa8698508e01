import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { Pager } from "../pager";
import { PersistentImage } from "../picture/remote-image";
import { Text } from "../text";
import { Bar, useSingleTap } from "./bars";
import { shortCaption } from "./caption";
import { Waiting } from "./full-screen";
import type { GalleryOpenRequest } from "./host";
import { OrientationTools } from "./orientation-tools";

/** A second tap within this time belongs to the first. */
const PAIR = 300;
const NEXT_TOGGLE = 550;

/** Pictures that fill the screen, one after the other. */
export default function GalleryGalleryUniversalTopLevel({ gallery, index }: GalleryOpenRequest) {
  const [shown, setShown] = useState(index);
  const [width, setWidth] = useState(0);
  const bars = useBars();
  const [settled, setSettled] = useState<ReadonlySet<number>>(new Set());
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Pager pageWidth={width} firstPage={index} onlyNear onPage={setShown}>
          {gallery.map((item, place) => (
            <Picture
              // biome-ignore lint/suspicious/noArrayIndexKey: the pictures stay as they are, and one may come twice
              key={place}
              address={item.name}
              label={shortCaption(item.title) || `${place + 1} / ${gallery.length}`}
              mayLoad={place === shown || settled.has(shown)}
              onSettled={() => setSettled((others) => new Set(others).add(place))}
              onPress={bars.toggle}
            />
          ))}
        </Pager>
      )}
      <Bar edge="top" isShown={bars.areShown}>
        <Text style={styles.text}>{`${shown + 1} / ${gallery.length}`}</Text>
      </Bar>
      <Bar edge="bottom" isShown={bars.areShown}>
        <Text style={styles.text}>{shortCaption(gallery[shown]?.title)}</Text>
      </Bar>
      {Common.isOrientationToolsEnabled && <OrientationTools />}
    </View>
  );
}

function useBars() {
  const [areShown, setShown] = useState(true);
  const last = useRef(0);
  const toggle = useSingleTap(() => {
    if (Date.now() - last.current < NEXT_TOGGLE) return;
    last.current = Date.now();
    setShown((before) => !before);
  }, PAIR);
  return { areShown, toggle };
}

interface PictureProps {
  address: string;
  label: string;
  /** Pictures are large: the one on show comes first, then those beside it. */
  mayLoad: boolean;
  /** The picture has loaded, or can't be loaded. */
  onSettled: () => void;
  onPress: () => void;
}

function Picture({ address, label, mayLoad, onSettled, onPress }: PictureProps) {
  const [hasBegun, setBegun] = useState(mayLoad);
  if (mayLoad && !hasBegun) setBegun(true);
  const [isThere, setThere] = useState(false);
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.page}>
      {!isThere && <Waiting />}
      {hasBegun && (
        <PersistentImage
          source={{ uri: address }}
          style={StyleSheet.absoluteFill}
          contentFit="contain"
          // It may load now, though it is still out of sight.
          loading="eager"
          onLoad={() => {
            setThere(true);
            onSettled();
          }}
          onError={onSettled}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { padding: 20, color: "#ffffff", fontSize: 17, textAlign: "center" },
});
