import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import { confirm } from "@/services/confirm";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { FormScroll } from "@/ui/form/form-scroll";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { Pages } from "@/ui/pages";
import { useBack, useIsThere, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { usePupil, withTimeout } from "../../pupil";
import { ChoiceField } from "./choice-field";
import {
  answerTo,
  decoded,
  letterTo,
  type Message,
  messageIn,
  tryFindSent,
  trySendMessage,
} from "./messages";
import { renewMailbox, useMessages, useNames } from "./queries";
import { ReceiverPicker } from "./receivers";
import { inPolish } from "./translations";

const SHORTEST_SUBJECT = 4;
const SHORTEST_BODY = 20;

interface Letter {
  subject: string;
  body: string;
  receivers: readonly Id[];
}

/** A letter in Polish, as it was sent, when that was, and the letters that were sent before. */
interface Sent {
  message: Parameters<typeof trySendMessage>[1];
  since: number;
  before?: readonly Id[];
}

/** A reply goes to the people of the original message. */
const begunAnswer = ({ Subject, inSended, Receivers, Sender }: Message): Letter => ({
  subject: `Re: ${decoded(Subject)}`,
  body: "",
  receivers: (inSended && Receivers.length > 0 ? Receivers : [Sender]).flatMap((person) => person?.Id ?? []),
});

/** The message for the first missing field. A reply needs only a text. */
function errorIn({ receivers, subject, body }: Letter, isAnswer: boolean): AlertKey | undefined {
  if (!isAnswer && receivers.length === 0) return "EDUCATION_MESSAGES_SEND_RESPONDENT_ERROR";
  if (!isAnswer && subject.length < SHORTEST_SUBJECT) return "EDUCATION_MESSAGES_SEND_SUBJECT_ERROR";
  if (body.length < SHORTEST_BODY) return "EDUCATION_MESSAGES_SEND_BODY_ERROR";
}

interface Props {
  /** The message to which this is the reply. */
  answered?: Message;
  onClose: () => void;
  /** Called after the user has seen that the letter was sent. */
  onSent: () => void;
}

/** A letter to people at school. */
export function LetterForm({ answered, onClose, onSent }: Props) {
  const { t, lang } = useLang("edziennik");
  const { profile, client } = usePupil();
  const { name, setAlert } = useScreen();
  const names = useNames();
  const [isPicking, setPicking] = useState(false);
  const isThere = useIsThere();
  const form = useForm<Letter>(
    `Letter ${profile.Id} ${answered?.Id ?? ""}`,
    answered ? begunAnswer(answered) : { subject: "", body: "", receivers: [] },
  );
  const { receivers } = form.values;

  const close = async () => {
    const { subject, body } = form.values;
    const isBegun = receivers.length > 0 || subject !== "" || body !== "";
    // Going back doesn't cancel a letter that was sent.
    if (isBegun && !form.isResting) {
      const { text } = t.in("alerts");
      const question = text("EDUCATION_MESSAGES_DISCARD_CONFIRM");
      if (!(await confirm(text("EDUCATION_MESSAGES_DISCARD_CONFIRM_TITLE"), question, name))) return;
      form.end();
    }
    onClose();
  };
  useBack(close);

  const { data: earlier } = useMessages("sent", {});
  const find = (_: unknown, { message, since, before }: Sent) =>
    withTimeout(tryFindSent(client, message, since, before));
  const onDone = () => {
    renewMailbox(client);
    if (!form.end()) return;
    Common.setAlert({
      alert: t.text("EDUCATION_MESSAGES_SENT", "alerts"),
      // Nothing closes if the user has already left the form.
      onSettled: () => isThere() && onSent(),
    });
  };
  const deliver = useDelivery(form, { find, onDone });
  const send = async () => {
    const letter = form.values;
    const error = errorIn(letter, Boolean(answered));
    if (error) return setAlert({ alert: t.text(error, "alerts") });
    const polish = await inPolish(lang.title, letter).catch(() => undefined);
    if (!polish) return Common.setAlert({ alert: t.text("EDUCATION_MESSAGES_SEND_ERROR", "alerts") });
    const { subject, body } = polish;
    const message = answered ? answerTo(answered, body) : letterTo(receivers, subject, body);
    const problem = await deliver({
      clue: { message, since: Date.now() / 1000, before: earlier?.map(({ id }) => id) },
      send: () => trySendMessage(client, message),
      alerts: ["EDUCATION_MESSAGES_SEND_ERROR"],
      read: messageIn,
    });
    if (!problem) return;
    renewMailbox(client);
    Common.setAlert({ alert: problem.alert });
  };

  return (
    <Pages>
      <FormScroll pageStyle={styles.page}>
        <RestingForm isInPage form={form}>
          <Text kind="heading">{t.text("send_message")}</Text>
          <ChoiceField
            label={t.text("pick_recipient")}
            disabled={Boolean(answered) || form.isResting}
            onPress={() => setPicking(true)}
          >
            {receivers.length > 0 && <Text kind="body">{names(receivers.map((Id) => ({ Id })))}</Text>}
          </ChoiceField>
          <View style={answered && styles.given}>
            <TextField
              {...form.field("subject")}
              placeholder={t.text("message_topic")}
              readonly={Boolean(answered) || form.isResting}
            />
          </View>
          <TextField
            {...form.field("body")}
            placeholder={t.text("message_contents")}
            multiline
            multilineHeight={200}
          />
          <View style={styles.buttons}>
            <AppButton mode="framed" text={t.text("return")} onPress={close} style={styles.button} />
            <AppButton
              text={t.text("send")}
              loading={form.isSending}
              // The way back asks first whether to discard the letter.
              onPressInstant={false}
              onPress={() => form.send(send)}
              style={styles.button}
            />
          </View>
        </RestingForm>
      </FormScroll>
      {isPicking && (
        <ReceiverPicker
          chosen={receivers}
          onChange={(chosen) => form.set({ receivers: chosen })}
          onClose={() => setPicking(false)}
        />
      )}
    </Pages>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 20 },
  given: { opacity: 0.5 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1, width: "auto" },
});
