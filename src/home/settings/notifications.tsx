/*
 * Draws the section that chooses what the city notifies about. Every setting shown comes from
 * `settings`, and each control hands its change up through `onSwitch` or `onChange`, so it shows
 * the new value only once the parent passes new settings down. The only state kept here is whether
 * the phone allows notifications and where the air slider stands during a drag. A switch for each
 * channel comes first, followed by a framed box of details for each channel that is on.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { settings as city } from "@/common";
import { pushService } from "@/platform/push";
import { Slider } from "@/platform/slider";
import { useCurrentTheme, useLang } from "@/services/context";
import { Dropdown } from "@/ui/dropdown";
import { pickTime } from "@/ui/form/date-picker";
import { useIsInFront } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { Label, Section, SwitchLine } from "./parts";
import { type Channel, channels, hoursAfterPick, type StoredSettings, type WindowedChannel } from "./stored";

interface Props {
  settings: StoredSettings;
  /**
   * Told only which channel was pressed, so the receiver has to work out the new value itself.
   */
  onSwitch: (channel: Channel) => void;
  /** Called when a detail of a channel changes. */
  onChange: (changes: Partial<StoredSettings>) => void;
}

/** The keys of the channels' names. */
const titles = {
  alerts: "alerts",
  news: "news",
  events: "events",
  fillings: "assistant",
  air: "air",
} as const satisfies Record<Channel, string>;

/** Which notifications the city sends, and when. */
export function Notifications({ settings, onSwitch, onChange }: Props) {
  const { t } = useLang("settings");
  // Spread into each of the parts below, so that they all read the same settings and report
  // through the same callback.
  const details = { settings, onChange };
  return (
    <Section title={t.text("notifications")}>
      <Forbidden />
      {channels.map((channel) => (
        <SwitchLine
          key={channel}
          label={t.text(titles[channel])}
          value={settings[channel]}
          onChange={() => onSwitch(channel)}
        />
      ))}
      {(settings.alerts || settings.events || settings.air) && (
        <Text weight="bold" role="heading" aria-level={3} colour="blueLight" style={styles.schedule}>
          {t.text("schedule")}
        </Text>
      )}
      <ChannelDetails channel="alerts" {...details} />
      <ChannelDetails channel="news" {...details}>
        <Hours channel="news" {...details} />
      </ChannelDetails>
      <ChannelDetails channel="events" {...details}>
        <Hours channel="events" {...details} />
      </ChannelDetails>
      <ChannelDetails channel="fillings" {...details}>
        <Hours channel="fillings" {...details} />
      </ChannelDetails>
      <ChannelDetails channel="air" {...details}>
        <AirThreshold {...details} />
        <AirDistrict {...details} />
      </ChannelDetails>
    </Section>
  );
}

/** If the phone shows no notifications of this app, whatever is chosen here: says so, and leads to where that is changed. */
function Forbidden() {
  const { t } = useLang("settings");
  // Starts as allowed, so that the hint doesn't flash up before the phone has answered.
  const [isAllowed, setAllowed] = useState(true);
  const isInFront = useIsInFront();
  // The user may come back from there.
  useEffect(() => {
    // Asks only while the screen is in front. Coming back from the phone's settings therefore asks
    // again, and the hint goes if the answer is now yes.
    if (isInFront) pushService.isAllowed().then(setAllowed);
  }, [isInFront]);
  if (isAllowed) return null;
  return (
    <Pressable role="link" onPress={pushService.openSettings} style={styles.forbidden}>
      <Text kind="body" colour="yellow">
        {t.text("notifications_forbidden")}
      </Text>
    </Pressable>
  );
}

interface DetailsProps extends Pick<Props, "settings" | "onChange"> {
  channel: Channel;
  children?: ReactNode;
}

/**
 * Draws the box of one channel, or nothing while the channel is off. The children are the extras
 * that not every channel has, such as hours or the air level.
 */
function ChannelDetails({ channel, settings, onChange, children }: DetailsProps) {
  const { t } = useLang("settings");
  const { shapes } = useCurrentTheme().themeStyles;
  // Has to stay below the hooks, since React needs the same hooks in each render, whether the
  // channel is on or off.
  if (!settings[channel]) return null;
  const title = t.text(titles[channel]);
  // `name` is both the setting that is read and the key of the change, so a press on the night
  // switch of `news` reports `newsAtNight` alone, flipped. The full label puts the channel's title
  // in front, because each open box repeats the same two labels.
  const line = (name: `${Channel}AtNight` | `${Channel}AtWeekends`, label: string, detail?: string) => (
    <SwitchLine
      {...{ label, detail }}
      fullLabel={`${title}: ${label}`}
      value={settings[name]}
      onChange={() => onChange({ [name]: !settings[name] })}
    />
  );
  return (
    <View style={[styles.details, { borderColor: shapes.blueBorderColorSemitransparent }]}>
      <Text weight="bold" role="heading" aria-level={4} colour="light" style={styles.channel}>
        {title}
      </Text>
      {line(`${channel}AtNight`, t.text("at_night"), `(${t.text("from")} 22:00 ${t.text("to")} 06:00)`)}
      {line(`${channel}AtWeekends`, t.text("weekends"))}
      {children}
    </View>
  );
}

/**
 * Shows the two ends of a channel's hours as buttons. Both report through `hoursAfterPick`, which
 * keeps them from crossing: with 10:00 to 18:00, picking 19:30 as the start reports 19:30 for both
 * ends.
 */
function Hours({ channel, settings, onChange }: DetailsProps & { channel: WindowedChannel }) {
  const { t } = useLang("settings");
  const { shapes } = useCurrentTheme().themeStyles;
  const field = (end: "From" | "To") => {
    const time = settings[`${channel}Hours${end}`];
    // If the picker gives no time, nothing is reported and the old hours stand.
    const pick = async () => {
      const picked = await pickTime(time);
      if (picked) onChange(hoursAfterPick(settings, channel, end, picked));
    };
    return (
      <Pressable
        role="button"
        aria-label={`${t.text(titles[channel])}: ${t.text(end === "From" ? "from" : "to")} ${time}`}
        onPress={pick}
        style={[styles.time, { borderColor: shapes.blueBorderColor }]}
      >
        <Text colour="light" style={styles.timeText}>
          {time}
        </Text>
      </Pressable>
    );
  };
  return (
    <>
      <Label>{t.text("hours")}:</Label>
      <View style={styles.hours}>
        {field("From")}
        <Text colour="light" style={styles.timeText}>
          {" "}
          -{" "}
        </Text>
        {field("To")}
      </View>
    </>
  );
}

/** From good air to bad. */
const AIR_COLOURS = ["#83FF8F", "#FBFF44", "#FFA048", "#FF7A00", "#FF1717", "#7E0000"] as const;

/**
 * The slider ranges from 1 to 300, and its gradient runs from the colour of good air on the left
 * to that of bad air on the right.
 */
function AirThreshold({ settings, onChange }: Pick<Props, "settings" | "onChange">) {
  const { t } = useLang("settings");
  const { buttonColors } = useCurrentTheme().themeStyles;
  // The level during a drag, and undefined otherwise. The text prefers it to the stored level, so
  // the number follows the slider although nothing is reported before the release.
  const [moving, setMoving] = useState<number>();
  // Clearing `moving` lets the text fall back to `settings.airLevel`, so the parent has to take
  // over the new level for it to stay.
  const release = (airLevel: number) => {
    setMoving(undefined);
    onChange({ airLevel });
  };
  return (
    <>
      <Label>{t.text("air_level")}</Label>
      <Text weight="bold" colour="light" style={styles.level}>
        {moving ?? settings.airLevel}%
      </Text>
      <View>
        <LinearGradient colors={AIR_COLOURS} start={[0, 0]} end={[1, 0]} style={styles.scale} />
        <Slider
          label={t.text("air_level")}
          value={settings.airLevel}
          min={1}
          max={300}
          onChange={setMoving}
          onRelease={release}
          colour={buttonColors.icons}
          hasClearTrack
        />
      </View>
    </>
  );
}

/**
 * Puts an entry for no district before the city's stations, so that a choice can be taken back.
 * That entry is shown as the prompt to select one.
 */
function AirDistrict({ settings, onChange }: Pick<Props, "settings" | "onChange">) {
  const { t } = useLang("settings");
  return (
    <>
      <Label>{t.text("district")}</Label>
      <Dropdown
        entries={["", ...city.airStations]}
        textOf={(name) => name || t.text("select_district")}
        chosen={settings.airRegion}
        itemCount={5}
        label={t.text("district")}
        onChoose={(airRegion) => onChange({ airRegion })}
      />
    </>
  );
}

/**
 * `scale` is the gradient under the slider's clear track. It is positioned absolutely and so takes
 * no room; its middle lies 22 below the top of the box that both share (19 plus half of 6), which
 * has to match the slider's track.
 */
const styles = StyleSheet.create({
  forbidden: { paddingVertical: 12 },
  schedule: { marginTop: 20, fontSize: 16 },
  details: { marginTop: 12, paddingHorizontal: 15, paddingVertical: 12, borderWidth: 1, borderRadius: 15 },
  channel: { fontSize: 16 },
  hours: { flexDirection: "row", alignItems: "center", marginTop: 8 },
  time: {
    flex: 1,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 15,
  },
  timeText: { fontSize: 16 },
  level: { marginTop: 8, fontSize: 16, textAlign: "center" },
  scale: { position: "absolute", top: 19, left: 0, right: 0, height: 6, borderRadius: 3 },
});
