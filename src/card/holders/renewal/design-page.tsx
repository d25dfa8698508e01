import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Toggle } from "@/ui/form/toggle";
import { Text } from "@/ui/text";
import { designs, type PageProps } from "./form";
import { RenewalPage } from "./page";

/** How many cards of the rare design there are. */
const LIMITED = 1000;

export function DesignPage({ form }: PageProps) {
  const { t } = useLang("cards");
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const { design } = form.values;
  return (
    <RenewalPage mayGoOn={design !== ""} onNext={() => form.go("point")}>
      <Text kind="title">{t.text("submit.card.title")}</Text>
      {designs.map((one) => (
        <Toggle
          key={one}
          role="radio"
          checked={design === one}
          label={t.text(`submit.card.${one}_title`)}
          onPress={() => form.set({ design: design === one ? "" : one })}
          style={[
            styles.design,
            { borderColor: design === one ? buttonColors.icons : shapes.blueBorderColorSemitransparent },
          ]}
        >
          <Text kind="strong">{t.text(`submit.card.${one}_title`)}</Text>
          <Text kind="small">{t.text(`submit.card.${one}_text`)}</Text>
          <View style={[styles.card, { backgroundColor: shapes.semitransparentBorder }]}>
            <Text kind="entry">{t.text(`submit.card.${one}_placeholder`)}</Text>
            <Text kind="small">{t.text(`submit.card.${one}_design`)}</Text>
          </View>
          {one === "limited" && (
            <Text kind="small">{`${t.text("submit.card.left")}: ${LIMITED} ${t.text("submit.card.pcs")}`}</Text>
          )}
        </Toggle>
      ))}
    </RenewalPage>
  );
}

const styles = StyleSheet.create({
  design: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 14 },
  card: { height: 120, alignItems: "center", justifyContent: "center", gap: 6, borderRadius: 10 },
});
