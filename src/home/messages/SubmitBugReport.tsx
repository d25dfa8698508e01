import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, messageOf } from "@/services/ask";
import { useLang, useProfile } from "@/services/context";
import { validateEmail } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { Dropdown } from "@/ui/dropdown";
import { type Form, useForm } from "@/ui/form";
import { Resting } from "@/ui/form/resting";
import { SendWithConsent } from "@/ui/form/send-with-consent";
import { Icon } from "@/ui/icon";
import { ThanksPicture } from "@/ui/picture/thanks-picture";
import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { runDeveloperCode } from "./developer-codes";
import { MessagePage } from "./message-page";
import { choosePicture, MOST_PICTURES, Thumbnails } from "./pictures";

const SHORTEST_DESCRIPTION = 10;

/** The numbers that the city uses. */
const PROBLEM = 0;
const SUGGESTION = 1;

type Kind = typeof PROBLEM | typeof SUGGESTION;

/** The values of an empty form. */
const untouched = {
  text: "",
  kind: PROBLEM as Kind,
  /** The part of the app and the priority, by their positions in the lists. */
  part: 0,
  priority: 0,
  /** The pictures, as data addresses. */
  chosen: [] as readonly string[],
  isTicked: false,
};

/** A problem with the app, or an idea for it. */
export default screen("SubmitBugReport", () => {
  const { t } = useLang("about");
  const { email = "" } = useProfile().profile || {};
  const form = useForm("SubmitBugReport", { email, ...untouched });
  return (
    <MessagePage title={t.text("report.title")}>
      {form.hasEnded ? <Sent kind={form.values.kind} /> : <ReportForm form={form} />}
    </MessagePage>
  );
});

function ReportForm({ form }: { form: Form<typeof untouched & { email: string }> }) {
  const { t } = useLang("about");
  const { navigation, setAlert } = useScreen();
  const { kind, part, priority, chosen, isTicked } = form.values;
  const parts: readonly string[] = t("report.options1");
  const priorities: readonly string[] = t("report.options2");

  const addPicture = async () => {
    const picture = await choosePicture();
    if (picture) form.set({ chosen: [...form.values.chosen, picture].slice(0, MOST_PICTURES) });
  };

  const showErrors = () => {
    const { email, text } = form.values;
    const error = (key: TextKey<"about", "report.errors">) => t.text(`report.errors.${key}`);
    const isWrong = form.showErrors({
      email: !validateEmail(email) && error("no_email"),
      text: !text ? error("no_contents") : text.length < SHORTEST_DESCRIPTION && error("contents_too_short"),
    });
    if (isWrong) setAlert({ alertTitle: "Błąd", alert: t.text("BUGREPORT_WATCH_ERRORS_IN_FORM", "alerts") });
    return isWrong;
  };

  const submit = async () => {
    const { email, text } = form.values;
    const report = {
      email,
      text,
      reportType: kind,
      section: parts[part] ?? "",
      subsection: priorities[priority] ?? "",
      photos: chosen,
      agreement: true,
    };
    const { problem } = await ask(t, api.contact.submitBugReport(report), ["BUGREPORT_CANT_SEND"]);
    if (problem) {
      form.showErrors(problem.errors);
      Common.setAlert(messageOf(problem, t.text("TITLE_ERROR", "alerts")));
      return problem;
    }
    form.end(t.text(`report.${thanks[kind]}`));
  };

  const send = (isAgreed: boolean) => {
    if (runDeveloperCode(form.values.email, navigation)) return;
    if (!isAgreed) return setAlert({ alert: t.text("CONTACT_AGREEMENTS_ERROR", "alerts") });
    if (!showErrors()) return form.send(submit);
  };

  return (
    <Resting when={form.isSending}>
      <Label name="email" />
      <TextField
        {...form.field("email")}
        placeholder={t.text("report.email")}
        noPlaceholder
        keyboardType="email-address"
      />
      <Label name="type" />
      <View style={styles.kinds} role="radiogroup" aria-label={t.text("report.type")}>
        {([PROBLEM, SUGGESTION] as const).map((one) => (
          <KindButton key={one} kind={one} isChosen={one === kind} onPress={() => form.set({ kind: one })} />
        ))}
      </View>
      <List name="option" texts={parts} chosen={part} onChoose={(place) => form.set({ part: place })} />
      {kind === PROBLEM && (
        <List
          name="priority"
          texts={priorities}
          chosen={priority}
          onChoose={(place) => form.set({ priority: place })}
        />
      )}
      <Label name="descr" />
      <TextField
        {...form.field("text")}
        placeholder={t.text("report.descr")}
        noPlaceholder
        multiline
        multilineHeight={100}
      />
      <Thumbnails
        chosen={chosen}
        onDelete={(index) => form.set({ chosen: chosen.filter((_, other) => other !== index) })}
      />
      {chosen.length < MOST_PICTURES && (
        <AppButton
          mode="framed.little"
          style={styles.add}
          text={t.text("report.add_pic")}
          onPress={addPicture}
        />
      )}
      <SendWithConsent
        position={2}
        ticked={isTicked}
        onTick={(ticked) => form.set({ isTicked: ticked })}
        label={t.text("report.send")}
        isSending={form.isSending}
        onSend={send}
      />
    </Resting>
  );
}

type Name = TextKey<"about", "report">;

function Label({ name }: { name: Name }) {
  const { t } = useLang("about");
  return (
    <Text weight="bold" colour="blueLight" style={styles.label}>
      {t.text(`report.${name}`)}
    </Text>
  );
}

interface ListProps {
  name: Name;
  texts: readonly string[];
  chosen: number;
  onChoose: (place: number) => void;
}

function List({ name, texts, chosen, onChoose }: ListProps) {
  const { t } = useLang("about");
  return (
    <>
      <Label name={name} />
      <Dropdown
        entries={texts}
        textOf={String}
        chosen={texts[chosen]}
        itemCount={texts.length}
        label={t.text(`report.${name}`)}
        onChoose={(text) => onChoose(texts.indexOf(text))}
      />
    </>
  );
}

function KindButton({ kind, isChosen, onPress }: { kind: Kind; isChosen: boolean; onPress: () => void }) {
  const { t } = useLang("about");
  const check = <Icon picture="common/check" style={styles.check} />;
  return (
    <AppButton
      mode="framed"
      style={styles.kind}
      text={t.text(kind === PROBLEM ? "report.error" : "report.advice")}
      highlighted={isChosen}
      icon={isChosen && check}
      onPress={onPress}
      onPressInstant
    />
  );
}

const thanks = { [PROBLEM]: "sent_problem", [SUGGESTION]: "sent_advice" } as const;

function Sent({ kind }: { kind: Kind }) {
  const { t } = useLang("about");
  const { leave } = useScreen();
  return (
    <View style={styles.end}>
      <Text role="alert" colour="light" style={styles.thanks}>
        {t.text(`report.${thanks[kind]}`)}
      </Text>
      <ThanksPicture />
      <AppButton text={t.text("back", "common").toUpperCase()} onPress={leave} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 20, fontSize: 16 },
  kinds: { flexDirection: "row", gap: 15 },
  kind: { flex: 1, width: undefined },
  add: { marginBottom: 25 },
  check: { width: 20, height: 20 },
  end: { flex: 1, alignItems: "center", justifyContent: "space-between" },
  thanks: {
    marginTop: 30,
    fontSize: 18,
    lineHeight: 26,
    textAlign: "center",
  },
});
