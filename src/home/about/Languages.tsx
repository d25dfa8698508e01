import { pictures } from "@assets/pictures";
import { useState } from "react";
import {
  ActivityIndicator,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { type LanguageRecord, langs, type TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { Toggle } from "@/ui/form/toggle";
import { CachedSvgImage, Icon } from "@/ui/icon";
import { screen } from "@/ui/screen";
import { PageTitle } from "@/ui/screen/page-title";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

/** The choice of the language. The title is in English too, for people who can't read the current language. */
export default screen("Languages", () => {
  const { t, lang: current, setLang } = useLang("langs");
  const { shapes } = useCurrentTheme().themeStyles;
  const [awaited, setAwaited] = useState<LanguageRecord>();
  const title = `${t.text("title")} (Interface language)`;
  const choose = async (lang: LanguageRecord) => {
    setAwaited(lang);
    await setLang(lang);
    setAwaited((latest) => (latest === lang ? undefined : latest));
  };
  return (
    <View style={[sharedStyles.container, { backgroundColor: shapes.backgroundColor }]}>
      <Header title={title} />
      <ScrollView role="radiogroup" aria-label={title}>
        {langs.map((lang) => (
          <Row
            key={lang.title}
            lang={lang}
            isCurrent={lang.title === current.title}
            isAwaited={lang === awaited}
            onPress={() => choose(lang)}
          />
        ))}
      </ScrollView>
    </View>
  );
});

function Header({ title }: { title: string }) {
  const { t } = useLang("common");
  const { leave } = useScreen();
  const button = (label: TextKey<"common">, icon: ImageSourcePropType, size: object) => (
    <Pressable role="button" aria-label={t.text(label)} style={styles.leave} hitSlop={7} onPress={leave}>
      <Icon picture={icon} style={size} />
    </Pressable>
  );
  return (
    <View style={useLine()}>
      {button("back", pictures["header/back"], styles.arrow)}
      <PageTitle colour="blueLight" style={styles.title}>
        {title}
      </PageTitle>
      {button("acc_close", pictures["header/close"], styles.cross)}
    </View>
  );
}

interface RowProps {
  lang: LanguageRecord;
  isCurrent: boolean;
  /** It has been chosen, and its texts are still loading. */
  isAwaited: boolean;
  onPress: () => void;
}

function Row({ lang, isCurrent, isAwaited, onPress }: RowProps) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  const flag = lang.title === "ua" ? "language/ukrainian" : "language/polish";
  return (
    <Toggle role="radio" checked={isCurrent} label={lang.titleFull} onPress={onPress} style={useLine()}>
      <CachedSvgImage pngSource={pictures[flag]} style={styles.flag} />
      <Text colour="light" style={styles.name}>
        {lang.titleFull}
      </Text>
      {isCurrent && <Icon picture="common/check" style={styles.check} />}
      {!isCurrent && isAwaited && <ActivityIndicator color={buttonColors.icons} />}
    </Toggle>
  );
}

function useLine() {
  const { separatorColorSafe } = useCurrentTheme().themeStyles.shapes;
  return [styles.line, { borderColor: separatorColorSafe }];
}

const text = { flex: 1, fontSize: 16, lineHeight: 20 } as const;

const styles = StyleSheet.create({
  line: {
    minHeight: 55,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  leave: { width: 30, height: 55, alignItems: "center", justifyContent: "center" },
  arrow: { width: 30, height: 21 },
  cross: { width: 17, height: 17 },
  title: { ...text, textAlign: "center" },
  flag: { width: 40, height: 27, marginRight: 15 },
  name: text,
  check: { width: 20, height: 20 },
});
