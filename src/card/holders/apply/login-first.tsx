import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";

/** Shown to guests where only residents can apply. Signing in leads back here. */
export function LoginFirst() {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  return (
    <View style={[styles.middle, LayoutStyles.get().fieldsContainer]}>
      <AppButton text={t.text("login").toUpperCase()} onPress={() => navigation?.navigate("Login")} />
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: "center" } });
