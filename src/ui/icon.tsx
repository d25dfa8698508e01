import { type PictureName, pictures } from "@assets/pictures";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useCurrentTheme } from "@/services/context";

interface Props {
  pngSource: ImageSourcePropType;
  /** The icon's box; its width and height size the picture too. */
  style?: StyleProp<ViewStyle>;
  /** Replaces the colour of every visible pixel. */
  tintColor?: string;
  resizeMode?: "contain" | "cover" | "stretch" | "center";
}

interface IconProps extends Omit<Props, "pngSource"> {
  /** One of the app's own by its name, or any other. */
  picture: PictureName | ImageSourcePropType;
}

/** An icon in one colour, which is the theme's unless another one is given. */
export function Icon({ picture, ...look }: IconProps) {
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  return (
    <CachedSvgImage
      pngSource={typeof picture === "string" ? pictures[picture] : picture}
      tintColor={icons}
      {...look}
    />
  );
}

/** An icon as it was drawn. It is decoration: what it means is said by the control or the text that it belongs to. */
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
