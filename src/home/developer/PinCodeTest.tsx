import { View } from "react-native";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";

/** For developers who try out a layout. Nothing in the app leads here. */
export default function PinCodeTest({ navigation }: { navigation: Navigation }) {
  const { separatorColorSafe } = useCurrentTheme().themeStyles.shapes;
  return (
    <ScreenLayout
      topMenu={<TopBar navigation={navigation} title="Posadź drzewo" />}
      page={<View style={{ height: 1, backgroundColor: separatorColorSafe }} />}
    />
  );
}
