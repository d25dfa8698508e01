import { pictures } from "@assets/pictures";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { marked } from "@/ui/marked";
import { Text } from "@/ui/text";
import { pages } from "./pages";

interface Props {
  names: readonly string[];
  current: number;
  onChoose: (page: number) => void;
}

/** All pages of the section at a glance. */
export function SectionMenu({ names, current, onChoose }: Props) {
  const { shapes, buttonColors, fontColors } = useCurrentTheme().themeStyles;
  const width = Math.max(100, 60 + (Common.scaleWidth - 180) / 4);
  return (
    <ScrollView contentContainerStyle={[styles.grid, { width: 3 * width }]}>
      {pages.map(({ picture }, page) => (
        <Pressable
          key={picture}
          role="button"
          {...marked("aria-current", page === current)}
          onPress={() => onChoose(page)}
          style={({ pressed }) => [styles.cell, { width }, pressed && styles.pressed]}
        >
          <View style={[styles.circle, { borderColor: shapes.blueBorderColor }]}>
            <CachedSvgImage
              pngSource={pictures[picture]}
              style={styles.icon}
              tintColor={buttonColors.iconsSafeWhite}
            />
          </View>
          <Text style={[styles.name, { color: page === current ? fontColors.blueLight : fontColors.light }]}>
            {names[page]}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: "center", flexDirection: "row", flexWrap: "wrap", paddingVertical: 30 },
  cell: { alignItems: "center", paddingTop: 15, gap: 8 },
  pressed: { opacity: 0.6 },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  icon: { width: 35, height: 35 },
  name: { width: 100, fontSize: 14, lineHeight: 18, textAlign: "center" },
});
