import { type PictureName, pictures } from "@assets/pictures";
import { useCurrentTheme } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { CachedSvgImage } from "@/ui/icon";

interface Props {
  icon: PictureName;
  text: string;
  /** Opens something in another app. */
  onPress: () => unknown;
}

/** The way to a file or a page that a teacher has added. */
export function LinkButton({ icon, text, onPress }: Props) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <AppButton
      mode="framed"
      text={text}
      leftIcon={
        <CachedSvgImage
          pngSource={pictures[icon]}
          style={{ width: 22, height: 22 }}
          tintColor={buttonColors.icons}
        />
      }
      onPress={onPress}
    />
  );
}
