import { useEffectEvent, useLayoutEffect, useState } from "react";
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
import { type Message, type MessageLabel, trySetMessageLabels } from "./messages";
import { renewMailbox, showLabels, useLabels } from "./queries";

export const LabelChip = ({ name, colour }: { name: string; colour: string }) => (
  <View style={[styles.chip, { borderColor: colour }]}>
    <Text kind="small" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

const colourOf = ({ Color = "808080" }: MessageLabel) => `#${Color}`;

/** The labels with these ids, in this order. Labels that the account no longer has are left out. */
export function LabelChips({ ids }: { ids: readonly Id[] }) {
  const { data: labels } = useLabels();
  return ids.map((id) => {
    const label = labels?.find((one) => isSameId(one.Id, id));
    return label && <LabelChip key={id} name={label.Name} colour={colourOf(label)} />;
  });
}

export const isAmong = (ids: readonly Id[], id: Id) => ids.some((one) => isSameId(one, id));

/** Adds the id, or removes it if it is there. */
export const toggled = (ids: readonly Id[], id: Id): Id[] =>
  isAmong(ids, id) ? ids.filter((one) => !isSameId(one, id)) : [...ids, id];

interface PickerProps {
  chosen: readonly Id[];
  onChange: (ids: Id[]) => void;
  /** Called by the button at the end and by the back button. */
  onClose: () => unknown;
}

/** Chooses among all labels of the account. */
export function LabelPicker({ chosen, onChange, onClose }: PickerProps) {
  const { t } = useLang("edziennik");
  useBack(onClose);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text kind="heading">{t.text("add_label")}</Text>
      <Awaited answer={useLabels()}>
        {(labels) =>
          labels.map((label) => {
            const { Id, Name } = label;
            const toggle = () => onChange(toggled(chosen, Id));
            return (
              <CheckboxRow
                key={Id}
                text={Name}
                touchableText={
                  <Pressable aria-hidden tabIndex={-1} onPress={toggle} style={styles.label}>
                    <LabelChip name={Name} colour={colourOf(label)} />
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

/** The labels of one message. Leaving the page saves them. */
export function MessageLabels({ message, onClose }: { message: Message; onClose: () => void }) {
  const { client } = usePupil();
  const [before] = useState(() => message.Labels.map(({ Id }) => Id));
  const [chosen, setChosen] = useState<readonly Id[]>(before);
  const [isSaving, setSaving] = useState(false);
  const save = async () => {
    // Going back a second time doesn't wait for the register's answer.
    if (isSaving) return onClose();
    setSaving(true);
    const unchecked = before.filter((id) => !isAmong(chosen, id));
    const saved = await trySetMessageLabels(client, message.Id, chosen, unchecked).catch(() => undefined);
    if (saved) showLabels(client, message, chosen);
    // If saving failed, this shows the labels that the register has.
    renewMailbox(client);
    onClose();
  };
  // The side menu and notifications lead away without the back button.
  const onLeave = useEffectEvent(() => !isSaving && chosen !== before && save());
  useLayoutEffect(() => () => void onLeave(), []);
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
