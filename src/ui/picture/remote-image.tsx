import { Image, type ImageProps, type ImageStyle } from "expo-image";
import { useEffect, useState } from "react";
import { type ImageSourcePropType, type StyleProp, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Icon } from "../icon";
import { useIsThere } from "../screen/use-screen";

const RETRY_AFTER = 3000;

/** A picture that is loaded again after a failure, as long as its screen is in front. */
export function PersistentImage({ onError, ...props }: ImageProps) {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<number>();
  const isThere = useIsThere();
  useEffect(() => {
    if (failed !== attempt) return;
    const retry = setInterval(() => isThere() && setAttempt(attempt + 1), RETRY_AFTER);
    return () => clearInterval(retry);
  }, [failed, attempt, isThere]);
  return (
    <Image
      key={attempt}
      cachePolicy="disk"
      transition={200}
      {...props}
      onError={(event) => {
        setFailed(attempt);
        onError?.(event);
      }}
    />
  );
}

interface PlaceholderImageProps {
  source: ImageSourcePropType | { uri?: string };
  style?: StyleProp<ImageStyle>;
  /** Says what the picture shows. Without it the picture is decoration. */
  label?: string;
  /** Shows all of the picture, in place of filling the box. */
  whole?: boolean;
  /** Called with the width by the height of a whole picture, once it has loaded. */
  onShape?: (shape: number) => void;
}

/** A picture over a neutral one, which shows until the picture has loaded. */
export function PlaceholderImage({ source, style, label, whole, onShape }: PlaceholderImageProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { uri } = source as { uri?: string };
  const [loaded, setLoaded] = useState<string>();
  // The neutral one would show beside a picture that doesn't fill the box.
  const isAlone = whole && loaded === uri && Boolean(uri);
  return (
    <View
      style={[!isAlone && { backgroundColor: shapes.semitransparentBorder }, style, styles.box]}
      accessible={Boolean(label)}
      role="img"
      aria-label={label}
      aria-hidden={!label}
    >
      {!isAlone && (
        <Icon picture="placeholder/picture" style={styles.neutral} tintColor={shapes.skeletonTintColor} />
      )}
      <PersistentImage
        source={source as { uri: string }}
        style={StyleSheet.absoluteFill}
        contentFit={whole ? "contain" : "cover"}
        onLoad={
          whole
            ? ({ source: { width, height } }) => {
                setLoaded(uri);
                if (width && height) onShape?.(width / height);
              }
            : undefined
        }
      />
    </View>
  );
}

/** Asks the city for the whole picture on a blurred ground of this size: on a poster, the edges say when and where. */
export const onBlurredGround = ({ uri }: { uri: string }, height = 300) => ({
  uri: `${uri}?blurWidth=750&blurHeight=${height}`,
});

interface CachedRemoteImageProps {
  source: { uri: string };
  style?: StyleProp<ImageStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  label?: string;
}

/**
 * A picture of the city's server. It keeps the address with which it began, so that a list that is drawn anew loads nothing
 * twice. Another picture in the same place needs another `key`.
 */
export function CachedRemoteImage({ source, style, imageStyle, label }: CachedRemoteImageProps) {
  const [whole] = useState(() => onBlurredGround(source));
  return <PlaceholderImage source={whole} style={[style, imageStyle]} label={label} />;
}

const styles = StyleSheet.create({
  box: { overflow: "hidden", alignItems: "center", justifyContent: "center" },
  neutral: { width: "40%", height: "40%", maxWidth: 64, maxHeight: 64 },
});
