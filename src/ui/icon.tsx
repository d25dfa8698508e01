import { type PictureName, pictures } from "@assets/pictures";
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, View } from "react-native";
import { TintedPicture } from "@/platform/icon";
import { useCurrentTheme } from "@/services/context";

interface IconProps {
  /** The name of one of the app's own pictures, or any other picture. */
  picture: PictureName | ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  /** Replaces the colour of every visible pixel. */
  tintColor?: string;
  /** What it tells, for screen readers. Leave it out where a text says it already. */
  label?: string;
}

/** An icon in the theme's colour, or in `tintColor`. */
export function Icon({ picture, style, tintColor, label }: IconProps) {
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  const source = typeof picture === "string" ? pictures[picture] : picture;
  const drawn = <TintedPicture source={source} tintColor={tintColor ?? icons} style={style} />;
  if (!label) return drawn;
  return (
    // Android would leave out a view that draws nothing itself, and its label with it.
    <View role="img" aria-label={label} collapsable={false}>
      {drawn}
    </View>
  );
}

interface Props {
  pngSource: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
}

/** An icon in its own colours. Screen readers skip it: the control or the text beside it says what it means. */
export const CachedSvgImage = ({ pngSource, style }: Props) => (
  <Image source={pngSource} style={style} resizeMode="contain" aria-hidden />
);
