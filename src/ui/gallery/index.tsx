import { useContext, useEffect, useMemo, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ThemeTool } from "@/common";
import { langDefault, langs, withTexts } from "@/i18n";
import { CommonContext, type Navigation, type Route } from "@/services/context";
import { AppButton } from "../button/app-button";
import { ScreenLayout } from "../screen";
import { LayoutStyles } from "../styles";
import { Text } from "../text";
import { sections } from "./sections";

interface Props {
  navigation: Navigation;
  route: Route;
}

const paramsOf = ({ params }: Route) =>
  params as { theme?: string; lang?: string; section?: string } | undefined;

/** The route `Test`, for developers: every widget in each of its states, by day and by night, in both languages. */
export const Gallery = (props: Props) => <Sections key={paramsOf(props.route)?.section} {...props} />;

function Sections({ navigation, route }: Props) {
  const given = paramsOf(route);
  const context = useContext(CommonContext);
  const [theme, setTheme] = useState(given?.theme ?? context.theme);
  const [lang, setLang] = useState(context.lang);
  const read = (other = langDefault) => void withTexts(other).then(setLang);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the route says how it begins
  useEffect(() => read(langs.find(({ title }) => title === given?.lang) ?? lang), []);
  const [name, setName] = useState(given?.section ?? Object.keys(sections)[0]);
  const shared = useMemo(
    () => ({
      ...context,
      lang,
      theme: theme === "day" ? ("day" as const) : ("night" as const),
      themeStyles: new ThemeTool().getThemeStyles(theme),
    }),
    [context, theme, lang],
  );
  const Section = sections[name ?? ""];
  return (
    <CommonContext.Provider value={shared}>
      <ScreenLayout title={`${name}`}>
        <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
          <Text style={styles.specimen}>123456784{theme}91234</Text>
          <View style={styles.choices}>
            <Choice text={`${theme}`} onPress={() => setTheme(theme === "day" ? "night" : "day")} />
            <Choice text={`${lang?.title}`} onPress={() => read(langs.find((other) => other !== lang))} />
            {Object.keys(sections).map((other) => (
              <Choice key={other} text={other} chosen={other === name} onPress={() => setName(other)} />
            ))}
          </View>
          {Section && <Section navigation={navigation} />}
        </ScrollView>
      </ScreenLayout>
    </CommonContext.Provider>
  );
}

function Choice({ text, chosen, onPress }: { text: string; chosen?: boolean; onPress: () => void }) {
  return (
    <AppButton
      mode="framed.wide_little"
      style={styles.choice}
      text={text}
      highlighted={chosen}
      onPress={onPress}
      onPressInstant
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingBottom: 60 },
  /** Digits that are easily mixed up, and the theme that the screen got, in colours that no theme changes. */
  specimen: { color: "#ffffff", backgroundColor: "#000000" },
  choices: { flexDirection: "row", flexWrap: "wrap", columnGap: 8, marginBottom: 10 },
  choice: { width: "auto", minWidth: 70, marginVertical: 5 },
});
