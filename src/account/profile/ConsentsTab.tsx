import type { PictureName } from "@assets/pictures";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import type { AgreementFolder } from "@/services/agreements";
import { type Given, readable } from "@/services/consents";
import { useCurrentTheme, useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { Pressable } from "@/ui/button/pressable";
import { useConsents } from "@/ui/form/use-consents";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { ConsentEntry } from "./consent-entry";
import { GroupTitle, Page } from "./page";
import type { TabProps } from "./tabs";

const groups: readonly { group: AgreementFolder; title: TextKey<"cards">; picture: PictureName }[] = [
  { group: "assistant", title: "assistant", picture: "menu/reports" },
  { group: "application", title: "title", picture: "menu/card" },
];

/** The consents that a person has given. They can't be changed here. */
export function ConsentsTab({ person }: TabProps) {
  const { t, lang } = useLang("cards");
  return (
    <Page hint={t.text("agreements_hint")}>
      <GroupTitle>{t.text("agreements_title")}</GroupTitle>
      <Awaited answer={useConsents(person.person_id)}>
        {(consents) =>
          groups.map(({ group, ...heading }) => {
            const given = readable(consents, lang.title).filter(({ folder }) => folder === group);
            return given.length > 0 && <Group key={group} {...heading} given={given} />;
          })
        }
      </Awaited>
    </Page>
  );
}

function Group({
  title,
  picture,
  given,
}: Omit<(typeof groups)[number], "group"> & { given: readonly Given[] }) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.group, { borderColor: shapes.blueBorderColorSemitransparent }]}>
      <Pressable style={styles.heading} role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Icon picture={picture} style={styles.picture} />
        <Text colour="light" style={styles.title}>
          {t.text(title)}
        </Text>
        <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.info} />
      </Pressable>
      {isOpen &&
        given.map((one) => (
          <View
            key={one.position}
            style={[styles.consent, { borderColor: shapes.lightSemitransparentBorder }]}
          >
            <ConsentEntry {...one} />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderBottomWidth: 1 },
  heading: { flexDirection: "row", alignItems: "center", gap: 14, minHeight: 60 },
  picture: { width: 32, height: 32 },
  title: { flex: 1, fontSize: 18 },
  consent: { borderTopWidth: 1 },
  info: { width: 20, height: 20 },
});
