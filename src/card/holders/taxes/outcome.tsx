import type { PictureName } from "@assets/pictures";
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { agreementAt } from "@/services/agreements";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { StepPage } from "@/ui/form/step-page";
import { Icon } from "@/ui/icon";
import { useOpened } from "@/ui/pages";
import { useScreen } from "@/ui/screen/use-screen";
import { showWayTo } from "@/ui/screen/way";
import { Text } from "@/ui/text";
import { Explanation } from "./explanation";
import { lineOf, type PitInfo, type PitVerificationPoint } from "./queries";
import { isUnderWay, type PitRequestStatus, type Subject, useTaxStatus } from "./status";

const TITLES = {
  pending: "pit_submitter.status.pending_title",
  processing: "pit_submitter.status.processing_title",
  verified: "pit_submitter.status.verified_title",
} as const;

/** The state of the request in a few words. */
export const titleOf = ({ status }: PitRequestStatus): TextKey<"cards"> =>
  TITLES[status as keyof typeof TITLES] ?? "pit_submitter.submitted.fail.title";

interface Props {
  subject: Subject;
  status: PitRequestStatus;
  info: PitInfo;
  /** The number of a receipt was just sent, and the page waits for the tax office. */
  isFollowed: boolean;
  /** The point that was just chosen for showing the documents. */
  point: PitVerificationPoint | undefined;
  onWithdraw: () => Promise<void>;
}

/** The state of the proof. */
export function Outcome({ subject, status, info, isFollowed, point, onWithdraw }: Props) {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  if (isFollowed && isUnderWay(status)) return <Following subject={subject} />;
  if (isFollowed && status.status === "verified") return <Verified />;

  const questions = <Questions info={info} />;
  const cancel = status.status === "pending" && <Withdrawal onWithdraw={onWithdraw} />;
  const close = <AppButton text={t.text("pit_submitter.submitted.close").toUpperCase()} onPress={leave} />;
  if (status.status !== "verified" && !isUnderWay(status))
    return (
      <StepPage buttons={close}>
        <Panel colour="status_red" icon="common/close" title={t.text("pit_submitter.submitted.fail.title")}>
          {status.verification_result && (
            <Text kind="strong" style={styles.centred}>
              {status.verification_result}
            </Text>
          )}
          <Text kind="body" style={styles.centred}>
            {t.text("pit_submitter.submitted.fail.text_1")}
          </Text>
        </Panel>
        <ContactButton />
        {questions}
      </StepPage>
    );
  if (status.status !== "verified" && status.online_type === "file_attachment")
    return (
      <StepPage buttons={close}>
        <Panel
          colour="status_orange"
          icon="common/clock"
          title={t.text("pit_submitter.submitted.processing.title")}
        >
          <Text kind="body" style={styles.centred}>
            {t.text("pit_submitter.submitted.processing.text_2")}
          </Text>
        </Panel>
        {cancel}
        {questions}
      </StepPage>
    );
  if (status.status !== "verified" && status.type === "stationary")
    return (
      <StepPage buttons={close}>
        <AtCounter point={point} />
        {cancel}
        {questions}
      </StepPage>
    );
  const word = status.status as "pending" | "processing" | "verified";
  return (
    <StepPage
      buttons={<AppButton text={t.text("pit_submitter.submitted.return").toUpperCase()} onPress={leave} />}
    >
      <Text kind="title" style={styles.centred}>
        {t.text(titleOf(status))}
      </Text>
      <Text kind="body" style={styles.text}>
        {t.text(`pit_submitter.status.${word}_text`).replaceAll("\n", "\n\n")}
      </Text>
      {cancel}
    </StepPage>
  );
}

const NEXT_QUESTION_AFTER = 2000;
/** After so many milliseconds without an answer, the page says so and offers a way out. */
const PATIENCE = 10_000;

/** Waits while the tax office checks the number. */
function Following({ subject }: { subject: Subject }) {
  const { t } = useLang("cards");
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const { leave } = useScreen();
  const answer = useTaxStatus(subject.personId, subject.cardRequestId, NEXT_QUESTION_AFTER);
  const isSilent = answer.alert && answer.errorUpdatedAt - answer.dataUpdatedAt > PATIENCE;
  return (
    <View style={styles.middle}>
      <ActivityIndicator size="large" color={activityColor} />
      <Text kind="entry" role="status" style={styles.centred}>
        {t.text("pit_submitter.processing.text")}
      </Text>
      {isSilent && (
        <>
          <Text kind="body" role="alert" style={styles.centred}>
            {answer.alert}
          </Text>
          <AppButton text={t.text("pit_submitter.submitted.close").toUpperCase()} onPress={leave} />
        </>
      )}
    </View>
  );
}

/** Leads back after a moment. */
function Verified() {
  const { t } = useLang("cards");
  const { green } = useCurrentTheme().themeStyles.fontColors;
  const { leave } = useScreen();
  const [seconds, setSeconds] = useState(3);
  const goOn = useEffectEvent(() => (seconds > 1 ? setSeconds(seconds - 1) : leave()));
  useEffect(() => {
    const timer = setInterval(() => goOn(), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.middle}>
      <Icon picture="common/done" style={styles.sign} tintColor={green} />
      <Text kind="title" aria-live="polite">
        {t.text("pit_submitter.submitted.ok_short.title")}
      </Text>
      <Text kind="body">{`${t.text("pit_submitter.processing.redirect")}${seconds}...`}</Text>
    </View>
  );
}

interface PanelProps {
  colour: "status_red" | "status_orange" | "status_blue";
  icon: PictureName;
  title: string;
  children: ReactNode;
}

function Panel({ colour, icon, title, children }: PanelProps) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.panel, { borderColor: shapes[colour], backgroundColor: shapes[`${colour}_20`] }]}>
      <Icon picture={icon} style={styles.sign} tintColor={buttonColors.iconsSafeWhite} />
      <Text kind="heading" colour="light" style={styles.centred}>
        {title}
      </Text>
      {children}
    </View>
  );
}

function AtCounter({ point }: Pick<Props, "point">) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { open } = useOpened();
  const text = (key: "a" | "b" | "c") => t.text(`pit_submitter.submitted.offline.important_text_1_${key}`);
  const { name, street, building_number, postal_code, city } = point?.address ?? {};
  return (
    <>
      <Panel colour="status_blue" icon="common/info" title={t.text("pit_submitter.submitted.offline.title")}>
        <Text kind="body" style={styles.centred}>
          {`${t.text("pit_submitter.submitted.offline.text")}${point ? ":" : "."}`}
        </Text>
        {point && (
          <>
            <Text kind="strong">{name}</Text>
            <Text kind="body">{lineOf(street, building_number)}</Text>
            <AppButton
              mode="framed"
              text={t.text("pit_submitter.submitted.offline.map")}
              onPress={() => showWayTo(lineOf(street, building_number, postal_code, city))}
            />
          </>
        )}
      </Panel>
      <Text kind="heading" style={styles.text}>
        {t.text("pit_submitter.submitted.offline.important_title")}
      </Text>
      <Text
        kind="body"
        role="link"
        style={styles.text}
        onPress={() => navigation?.navigate("FormattedAgreements", agreementAt("application", 0))}
      >
        {`• ${text("a")}`}
        <Text colour="blueLight" style={styles.link}>
          {text("b")}
        </Text>
        {text("c")}
      </Text>
      <Text kind="body" style={styles.text}>
        {`• ${t.text("pit_submitter.submitted.offline.important_text_2")}`}
      </Text>
      <Pressable role="link" onPress={() => open(<Explanation />)} hitSlop={8} style={styles.text}>
        <Text kind="body" colour="blueLight" style={styles.link}>
          {t.text("pit_submitter.submitted.offline.important_docs")}
        </Text>
      </Pressable>
    </>
  );
}

function Withdrawal({ onWithdraw }: { onWithdraw: () => Promise<void> }) {
  const { t } = useLang("cards");
  return (
    <View style={styles.block}>
      <Text kind="body">{t.text("pit_submitter.submitted.cancel.text")}</Text>
      <AppButton mode="framed" text={t.text("pit_submitter.submitted.cancel.button")} onPress={onWithdraw} />
    </View>
  );
}

function ContactButton() {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  return (
    <AppButton
      mode="framed"
      text={t.text("pit_submitter.submitted.contact")}
      onPress={() => navigation?.navigate("Contact")}
    />
  );
}

function Questions({ info }: { info: PitInfo }) {
  const { t } = useLang("cards");
  return (
    <View style={styles.block}>
      <Text kind="body">{t.text("pit_submitter.submitted.questions")}</Text>
      {info.phone_number && (
        <AppButton
          mode="framed"
          text={t.text("pit_submitter.submitted.call")}
          onPress={() => openLink(`tel:${info.phone_number}`)}
        />
      )}
      {info.instruction_url && (
        <AppButton
          mode="framed"
          text={t.text("pit_submitter.submitted.instruction")}
          onPress={() => openLink(`${info.instruction_url}`)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24, padding: 30 },
  centred: { textAlign: "center" },
  text: { marginTop: 14 },
  link: { textDecorationLine: "underline" },
  panel: { alignItems: "center", gap: 10, padding: 20, borderWidth: 1, borderRadius: 12 },
  sign: { width: 48, height: 48 },
  block: { alignItems: "center", marginTop: 24 },
});
