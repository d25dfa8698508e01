import { type PictureName, pictures } from "@assets/pictures";
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from "react-native";
import { TintedPicture } from "@/platform/icon";
import { useCurrentTheme } from "@/services/context";

interface IconProps {
  /** One of the app's own by its name, or any other. */
  picture: PictureName | ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  /** Replaces the colour of every visible pixel. */
  tintColor?: string;
}

/** An icon in one colour, which is the theme's unless another one is given. */
export function Icon({ picture, style, tintColor }: IconProps) {
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  const source = typeof picture === "string" ? pictures[picture] : picture;
  return <TintedPicture source={source} tintColor={tintColor ?? icons} style={style} />;
}

interface Props {
  pngSource: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
}

/** An icon as it was drawn. It is decoration: what it means is said by the control or the text that it belongs to. */
export const CachedSvgImage = ({ pngSource, style }: Props) => (
  <Image source={pngSource} style={style} resizeMode="contain" aria-hidden />
);
