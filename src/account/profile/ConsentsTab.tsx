import { type PictureName, pictures } from "@assets/pictures";
import { useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { agreementAt, agreementsOf } from "@/services/agreements";
import type { Consent, Consents } from "@/services/consents";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { NothingCame } from "@/ui/nothing-came";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { useConsents } from "@/ui/use-consents";
import type { TabProps } from "./CardsPersonEdit";
import { GroupTitle, Page } from "./page";

type GroupName = keyof Consents;

const groups: readonly { group: GroupName; title: TextKey<"cards">; picture: PictureName }[] = [
  { group: "assistant", title: "assistant", picture: "menu/reports" },
  { group: "application", title: "title", picture: "menu/card" },
];

const words: Record<string, [text: TextKey<"cards">, colour: "green" | "yellow" | "red"]> = {
  1: ["agreement_accepted", "green"],
  0: ["agreement_waiting", "yellow"],
};

/** What the person has agreed to. Nothing can be changed here. */
export function ConsentsTab({ person }: TabProps) {
  const { t } = useLang("cards");
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const { data: consents, alert, refetch } = useConsents(person.person_id);
  return (
    <Page hint={t.text("agreements_hint")}>
      <GroupTitle>{t.text("agreements_title")}</GroupTitle>
      {consents ? (
        groups.map(
          (group) => consents[group.group] && <Group key={group.group} {...group} consents={consents} />,
        )
      ) : alert ? (
        <NothingCame text={alert} onRetry={refetch} />
      ) : (
        <ActivityIndicator size="large" color={activityColor} />
      )}
    </Page>
  );
}

function Group({ group, title, picture, consents }: (typeof groups)[number] & { consents: Consents }) {
  const { t } = useLang("cards");
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.group, { borderColor: shapes.blueBorderColorSemitransparent }]}>
      <Pressable style={styles.heading} role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <CachedSvgImage pngSource={pictures[picture]} style={styles.picture} tintColor={buttonColors.icons} />
        <Text style={[styles.title, { color: fontColors.light }]}>{t.text(title)}</Text>
        <CachedSvgImage
          pngSource={pictures[isOpen ? "common/arrow-up" : "common/arrow-down"]}
          style={styles.info}
          tintColor={buttonColors.icons}
        />
      </Pressable>
      {isOpen &&
        consents[group]?.map((consent, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a consent is its place
          <ConsentEntry key={index} {...{ group, consent, index }} />
        ))}
    </View>
  );
}

function ConsentEntry({ group, consent, index }: { group: GroupName; consent: Consent; index: number }) {
  const { t, lang } = useLang("cards");
  const { navigation } = useScreen();
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  const agreement = agreementsOf(group, lang.title)[index];
  const [word, colour] = words[consent.state] ?? ["agreement_declined", "red"];
  const hasText = Boolean(agreement?.textFormatted || agreement?.text);

  const read = () => {
    if (agreement?.textFormatted)
      return navigation?.navigate("FormattedAgreements", agreementAt(group, index));
    navigation?.navigate("TextReader", {
      title: t.text("agreement"),
      getTranslatedContent: (language: string) => {
        const { title, text } = agreementsOf(group, language)[index] ?? {};
        return {
          innerTitle: title?.toUpperCase(),
          subtitle: title?.toUpperCase(),
          text: text?.toUpperCase(),
        };
      },
    });
  };

  const row = (label: TextKey<"cards">, value = "") => (
    <View style={styles.row}>
      <Text style={[styles.label, { color: fontColors.gray }]}>{t.text(label)}</Text>
      <Text style={[styles.value, { color: fontColors.light }]}>{value.toUpperCase()}</Text>
    </View>
  );
  return (
    <View style={[styles.consent, { borderColor: shapes.lightSemitransparentBorder }]}>
      {row("agreement", agreement?.title)}
      {row("date", consent.date)}
      <Pressable
        style={styles.row}
        role={hasText ? "link" : undefined}
        disabled={!hasText}
        onPress={read}
        hitSlop={10}
      >
        <Text style={[styles.label, { color: fontColors.gray }]}>{t.text("status")}</Text>
        <Text style={[styles.value, { color: fontColors[colour] }]}>{t.text(word)}</Text>
        {hasText && (
          <CachedSvgImage
            pngSource={pictures["common/info"]}
            style={styles.info}
            tintColor={buttonColors.icons}
          />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderBottomWidth: 1 },
  heading: { flexDirection: "row", alignItems: "center", gap: 14, minHeight: 60 },
  picture: { width: 32, height: 32 },
  title: { flex: 1, fontFamily: "overpassregular", fontSize: 18 },
  consent: { gap: 10, paddingVertical: 14, borderTopWidth: 1 },
  row: { flexDirection: "row", gap: 12 },
  label: { width: 76, flexShrink: 0, fontFamily: "overpassregular", fontSize: 13, lineHeight: 20 },
  value: { flexShrink: 1, fontFamily: "overpassregular", fontSize: 15, lineHeight: 20 },
  info: { width: 20, height: 20 },
});
