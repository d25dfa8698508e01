import { Pressable, StyleSheet, View } from "react-native";
import { type Navigation, type Route, useCurrentTheme, useLang } from "@/services/context";
import { Text } from "./text";

export function Placeholder({ navigation, route }: { navigation: Navigation; route: Route }) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  return (
    <View style={[styles.page, { backgroundColor: shapes.backgroundColor }]}>
      <Text role="heading" style={[styles.title, { color: fontColors.light }]}>
        {route.name}
      </Text>
      <Pressable role="button" onPress={() => navigation.goBack()} hitSlop={10}>
        <Text style={[styles.back, { color: fontColors.blueLight }]}>{t.text("back")}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
  title: { fontFamily: "overpassthin", fontSize: 30 },
  back: { fontFamily: "overpassregular", fontSize: 18 },
});
