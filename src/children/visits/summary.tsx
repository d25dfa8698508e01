import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { BookedVisit } from "@/services/api/children";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/pressable";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { type Choice, dayText } from "./choice";
import { useMatters, usePoints, useQueues } from "./queries";
import { Lines, StepPage, type StepProps } from "./step-page";

/** What was chosen, in the language of the moment. */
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

export function SummaryStep({ choice, onBack, onNext }: StepProps) {
  const { t } = useLang("reservation");
  const { point, queue, matter } = useNames(choice);
  return (
    <StepPage title={`${t.text("summary")}:`} onBack={onBack} onNext={() => onNext("person")}>
      <Text kind="strong">{`${queue?.title} (${matter?.title})`}</Text>
      <Frame>
        <Time date={choice.day && dayText(choice.day)} hour={choice.hour} />
        <Text kind="body">{`${t.text("selected_point")}: ${point?.name}, ${point?.address}`}</Text>
      </Frame>
      <Text kind="body">{t.text("remember_about")}</Text>
      <ProcedureLink choice={choice} />
    </StepPage>
  );
}

export function ConfirmationStep({ choice, visit }: { choice: Choice; visit: BookedVisit }) {
  const { t } = useLang("reservation");
  const { navigation } = useScreen();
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
        <Time date={visit.date} hour={visit.time} />
      </Frame>
      {rows.map(([label, value]) => (
        <Text key={label} kind="body">
          <Text style={styles.bold}>{`${t.text(label)}: `}</Text>
          {value}
        </Text>
      ))}
      <Text kind="strong">{`${t.text("important").toUpperCase()}:`}</Text>
      <Lines texts={t("confirm_info")} />
      <Text kind="body">{t.text("procedure_info")}</Text>
      <ProcedureLink choice={choice} />
    </StepPage>
  );
}

function Time({ date, hour }: { date?: string; hour?: string }) {
  const { t } = useLang("reservation");
  return <Text kind="strong">{`${t.text("selected_date_time")}: ${date} ${t.text("hour")}: ${hour}`}</Text>;
}

function Frame({ children }: { children: ReactNode }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return <View style={[styles.frame, { borderColor: shapes.blueBorderColor }]}>{children}</View>;
}

/** Opens what the matter takes: documents, fees, the description on the city's pages. */
function ProcedureLink({ choice: { matter } }: { choice: Choice }) {
  const { t } = useLang("reservation");
  const { navigation } = useScreen();
  const { description = {}, case_url: address } = matter ?? {};
  const link = address ? `<br><br><a href="${escaped(address)}">${escaped(address)}</a>` : "";
  const html = [
    `<h3>${t.text("required_docs")}</h3>${description["Niezbędne dokumenty"] ?? ""}`,
    `<h3>${t.text("payments")}</h3>${description.Opłaty ?? ""}${link}`,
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
  frame: { gap: 10, padding: 15, borderWidth: 1, borderRadius: 12 },
  bold: { fontFamily: "overpassbold" },
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { textDecorationLine: "underline" },
});
