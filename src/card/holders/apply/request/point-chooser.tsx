import { StyleSheet, View } from "react-native";
import { inLanguage } from "@/services/agreements";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { ContactLine } from "@/ui/contact-line";
import { Dropdown } from "@/ui/dropdown";
import type { Point } from "./queries";

interface Props {
  points: Point[];
  chosen: Point | undefined;
  onChoose: (id: Id) => void;
}

/** Chooses where the card is collected, and shows the address and the opening hours there. */
export function PointChooser({ points, chosen, onChoose }: Props) {
  const { t, lang } = useLang("cards");
  const details: { address?: string; hours?: string } =
    (chosen && inLanguage("statics", lang.title)?.points?.[chosen.id]) ?? {};
  return (
    <>
      <Dropdown
        label={t.text("select_district")}
        entries={points}
        textOf={({ name }) => name}
        chosen={chosen}
        onChoose={({ id }) => onChoose(id)}
      />
      <View style={styles.details}>
        {!!details.address && <ContactLine icon="common/location">{details.address}</ContactLine>}
        {!!details.hours && <ContactLine icon="common/clock">{details.hours}</ContactLine>}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ details: { marginTop: 12 } });
