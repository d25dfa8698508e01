import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { langs } from "@/i18n";
import { CommonContext, useCurrentTheme } from "@/services/context";
import { Text } from "../text";

/** Day and night, and the languages. */
export function Switches() {
  const { theme, setTheme, lang, setLang } = useContext(CommonContext) ?? {};
  const next = langs.find((one) => one !== lang);
  return (
    <>
      <Button
        label={theme === "day" ? "Night" : "Day"}
        onPress={() => setTheme?.(theme === "day" ? "night" : "day")}
      />
      <Button label={next?.titleFull ?? ""} onPress={() => next && setLang?.(next)} />
    </>
  );
}

export function Button({ label, onPress }: { label: string; onPress: () => void }) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.button, { borderColor: shapes.blueBorderColor }]}
    >
      <Text style={[styles.label, { color: fontColors.blueLight }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    height: 34,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
  },
  label: { fontFamily: "overpassregular", fontSize: 14 },
});
