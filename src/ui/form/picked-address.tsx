import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "../text";

interface Props {
  address: string;
  isLookingUp: boolean;
}

/** The address of a place that is picked on a map, drawn over that map. */
export function PickedAddress({ address, isLookingUp }: Props) {
  const { t } = useLang("fillings");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.address, { backgroundColor: shapes.backgroundColorSemitransparent }]}>
      {isLookingUp && <ActivityIndicator color={shapes.activityColor} />}
      <Text kind="body" aria-live="polite" style={[styles.text, !address && !isLookingUp && styles.hint]}>
        {isLookingUp ? "…" : address || t.text("touch_map")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  address: {
    position: "absolute",
    top: 16,
    left: 20,
    right: 20,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 15,
    pointerEvents: "none",
  },
  text: { flexShrink: 1, textAlign: "center" },
  hint: { fontFamily: "overpassitalic" },
});
