import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { useFixedText } from "@/services/fixed-text";
import { byKey, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import { ContactLine } from "@/ui/contact-line";
import { Dropdown } from "@/ui/dropdown";
import type { Point } from "./queries";

/** The city's fixed text about the points, by their id. */
const details = byKey(record({}, { address: text, hours: text }));

interface Props {
  points: Point[];
  chosen: Point | undefined;
  onChoose: (id: Id) => void;
}

/** Chooses where the card is collected, and shows the address and the opening hours there. */
export function PointChooser({ points, chosen, onChoose }: Props) {
  const { t } = useLang("cards");
  const { address, hours } = useFixedText("points", details)?.[chosen?.id ?? ""] ?? {};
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
        {!!address && <ContactLine icon="common/location">{address}</ContactLine>}
        {!!hours && <ContactLine icon="common/clock">{hours}</ContactLine>}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ details: { marginTop: 12 } });
