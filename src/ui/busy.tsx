import { ActivityIndicator } from "react-native";
import { useCurrentTheme } from "@/services/context";

export function Busy() {
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  return <ActivityIndicator size="large" color={activityColor} style={{ marginTop: 40 }} />;
}
