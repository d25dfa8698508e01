import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { NothingCame } from "@/ui/answer/nothing-came";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { FocusedPage } from "@/ui/screen/focus";
import { useBack } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { isAmong, toggled } from "./labels";
import type { ReceiverGroup } from "./messages";
import { useReceivers } from "./queries";

interface PickerProps {
  chosen: readonly Id[];
  onChange: (ids: Id[]) => void;
  onClose: () => void;
}

/** Chooses among the people at school, in groups. */
export function ReceiverPicker({ chosen, onChange, onClose }: PickerProps) {
  const { t } = useLang("edziennik");
  useBack(onClose);
  return (
    <FocusedPage>
      <ScrollView contentContainerStyle={styles.page}>
        <Text kind="heading">{t.text("pick_recipient")}</Text>
        <Awaited answer={useReceivers()}>
          {(groups) =>
            groups.map((group) => <Group key={group.Url} group={group} chosen={chosen} onChange={onChange} />)
          }
        </Awaited>
        <AppButton mode="framed" text={t.text("return")} onPress={onClose} />
      </ScrollView>
    </FocusedPage>
  );
}

interface GroupProps extends Pick<PickerProps, "chosen" | "onChange"> {
  group: ReceiverGroup;
}

/** It starts unfolded if somebody in it is chosen. */
function Group({ group: { Label, Receivers }, chosen, onChange }: GroupProps) {
  const { t } = useLang("alerts");
  const { refetch } = useReceivers();
  const [isOpen, setOpen] = useState(() => Receivers?.some(({ Id }) => isAmong(chosen, Id)) ?? false);
  return (
    <Card style={styles.group}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Text kind="entry" style={styles.label}>
          {Label}
        </Text>
        <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.arrow} />
      </Pressable>
      {isOpen && !Receivers && (
        <NothingCame text={t.text("EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR")} onRetry={refetch} />
      )}
      {isOpen && Receivers?.length === 0 && <Text kind="body">---</Text>}
      {isOpen &&
        Receivers?.map(({ Id, Label: name }) => (
          <CheckboxRow
            key={Id}
            text={name}
            textStyle={styles.name}
            centerVertical
            style={styles.person}
            getValue={() => isAmong(chosen, Id)}
            onPress={() => onChange(toggled(chosen, Id))}
          />
        ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 20 },
  group: { paddingHorizontal: 14 },
  head: { minHeight: 52, flexDirection: "row", alignItems: "center", gap: 10 },
  label: { flex: 1 },
  arrow: { width: 22, height: 22 },
  person: { minHeight: 44 },
  name: { fontSize: 16, lineHeight: 22 },
});
