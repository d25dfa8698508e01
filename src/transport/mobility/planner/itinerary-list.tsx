import { pictures as signs } from "@assets/pictures/mobility";
import { Fragment } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import type { Translator } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { getMarkerImage } from "../pictures";
import { nameOf } from "../vehicle-panel";
import type { SharedVehicle } from "../vehicles";
import { clockTime, getDurationFormatted } from "./format";
import { type Itinerary, type ItineraryLeg, isDriven, isTransit, vehicleOf } from "./plan";
import type { PlanResult } from "./store";

interface Props {
  result: PlanResult;
  /** The vehicles that can be rented. Those that a trip uses are among them. */
  vehicles: readonly SharedVehicle[];
  onChoose: (itinerary: Itinerary) => void;
}

/** The trips that were found, fastest first. */
export const Pathes = ({ result: { address, itineraries }, vehicles, onChoose }: Props) => (
  <View style={styles.list}>
    {itineraries.map((itinerary, i) => (
      <Card
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
        key={i}
        itinerary={itinerary}
        vehicles={vehicles}
        start={address.srcLocation}
        onPress={() => onChoose(itinerary)}
      />
    ))}
  </View>
);

interface CardProps extends Pick<Props, "vehicles"> {
  itinerary: Itinerary;
  start?: string;
  onPress: () => void;
}

function Card({ itinerary, vehicles, start = "", onPress }: CardProps) {
  const { t } = useLang("transport");
  const { shapes } = useCurrentTheme().themeStyles;
  const { startTime, endTime } = itinerary;
  const legs = itinerary.legs.filter(isShown);
  const frame = [styles.time, { borderColor: shapes.blueBorderColor }];
  const duration = getDurationFormatted(endTime - startTime, false, t);
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: shapes.backgroundColor, borderColor: shapes.semitransparentBorder },
      ]}
    >
      <Pressable
        role="button"
        aria-label={[
          `${clockTime(startTime)} – ${clockTime(endTime)}`,
          duration,
          ...legs.map((leg) => `${nameOfLeg(leg, vehicles, t)} ${timeOf(leg, t)}`),
        ].join(", ")}
        onPress={onPress}
        style={styles.row}
      >
        <View style={frame}>
          <Text kind="strong">{clockTime(startTime)}</Text>
        </View>
        <Icon picture="common/forward" style={styles.arrow} tintColor="#d8453a" />
        <View style={frame}>
          <Icon picture={signs["sign/to"]} style={styles.small} />
          <Text kind="strong">{clockTime(endTime)}</Text>
        </View>
        <Text kind="strong" style={styles.duration}>
          {duration}
        </Text>
      </Pressable>
      <Separator />
      <View aria-hidden>
        {/* Swiping this row sideways doesn't change the page. */}
        <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
          {legs.map((leg, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
            <Fragment key={i}>
              {i > 0 && <Icon picture="common/arrow-right" style={styles.between} />}
              <LegChip leg={leg} />
            </Fragment>
          ))}
        </ScrollView>
      </View>
      <Separator />
      <Pressable onPress={onPress} style={styles.row} aria-hidden tabIndex={-1}>
        <Text kind="strong">{clockTime(startTime)}</Text>
        <Text kind="small" numberOfLines={1} style={styles.start}>{`${t.text("from")} ${start}`}</Text>
        <Icon picture="common/arrow-right" style={styles.arrow} />
      </Pressable>
    </View>
  );
}

const isShown = (leg: ItineraryLeg) => leg.mode === "WALK" || isTransit(leg) || isDriven(leg);

const timeOf = (leg: ItineraryLeg, t: Translator<"transport">) =>
  getDurationFormatted(isDriven(leg) ? leg.duration * 1000 : leg.endTime - leg.startTime, true, t);

/** The text for a screen reader, in place of the icons. */
function nameOfLeg(leg: ItineraryLeg, vehicles: Props["vehicles"], t: Translator<"transport">) {
  if (leg.mode === "WALK") return t.text("acc_on_foot");
  if (isTransit(leg)) return `${t.text("route")} ${leg.route ?? ""}`;
  const vehicle = vehicleOf(leg, vehicles);
  return vehicle ? nameOf(vehicle, t) : t.text(`acc_types.${leg.mode === "CAR" ? "car" : "bycicle"}`);
}

function LegChip({ leg }: { leg: ItineraryLeg }) {
  const { t } = useLang("transport");
  const { shapes } = useCurrentTheme().themeStyles;
  const { mode, route, vehicleDescription } = leg;
  const icon = mode === "WALK" ? "transport/walk" : mode === "CAR" ? signs["sign/car"] : undefined;
  const operator = vehicleDescription?.providerId ? getMarkerImage(vehicleDescription.providerId) : undefined;
  return (
    <View style={styles.chip}>
      {isTransit(leg) && (
        <View style={[styles.line, { borderColor: shapes.blueBorderColor }]}>
          <Text kind="strong" numberOfLines={1}>
            {route}
          </Text>
        </View>
      )}
      {operator && <Image source={operator} style={styles.operator} resizeMode="contain" />}
      {icon && !vehicleDescription && <Icon picture={icon} style={styles.icon} />}
      <Text kind="small">{timeOf(leg, t)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 14, paddingHorizontal: EDGE, paddingBottom: 20 },
  card: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 14 },
  row: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 8 },
  time: {
    minHeight: 28,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  arrow: { width: 18, height: 18 },
  small: { width: 16, height: 16 },
  duration: { flex: 1, textAlign: "right" },
  between: { width: 14, height: 70, justifyContent: "center" },
  chip: { width: 66, height: 76, alignItems: "center", justifyContent: "center", gap: 5 },
  line: {
    minWidth: 50,
    minHeight: 25,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 6,
  },
  operator: { width: 40, height: 40 },
  icon: { width: 28, height: 28 },
  start: { flex: 1 },
});
