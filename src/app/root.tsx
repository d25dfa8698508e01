import { View } from "react-native";
import { Text } from "@/ui/text";

export function AppRoot() {
  return (
    <View>
      <Text>Morvik</Text>
    </View>
  );
}
