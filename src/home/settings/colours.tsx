import { StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";
import { Section, SwitchLine } from "./parts";

interface Props {
  followsSun: boolean;
  onFollowSun: () => void;
}

export function Colours({ followsSun, onFollowSun }: Props) {
  const { t } = useLang("settings");
  const { theme, themeStyles, setTheme } = useCurrentTheme();
  const isDay = theme === "day";
  return (
    <Section title={t.text("theme")}>
      <SwitchLine label={t.text("theme_auto")} value={followsSun} onChange={onFollowSun} />
      <Text style={[styles.hint, { color: themeStyles.fontColors.gray }]}>{t.text("theme_auto_hint")}</Text>
      {!followsSun && (
        <SwitchLine
          label={t.text("themes")}
          value={isDay}
          onChange={() => setTheme(isDay ? "night" : "day")}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  hint: { marginBottom: 8, fontFamily: "overpassregular", fontSize: 14, lineHeight: 19 },
});
