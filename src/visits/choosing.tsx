import { type PictureName, pictures } from "@assets/pictures";
import { ImageBackground, StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { Awaited } from "@/ui/answer/awaited";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { AppButton } from "@/ui/button/app-button";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { RadioRow } from "@/ui/form/radio-row";
import { SwitchRow } from "@/ui/form/switch-row";
import { Icon } from "@/ui/icon";
import { positionOf } from "@/ui/list/grouped";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { useMatters, usePoints, useQueues } from "./queries";
import type { Point } from "./records";
import { StepPage, type StepProps } from "./step-page";

const Waiting = () => <SkeletonBones count={5} style={styles.bone} />;

/** The chosen entry, if the list still has it. */
const held = <Entry extends { id: string }>({ data }: { data?: Entry[] }, chosen: Entry | undefined) =>
  data?.find(({ id }) => id === chosen?.id);

export function PointStep({ form }: StepProps) {
  const { t } = useLang("reservation");
  const { setAlert } = useScreen();
  const points = usePoints();
  const goOn = () => {
    if (!points.data) points.refetch();
    else if (held(points, form.values.point)) form.go("queue");
    else setAlert({ alert: t.text("RESERVATION_POINT_ERROR", "alerts") });
  };
  return (
    <StepPage title={`${t.text("select_point")}:`} onBack={form.back} onNext={goOn}>
      <Awaited answer={points} waiting={<Waiting />}>
        {(entries) =>
          entries.map((point) => (
            <PointCard
              key={point.id}
              point={point}
              isChosen={point.id === form.values.point?.id}
              onChoose={() => form.set({ point })}
            />
          ))
        }
      </Awaited>
    </StepPage>
  );
}

function PointCard({ point, isChosen, onChoose }: { point: Point; isChosen: boolean; onChoose: () => void }) {
  const { t } = useLang("reservation");
  const { shapes } = useCurrentTheme().themeStyles;
  const { latitude, longitude } = settings.visitPoints[point.id] ?? {};
  const place = latitude && longitude ? `${latitude},${longitude}` : "";
  const address = `geo:0,0?q=${place}(${encodeURIComponent(point.address || point.name)})`;
  return (
    <View
      style={[
        styles.point,
        { borderColor: isChosen ? shapes.reservationBlueColor : shapes.lightSemitransparentBorder },
        isChosen && { backgroundColor: shapes.lightSemitransparentBorder },
      ]}
    >
      <IconButton
        icon="common/location"
        label={[t.text("address"), point.address].filter(Boolean).join(": ")}
        onPress={() => openLink(address, "geo:")}
      />
      <Pressable role="radio" aria-checked={isChosen} style={styles.texts} onPress={onChoose}>
        <Text kind="strong">{point.name}</Text>
        <Text kind="small">{point.address}</Text>
      </Pressable>
      {isChosen && <Icon picture="common/check" style={styles.check} />}
    </View>
  );
}

const icons: Record<string, PictureName> = {
  "11": "reservation/car",
  "97": "reservation/car",
  "41": "reservation/car2",
  "93": "reservation/car2",
  "61": "reservation/team",
  "96": "reservation/team",
  "67": "reservation/id-card",
  "94": "reservation/id-card",
  "134": "reservation/energetyka",
  "144": "reservation/energetyka",
};

export function QueueStep({ form }: StepProps) {
  const { t } = useLang("reservation");
  const { setAlert } = useScreen();
  const queues = useQueues(form.values.point?.id ?? "");
  const goOn = () => {
    if (!queues.data) queues.refetch();
    else if (held(queues, form.values.queue)) form.go("matter");
    else setAlert({ alert: t.text("RESERVATION_CATEGORY_ERROR", "alerts") });
  };
  return (
    <StepPage title={t.text("select_queue")} onBack={form.back} onNext={goOn}>
      <Awaited answer={queues} waiting={<Waiting />}>
        {(entries) => (
          <View role="radiogroup">
            {entries.map((queue, index) => (
              <SwitchRow
                key={queue.id}
                showSelectedByRow
                checked={queue.id === form.values.queue?.id}
                text={queue.title}
                mode={positionOf(index, entries.length)}
                icon={<Icon picture={icons[queue.id] ?? "reservation/bride"} style={styles.icon} />}
                onChange={() => form.set({ queue })}
              />
            ))}
          </View>
        )}
      </Awaited>
    </StepPage>
  );
}

export function MatterStep({ form }: StepProps) {
  const { t } = useLang("reservation");
  const { setAlert } = useScreen();
  const matters = useMatters(form.values.queue?.id ?? "");
  const goOn = () => {
    if (!matters.data) return matters.refetch();
    const matter = held(matters, form.values.matter);
    if (matter) form.go(matter.cu_url ? "service" : "time");
    else setAlert({ alert: t.text("RESERVATION_SUBCATEGORY_ERROR", "alerts") });
  };
  return (
    <StepPage title={t.text("select_section")} onBack={form.back} onNext={goOn}>
      <Awaited answer={matters} waiting={<Waiting />}>
        {(entries) => (
          <View role="radiogroup">
            {entries.map((matter) => (
              <RadioRow
                key={matter.id}
                mode="none"
                value={form.values.matter?.id}
                selectedValue={matter.id}
                text={matter.title}
                onChange={() => form.set({ matter })}
              />
            ))}
          </View>
        )}
      </Awaited>
    </StepPage>
  );
}

/** Offered before booking, since some matters can be settled without a visit. */
export function ServiceStep({ form }: StepProps) {
  const { t } = useLang("reservation");
  const goOn = () => {
    // Removes this step from the way, so that going back skips it.
    form.back();
    form.go("time");
  };
  return (
    <StepPage title={`${t.text("step_2_1_text")}:`} onBack={form.back} onNext={goOn}>
      <Text kind="strong">{form.values.matter?.title}</Text>
      <AppButton
        mode="framed"
        text={t.text("to_e_service")}
        onPress={() => openLink(form.values.matter?.cu_url ?? "")}
      />
      <AppButton mode="framed" text={t.text("prefer_in_person")} onPress={goOn} />
      <ImageBackground
        source={pictures["scene/trusted-profile"]}
        imageStyle={[sharedStyles.both100, styles.ground]}
        style={styles.offer}
      >
        <Text kind="strong" style={styles.onPicture}>{`${t.text("no_profile")}?`}</Text>
        <AppButton text={t.text("create_profile")} onPress={() => openLink(settings.trustedProfilePage)} />
      </ImageBackground>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  offer: { gap: 6, padding: 15 },
  ground: { borderRadius: 12 },
  // The picture is light at night too.
  onPicture: { color: "#05132a" },
  bone: { height: 52, borderRadius: 12 },
  point: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
  texts: { flex: 1, minHeight: 44, justifyContent: "center" },
  check: { width: 24, height: 24 },
  icon: { width: 28, height: 28 },
});
