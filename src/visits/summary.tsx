import { StyleSheet } from "react-native";
import type { Translator } from "@/i18n";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { type Choice, dayText, type VisitForm } from "./choice";
import { useMatters, usePoints, useQueues } from "./queries";
import type { BookedVisit } from "./records";
import { Frame, Lines, StepPage, type StepProps } from "./step-page";

/** The names of what was chosen, in the current language. */
function useNames({ point, queue, matter }: Choice) {
  const points = usePoints().data ?? [];
  const queues = useQueues(point?.id ?? "").data ?? [];
  const matters = useMatters(queue?.id ?? "").data ?? [];
  return {
    point: points.find(({ id }) => id === point?.id) ?? point,
    queue: queues.find(({ id }) => id === queue?.id) ?? queue,
    matter: matters.find(({ id }) => id === matter?.id) ?? matter,
  };
}

export function SummaryStep({ form }: StepProps) {
  const { t } = useLang("reservation");
  const choice = form.values;
  const { point, queue, matter } = useNames(choice);
  const place = [point?.name, point?.address].filter(Boolean);
  const what = [queue?.title, matter?.title && `(${matter.title})`].filter(Boolean);
  return (
    <StepPage title={`${t.text("summary")}:`} onBack={form.back} onNext={() => form.go("person")}>
      <Text kind="strong">{what.join(" ")}</Text>
      <Frame>
        <Text kind="strong">{timeOf(t, choice.day && dayText(choice.day), choice.hour)}</Text>
        <Text kind="body">{`${t.text("selected_point")}: ${place.join(", ")}`}</Text>
      </Frame>
      <Text kind="body">{t.text("remember_about")}</Text>
      <ProcedureLink choice={choice} />
    </StepPage>
  );
}

interface ConfirmationProps {
  form: VisitForm;
  visit: BookedVisit;
}

/** The visit was booked. Another one can be booked from here, beginning with the same choice. */
export function Confirmation({ form, visit }: ConfirmationProps) {
  const { t } = useLang("reservation");
  const { navigation } = useScreen();
  useBack(() => form.go("person"));
  const rows = [
    ["address", visit.address],
    ["position", visit.position],
    ["service", visit.service],
    ["num", visit.number],
  ] as const;
  return (
    <StepPage
      title={`${t.text("confirm")}:`}
      next={t.text("close")}
      onNext={() => navigation?.navigate("Main")}
    >
      <Frame>
        <Text kind="strong">{timeOf(t, visit.date, visit.time)}</Text>
      </Frame>
      {rows.map(
        ([label, value]) =>
          value && (
            <Text key={label} kind="body">
              <Text weight="bold">{`${t.text(label)}: `}</Text>
              {value}
            </Text>
          ),
      )}
      <Text kind="strong">{`${t.text("important").toUpperCase()}:`}</Text>
      <Lines texts={t("confirm_info")} />
      <Text kind="body">{t.text("procedure_info")}</Text>
      <ProcedureLink choice={form.values} />
    </StepPage>
  );
}

const timeOf = (t: Translator<"reservation">, date = "", hour = "") =>
  `${t.text("selected_date_time")}: ${date} ${t.text("hour")}:\u00a0${hour}`;

/** The confirmation as a message, for a resident who has left the form. */
export const confirmationOf = (t: Translator<"reservation">, { date, time, number }: BookedVisit) =>
  [t.text("confirm"), timeOf(t, date, time), number && `${t.text("num")}: ${number}`]
    .filter(Boolean)
    .join("\n");

/** Opens the city's page about the matter: documents, fees and a description. */
function ProcedureLink({ choice: { matter } }: { choice: Choice }) {
  const { t } = useLang("reservation");
  const { navigation } = useScreen();
  const { description, case_url: address } = matter ?? {};
  const link = address ? `<br><br><a href="${escaped(address)}">${escaped(address)}</a>` : "";
  const html = [
    `<h3>${t.text("required_docs")}</h3>${description?.["Niezbędne dokumenty"] ?? ""}`,
    `<h3>${t.text("payments")}</h3>${description?.Opłaty ?? ""}${link}`,
  ].join("");
  const open = () =>
    navigation?.navigate("TextReader", {
      title: t.text("title"),
      innerTitle: t.text("descr"),
      subtitle: "",
      html,
    });
  return (
    <Pressable role="link" onPress={open} style={styles.link}>
      <Text kind="body" colour="blueLight" style={styles.linkText}>
        {t.text("descr")}
      </Text>
    </Pressable>
  );
}

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { textDecorationLine: "underline" },
});
