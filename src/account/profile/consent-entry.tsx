import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { agreementIn, type Given } from "@/services/consents";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";

const words: Record<string, [text: TextKey<"cards">, colour: "green" | "yellow" | "red"]> = {
  1: ["agreement_accepted", "green"],
  0: ["agreement_waiting", "yellow"],
};

/** A consent that was given or refused, with the way to its text. */
export function ConsentEntry(given: Given) {
  const { t, lang } = useLang("cards");
  const { navigation } = useScreen();
  const { consent } = given;
  const agreement = agreementIn(given, lang.title);
  const [word, colour] = words[consent.state ?? 0] ?? ["agreement_declined", "red"];
  const hasText = Boolean(agreement.textFormatted || agreement.text);

  const read = () => {
    if (agreement.textFormatted)
      return navigation?.navigate("FormattedAgreements", {
        agreements: consent,
        getAgreement: (_, language) => agreementIn(given, language),
      });
    navigation?.navigate("TextReader", {
      title: t.text("agreement"),
      getTranslatedContent: (language: string) => {
        const { title, text } = agreementIn(given, language);
        return {
          innerTitle: title?.toUpperCase(),
          subtitle: title?.toUpperCase(),
          text: text?.toUpperCase(),
        };
      },
    });
  };

  const row = (label: TextKey<"cards">, value?: string) => (
    <View style={styles.row}>
      <Text colour="familyBlue" style={styles.label}>
        {t.text(label)}
      </Text>
      <Text colour="light" style={styles.value}>
        {value?.toUpperCase()}
      </Text>
    </View>
  );
  return (
    <View style={styles.consent}>
      {row("agreement", agreement.title)}
      {!consent.simple && (
        <>
          {row("date", consent.date)}
          <Pressable
            style={styles.row}
            role={hasText ? "link" : undefined}
            disabled={!hasText}
            onPress={read}
            hitSlop={10}
          >
            <Text colour="familyBlue" style={styles.label}>
              {t.text("status")}
            </Text>
            <Text colour={colour} style={styles.value}>
              {t.text(word)}
            </Text>
            {hasText && <Icon picture="common/info" style={styles.info} />}
          </Pressable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  consent: { gap: 10, paddingVertical: 14 },
  row: { flexDirection: "row", gap: 12 },
  label: { width: 76, flexShrink: 0, fontSize: 13, lineHeight: 20 },
  value: { flexShrink: 1, fontSize: 15, lineHeight: 20 },
  info: { width: 20, height: 20 },
});
