import { Image, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Private } from "@/ui/private";

/** The photo of the resident card, or an icon. */
export function PupilPhoto({ photo, size }: { photo?: string; size: number }) {
  const { shapes } = useCurrentTheme().themeStyles;
  const box = { width: size, height: size, borderRadius: size / 2 };
  if (photo)
    return (
      <Private>
        <Image source={{ uri: `data:image/png;base64,${photo}` }} style={box} accessible={false} />
      </Private>
    );
  return (
    <View style={[styles.ring, box, { borderColor: shapes.blueBorderColorSemitransparent }]}>
      <Icon picture="school/photo" style={{ width: size * 0.6, height: size * 0.6 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: "center", justifyContent: "center", borderWidth: 1 },
});
