import type { PictureName } from "@assets/pictures";
import { StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Icon } from "../icon";

interface Props {
  picture: PictureName;
  /** For a field that can't be changed. */
  isOff?: boolean;
}

/** The icon at the start of a text field. */
export function FieldIcon({ picture, isOff }: Props) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Icon
      picture={picture}
      style={styles.icon}
      tintColor={isOff ? buttonColors.disabledGray : buttonColors.icons}
    />
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
