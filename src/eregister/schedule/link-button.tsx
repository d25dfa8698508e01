import type { PictureName } from "@assets/pictures";
import { AppButton } from "@/ui/app-button";
import { Icon } from "@/ui/icon";

interface Props {
  icon: PictureName;
  text: string;
  /** Opens something in another app. */
  onPress: () => unknown;
}

/** The way to a file or a page that a teacher has added. */
export function LinkButton({ icon, text, onPress }: Props) {
  return (
    <AppButton
      mode="framed"
      text={text}
      leftIcon={<Icon picture={icon} style={{ width: 22, height: 22 }} />}
      onPress={onPress}
    />
  );
}
