import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { openLink } from "@/services/links";
import { Pressable } from "./button/pressable";
import { Icon } from "./icon";
import { Text } from "./text";

interface Props {
  icon: PictureName;
  /** Opened in another app when the line is pressed. */
  link?: string;
  children: ReactNode;
}

/** An address, a telephone number or an e-mail address, behind its icon. */
export function ContactLine({ icon, link, children }: Props) {
  const line = (
    <>
      <Icon picture={icon} style={styles.icon} />
      <Text kind="body" style={styles.text}>
        {children}
      </Text>
    </>
  );
  if (!link) return <View style={styles.line}>{line}</View>;
  return (
    <Pressable style={styles.line} role="link" onPress={() => openLink(link)}>
      {line}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 15, paddingVertical: 6 },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
});
