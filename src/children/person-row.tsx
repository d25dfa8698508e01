import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

interface Props {
  icon?: PictureName;
  /** Shown below each other. */
  names: readonly string[];
  /** Only for a row that opens and closes. */
  isOpen?: boolean;
  /** For a person whose permission isn't valid yet. */
  isFaint?: boolean;
  /** Shown below the names. */
  children?: ReactNode;
  onPress: () => void;
}

/** A member of the family, or a person who may fetch a child. */
export function PersonRow({ icon = "common/person", names, isOpen, isFaint, children, onPress }: Props) {
  return (
    <Pressable role="button" aria-expanded={isOpen} style={styles.row} onPress={onPress}>
      <Icon picture={icon} style={[styles.person, isFaint && styles.faint]} />
      <View style={styles.texts}>
        {names.map((name) => (
          <Text key={name} kind="body">
            {name}
          </Text>
        ))}
        {children}
      </View>
      {isOpen !== undefined && <Icon picture={isOpen ? "common/minus" : "common/plus"} style={styles.sign} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  person: { width: 36, height: 36 },
  faint: { opacity: 0.33 },
  texts: { flex: 1 },
  sign: { width: 20, height: 20 },
});
