import { setStringAsync } from "expo-clipboard";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { deliver } from "@/services/ask";
import { confirm } from "@/services/confirm";
import { useCurrentTheme, useLang } from "@/services/context";
import { from } from "@/services/replies";
import { AppButton } from "@/ui/button/app-button";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { Pages } from "@/ui/pages";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { Fact, SchoolText, usePupil, withTimeout, wrapURLs } from "../../pupil";
import { AttachmentRow, type useAttachments } from "./attachments";
import { LabelChip, LabelChips, MessageLabels } from "./labels";
import { sentAt, useCorrespondents } from "./message-row";
import {
  decoded,
  type Message,
  messageIn,
  tryDeleteMessage,
  tryGetAndReadMessage,
  tryRestoreMessage,
} from "./messages";
import { forgetMessage, renewMailbox, useOpenMessage } from "./queries";
import { useTexts } from "./translations";

interface Props {
  /** The message from the list. */
  message: Message;
  attachments: ReturnType<typeof useAttachments>;
  onReply: (message: Message) => void;
  onClose: () => void;
}

/** A message in full, with its actions. */
export function MessageView({ message: listed, attachments, onReply, onClose }: Props) {
  const { t } = useLang("edziennik");
  const message = useOpenMessage(listed);
  const { subject, body } = useTexts(message);
  const names = useCorrespondents(message);
  const { buttonColors } = useCurrentTheme().themeStyles;
  const [isLabelling, setLabelling] = useState(false);
  useBack(onClose);
  return (
    <Pages>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <View style={styles.names}>
            {names !== "" && <Fact label={t.text(message.inSended ? "to" : "from")} text={names} />}
          </View>
          <Actions message={message} onReply={onReply} onClose={onClose} />
        </View>
        <Fact label={t.text("message_date")} text={sentAt(message)} />
        <Fact label={t.text("message_topic").toUpperCase()} text={subject} />
        <View style={styles.labels}>
          <LabelChips ids={message.Labels.map(({ Id }) => Id)} />
          <Pressable role="button" hitSlop={9} onPress={() => setLabelling(true)}>
            <LabelChip name={`+ ${t.text("add_label1")}`} colour={buttonColors.icons} />
          </Pressable>
        </View>
        {message.MessageFiles.length > 0 && (
          <View>
            <Text kind="small">{t.text("message_attachments")}</Text>
            {message.MessageFiles.map((file) => (
              <AttachmentRow
                key={file.Url}
                file={file}
                isOpening={attachments.isOpening(file)}
                onPress={() => attachments.open(file)}
              />
            ))}
          </View>
        )}
        <View>
          <Text kind="small">{t.text("message_contents").toUpperCase()}</Text>
          <SchoolText html={wrapURLs(body)} />
        </View>
        <AppButton mode="framed" text={t.text("return")} onPress={onClose} />
      </ScrollView>
      {isLabelling && <MessageLabels message={message} onClose={() => setLabelling(false)} />}
    </Pages>
  );
}

function Actions({ message, onReply, onClose }: Omit<Props, "attachments">) {
  const { t } = useLang("edziennik");
  const { setAlert } = useScreen();
  const { isMoving, move } = useMove(message, onClose);
  const copy = async () => {
    await setStringAsync(`${decoded(message.Subject)}\n\n${decoded(message.Body)}`);
    setAlert({ alert: t.text("EDUCATION_MESSAGES_COPIED", "alerts") });
  };
  return (
    <View style={styles.actions}>
      <IconButton icon="common/copy" label={t.text("acc_copy")} onPress={copy} />
      <IconButton
        icon={message.inTrash ? "common/restore" : "common/trash"}
        label={t.text(message.inTrash ? "acc_restore" : "delete")}
        isBusy={isMoving}
        onPress={move}
      />
      <IconButton icon="common/reply" label={t.text("acc_reply")} onPress={() => onReply(message)} />
    </View>
  );
}

/** Moves a message to the trash or back, after a question. */
function useMove(message: Message, onMoved: () => void) {
  const { Id, inTrash } = message;
  const { t } = useLang("alerts");
  const { client } = usePupil();
  const { name } = useScreen();
  const [isMoving, setMoving] = useState(false);
  const move = async () => {
    const act = inTrash ? "RESTORE" : "DELETE";
    const question = t.text(`EDUCATION_MESSAGES_${act}_CONFIRM`);
    if (!(await confirm(t.text(`EDUCATION_MESSAGES_${act}_CONFIRM_TITLE`), question, name))) return;
    setMoving(true);
    const isMoved = (now?: Pick<Message, "inTrash">) =>
      now && (Boolean(now.inTrash) !== Boolean(inTrash) || null);
    const { problem } = await deliver(t, {
      what: `SchoolMail ${act} ${Id}`,
      send: () => (inTrash ? tryRestoreMessage : tryDeleteMessage)(client, Id),
      alerts: [`EDUCATION_MESSAGES_${act}D_ERROR`],
      read: from(messageIn, isMoved),
      find: async () => isMoved(await withTimeout(tryGetAndReadMessage(client, Id))),
    });
    setMoving(false);
    if (problem) {
      renewMailbox(client);
      return Common.setAlert({ alert: problem.alert });
    }
    forgetMessage(client, message);
    Common.setAlert({ alert: t.text(`EDUCATION_MESSAGES_${act}D`), onSettled: onMoved });
  };
  return { isMoving, move };
}

const styles = StyleSheet.create({
  page: { gap: 14, padding: 20 },
  head: { flexDirection: "row", justifyContent: "space-between", gap: 10 },
  names: { flexShrink: 1 },
  actions: { flexDirection: "row" },
  labels: { flexDirection: "row", flexWrap: "wrap", gap: 5 },
});
