import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { useSaysBusy } from "./says-busy";

/** Turns where something is on its way. Screen readers know it by name, and say so if it takes longer. */
export function Spinner({ size = "large", color, style }: ActivityIndicatorProps) {
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const { t } = useLang("common");
  useSaysBusy();
  return (
    <ActivityIndicator
      size={size}
      color={color ?? activityColor}
      aria-label={t.text("please_wait")}
      style={style}
    />
  );
}

/** A spinner in place of a page, or of a large part of it. */
export const Busy = () => <Spinner style={styles.page} />;

/** Covers its parent with a spinner. It takes all touches meanwhile, unless `isOpen` lets them through. */
export const BusyLayer = ({ isOpen }: { isOpen?: boolean }) => (
  <View style={[styles.layer, isOpen && styles.open]} aria-busy>
    <Spinner size={40} color="#ffffff" />
  </View>
);

const styles = StyleSheet.create({
  page: { marginTop: 40 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(128, 128, 128, 0.5)",
    zIndex: 3000,
  },
  open: { pointerEvents: "none" },
});
