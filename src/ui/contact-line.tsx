import { type PictureName, pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { openLink } from "@/services/links";
import { CachedSvgImage } from "./icon";
import { Pressable } from "./pressable";
import { Text } from "./text";

interface Props {
  icon: PictureName;
  /** What a touch opens in another app. */
  link?: string;
  children: ReactNode;
}

/** A way to reach somebody: an address, a telephone number, an e-mail address. */
export function ContactLine({ icon, link, children }: Props) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      style={styles.line}
      disabled={!link}
      role={link ? "link" : undefined}
      onPress={() => link && openLink(link)}
    >
      <CachedSvgImage pngSource={pictures[icon]} style={styles.icon} tintColor={buttonColors.icons} />
      <Text kind="body" style={styles.text}>
        {children}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 15, paddingVertical: 6 },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
});
