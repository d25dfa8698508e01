import { View } from "react-native";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { TrialPage } from "./frame";

export default function PinCodeTest({ navigation }: { navigation: Navigation }) {
  const { separatorColorSafe } = useCurrentTheme().themeStyles.shapes;
  return (
    <TrialPage navigation={navigation} title="Posadź drzewo">
      <View style={{ height: 1, marginTop: 54, backgroundColor: separatorColorSafe }} />
    </TrialPage>
  );
}
