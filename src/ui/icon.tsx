import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

interface Props {
  pngSource: ImageSourcePropType;
  /** The icon's box; its width and height size the picture too. */
  style?: StyleProp<ViewStyle>;
  /** Replaces the colour of every visible pixel. */
  tintColor?: string;
  resizeMode?: "contain" | "cover" | "stretch" | "center";
}

/** Every icon of the app. It is decoration: what it means is said by the control or the text that it belongs to. */
export function CachedSvgImage({ pngSource, style, tintColor, resizeMode = "contain" }: Props) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style} aria-hidden>
      <Image
        source={pngSource}
        style={{ width, height } as ImageStyle}
        tintColor={tintColor}
        resizeMode={resizeMode}
        accessible={false}
      />
    </View>
  );
}
