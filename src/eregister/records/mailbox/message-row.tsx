import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Card } from "@/ui/list/card";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { previewOf, UnreadDot } from "../../pupil";
import { LabelChips } from "./labels";
import { type Message, timeOf } from "./messages";
import { useNames } from "./queries";
import { useTexts } from "./translations";

const PREVIEW = 200;

export function sentAt(message: Message): string {
  const time = timeOf(message);
  return time.isValid ? time.toFormat("dd.MM.yyyy, HH:mm") : "-";
}

/** The sender or the receivers of a message; `undefined` if the register doesn't know them. */
export function useCorrespondents({ inSended, Sender, Receivers }: Message) {
  const names = useNames();
  return inSended ? names(Receivers) : names(Sender && [Sender]);
}

interface Props {
  message: Message;
  isRead: boolean;
  onOpen: (message: Message) => void;
}

/** A message in the list. Memoized, since the list renders with each letter typed above it. */
export const MessageRow = memo(function MessageRow({ message, isRead, onOpen }: Props) {
  const { t } = useLang("edziennik");
  const { subject, body } = useTexts(message);
  const names = useCorrespondents(message);
  return (
    <Card role="button" onPress={() => onOpen(message)} style={styles.row}>
      {message.Labels.length > 0 && (
        <View style={styles.labels}>
          <LabelChips ids={message.Labels.map(({ Id }) => Id)} />
        </View>
      )}
      <Text kind="small">{sentAt(message)}</Text>
      {names !== "" && <Text kind="small">{`${t.text(message.inSended ? "to1" : "from1")}: ${names}`}</Text>}
      <Text kind="strong">{subject}</Text>
      <Text kind="small">{previewOf(body, PREVIEW)}</Text>
      {!isRead && !message.inSended && <UnreadDot />}
    </Card>
  );
});

export const MessageRowSkeleton = () => <SkeletonBone containerStyle={[styles.row, styles.bone]} />;

const styles = StyleSheet.create({
  row: { gap: 4, marginHorizontal: EDGE, marginBottom: 12, padding: 14, borderRadius: 10 },
  bone: { height: 150 },
  labels: { flexDirection: "row", flexWrap: "wrap", gap: 5, marginBottom: 4 },
});
