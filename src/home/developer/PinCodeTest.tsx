import { View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";

/** For developers who try out a layout. Nothing in the app leads here. */
export default function PinCodeTest() {
  const { separatorColorSafe } = useCurrentTheme().themeStyles.shapes;
  return (
    <ScreenLayout title="Posadź drzewo">
      <View style={{ height: 1, backgroundColor: separatorColorSafe }} />
    </ScreenLayout>
  );
}
