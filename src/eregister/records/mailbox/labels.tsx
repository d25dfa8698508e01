import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { useBack } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { usePupil } from "../../pupil";
import { type Message, trySetMessageLabels } from "./messages";
import { renewMailbox, showLabels, useLabels } from "./queries";

export const LabelChip = ({ name, colour }: { name: string; colour: string }) => (
  <View style={[styles.chip, { borderColor: colour }]}>
    <Text kind="small" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

/** The labels with these ids, in their order. What the account doesn't know any more has no chip. */
export function LabelChips({ ids }: { ids: readonly Id[] }) {
  const { data: labels } = useLabels();
  return ids.map((id) => {
    const label = labels?.find((one) => isSameId(one.Id, id));
    return label && <LabelChip key={id} name={label.Name} colour={`#${label.Color}`} />;
  });
}

export const isAmong = (ids: readonly Id[], id: Id) => ids.some((one) => isSameId(one, id));

/** With the id if it wasn't there, and without it if it was. */
export const toggled = (ids: readonly Id[], id: Id): Id[] =>
  isAmong(ids, id) ? ids.filter((one) => !isSameId(one, id)) : [...ids, id];

interface PickerProps {
  chosen: readonly Id[];
  onChange: (ids: Id[]) => void;
  /** The button at the end, and the back button. */
  onClose: () => unknown;
}

/** All labels of the account, to be chosen from. */
export function LabelPicker({ chosen, onChange, onClose }: PickerProps) {
  const { t } = useLang("edziennik");
  useBack(onClose);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text kind="heading">{t.text("add_label")}</Text>
      <Awaited answer={useLabels()}>
        {(labels) =>
          labels?.map(({ Id, Name, Color }) => {
            const toggle = () => onChange(toggled(chosen, Id));
            return (
              <CheckboxRow
                key={Id}
                text={Name}
                touchableText={
                  <Pressable aria-hidden tabIndex={-1} onPress={toggle} style={styles.label}>
                    <LabelChip name={Name} colour={`#${Color}`} />
                  </Pressable>
                }
                centerVertical
                getValue={() => isAmong(chosen, Id)}
                onPress={toggle}
              />
            );
          })
        }
      </Awaited>
      <AppButton mode="framed" text={t.text("return")} onPress={onClose} />
    </ScrollView>
  );
}

/** The labels of one message. Every way out saves them. */
export function MessageLabels({ message, onClose }: { message: Message; onClose: () => void }) {
  const { client } = usePupil();
  const [before] = useState(() => (message.Labels ?? []).map(({ Id }) => Id));
  const [chosen, setChosen] = useState<readonly Id[]>(before);
  const [isSaving, setSaving] = useState(false);
  const save = async () => {
    // Whoever doesn't want to wait for the answer goes back once more.
    if (isSaving) return onClose();
    setSaving(true);
    const unchecked = before.filter((id) => !isAmong(chosen, id));
    const saved = await trySetMessageLabels(client, message.Id, chosen, unchecked).catch(() => undefined);
    if (saved) showLabels(client, message, chosen);
    // In the end it is the register that knows.
    renewMailbox(client);
    onClose();
  };
  return <LabelPicker chosen={chosen} onChange={(ids) => !isSaving && setChosen(ids)} onClose={save} />;
}

const styles = StyleSheet.create({
  chip: {
    maxWidth: "100%",
    height: 26,
    justifyContent: "center",
    paddingHorizontal: 10,
    borderWidth: 2,
    borderRadius: 15,
  },
  name: { lineHeight: 18 },
  page: { gap: 10, padding: 20 },
  label: { flexShrink: 1, minHeight: 44, justifyContent: "center" },
});
