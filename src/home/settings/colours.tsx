/*
 * Draws the section where the colour theme is chosen: a switch for following the sun and, while
 * that is off, a second one between day and night. Following the sun comes in as a prop, whereas
 * the theme is read and set through the theme context.
 */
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
  const { theme, setTheme } = useCurrentTheme();
  const isDay = theme === "day";
  return (
    <Section title={t.text("theme")}>
      <SwitchLine label={t.text("theme_auto")} value={followsSun} onChange={onFollowSun} />
      <Text kind="small" colour="gray" style={styles.hint}>
        {t.text("theme_auto_hint")}
      </Text>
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
  hint: { marginBottom: 8 },
});
