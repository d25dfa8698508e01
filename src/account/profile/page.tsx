import { pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

/** A page of the person editor: what it is about, then its form. */
export function Page({ hint, children }: { hint: string; children: ReactNode }) {
  const { fontColors, buttonColors } = useCurrentTheme().themeStyles;
  const { t } = useLang("cards");
  return (
    <View style={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <View style={styles.info}>
        <CachedSvgImage
          pngSource={pictures["common/info"]}
          style={styles.sign}
          tintColor={buttonColors.icons}
        />
        <Text style={[styles.infoTitle, { color: fontColors.light }]}>{t.text("info")}</Text>
      </View>
      <Text style={[styles.hint, { color: fontColors.light }]}>{hint}</Text>
      {children}
    </View>
  );
}

export function GroupTitle({ children }: { children: string }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <Text role="heading" aria-level={2} style={[styles.title, { color: fontColors.blueLight }]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingBottom: 60 },
  info: { flexDirection: "row", alignItems: "center", gap: 10 },
  sign: { width: 24, height: 24 },
  infoTitle: { fontFamily: "overpasssemibold", fontSize: 16 },
  hint: { marginTop: 8, marginBottom: 12, fontFamily: "overpassregular", fontSize: 15, lineHeight: 22 },
  title: { marginTop: 20, marginBottom: 4, fontFamily: "overpassregular", fontSize: 18 },
});
