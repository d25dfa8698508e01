import { type PictureName, pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { Text } from "@/ui/text";

interface Props {
  icon?: PictureName;
  /** Below each other. */
  names: readonly string[];
  /** For a row that opens and shuts. */
  isOpen?: boolean;
  onPress: () => void;
}

/** A child, or somebody who may fetch one. */
export function PersonRow({ icon = "common/person", names, isOpen, onPress }: Props) {
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  return (
    <Pressable role="button" aria-expanded={isOpen} style={styles.row} onPress={onPress}>
      <CachedSvgImage pngSource={pictures[icon]} style={styles.person} tintColor={icons} />
      <View style={styles.names} ref={Common.occludeView}>
        {names.map((name) => (
          <Text key={name} kind="body">
            {name}
          </Text>
        ))}
      </View>
      {isOpen !== undefined && (
        <CachedSvgImage
          pngSource={pictures[isOpen ? "common/minus" : "common/plus"]}
          style={styles.sign}
          tintColor={icons}
        />
      )}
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
  names: { flex: 1 },
  sign: { width: 20, height: 20 },
});
