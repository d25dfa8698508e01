import { LinearGradient } from "expo-linear-gradient";
import { type ComponentType, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { type Navigation, type Route, useCurrentTheme } from "@/services/context";
import { sharedStyles } from "../styles";
import * as choosing from "./choosing";
import * as reading from "./reading";
import { Button, Switches } from "./switches";

const parts: Record<string, ComponentType<{ navigation: Navigation }>> = { ...reading, ...choosing };

/** For developers: what screens are made of, piece by piece. `?open=Test&part=Faq` opens one of them. */
export default function Test({ navigation, route }: { navigation: Navigation; route: Route }) {
  const { themeStyles } = useCurrentTheme();
  const start = (route.params as { part?: string } | undefined)?.part;
  const [name, setName] = useState(start ?? "Article");
  const Part = parts[name];
  return (
    <LinearGradient colors={themeStyles.bgGradientColors} style={sharedStyles.container}>
      <View style={sharedStyles.container}>{Part && <Part key={name} navigation={navigation} />}</View>
      <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.buttons}>
        <Switches />
        {Object.keys(parts).map((part) => (
          <Button key={part} label={part} onPress={() => setName(part)} />
        ))}
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  buttons: { gap: 8, padding: 8 },
});
