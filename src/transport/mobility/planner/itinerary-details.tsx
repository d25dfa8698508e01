import { pictures } from "@assets/pictures";
import { pictures as signs } from "@assets/pictures/mobility";
import { Fragment, type ReactNode, useState } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import type { LatLng } from "@/ui/map";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Framed } from "../panel";
import { modelOf } from "../vehicle-panel";
import type { SharedVehicle } from "../vehicles";
import { getVehicleImage, placeOf } from "./drawing";
import { clockTime, roughDuration, stopsWord } from "./format";
import { type Itinerary, type ItineraryLeg, isDriven, isTransit, vehicleOf } from "./plan";

interface Props {
  itinerary: Itinerary;
  start?: string;
  vehicles: readonly SharedVehicle[];
  showOnMap: (place: LatLng) => void;
}

const MINUTE = 60_000;

const waits: Partial<Record<string, TextKey<"transport">>> = {
  BUS: "wait_for_bus",
  RAIL: "wait_for_train",
  SUBWAY: "wait_for_train",
  TRAM: "wait_for_tram",
};

/** A trip step by step: walking, lines with their departures, rented vehicles, and waiting. */
export function PathDetails({ itinerary, start, vehicles, showOnMap }: Props) {
  const { t } = useLang("transport");
  const { price, startTime, legs } = itinerary;
  const end = legs.at(-1)?.to;
  return (
    <View style={styles.details}>
      {price !== undefined && price >= 0 && (
        <View style={[styles.line, styles.price]}>
          <Text kind="small">{`${t.text("path_price")}:`}</Text>
          <Framed text={`~ ${Math.round(price)} zł`} />
        </View>
      )}
      <View style={styles.line}>
        <Text kind="body">{t.text("at")}</Text>
        <TimeMark at={startTime} />
        <Text kind="body" style={styles.words}>
          {start ? `${t.text("from")} ${start}` : t.text("from_current_location")}
        </Text>
      </View>
      <View>
        <View style={styles.way} />
        {legs.map((leg, i) => {
          const wait = leg.startTime - (legs[i - 1]?.endTime ?? leg.startTime);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
            <Fragment key={i}>
              {wait >= MINUTE && (
                <Step
                  icon={signs["sign/price-delay"]}
                  seconds={wait / 1000}
                  what={<Text kind="body">{t.text(waits[leg.mode] ?? "wait")}</Text>}
                />
              )}
              {leg.mode === "WALK" && <Walk leg={leg} showOnMap={showOnMap} />}
              {isTransit(leg) && <Ride leg={leg} />}
              {isDriven(leg) && <Drive leg={leg} vehicle={vehicleOf(leg, vehicles)} />}
            </Fragment>
          );
        })}
        {end && (
          <Step
            icon={signs["sign/to"]}
            isEnd
            what={
              <View style={styles.line}>
                <Text kind="strong" style={styles.words}>
                  {end.name}
                </Text>
                {end.arrival && <TimeMark at={end.arrival} />}
              </View>
            }
          />
        )}
      </View>
    </View>
  );
}

function Walk({ leg, showOnMap }: { leg: ItineraryLeg; showOnMap: Props["showOnMap"] }) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { duration, to } = leg;
  const place = placeOf(to);
  return (
    <Step icon={pictures["transport/walk"]} seconds={duration} what={<Text kind="body">Idź do:</Text>}>
      {to && (
        <Pressable
          role="button"
          onPress={() => place && showOnMap(place)}
          style={[styles.chip, { borderColor: shapes.blueBorderColor }]}
        >
          <Text kind="body" style={styles.words}>
            {to.name}
          </Text>
          <Icon picture="transport/map" style={styles.small} />
        </Pressable>
      )}
    </Step>
  );
}

function Ride({ leg }: { leg: ItineraryLeg }) {
  const { t } = useLang("transport");
  const { shapes } = useCurrentTheme().themeStyles;
  const [isOpen, setOpen] = useState(false);
  const { mode, route, headsign, duration, startTime, intermediateTransitStops: stops } = leg;
  const icon = pictures[mode === "BUS" ? "transport/bus" : "transport/tram"];
  return (
    <Step
      icon={icon}
      seconds={duration}
      what={
        <View style={styles.line}>
          <View style={[styles.route, { borderColor: shapes.blueBorderColor }]}>
            <Icon picture={icon} style={styles.small} />
            <Text kind="strong">{route}</Text>
          </View>
          <Text kind="body" style={styles.words}>
            {headsign}
          </Text>
        </View>
      }
    >
      <Separator />
      <View style={styles.line}>
        <Text kind="body">{`${t.text("leave")}:`}</Text>
        <Framed text={clockTime(startTime)} />
      </View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[styles.stops, { borderColor: shapes.semitransparentBorder }]}
      >
        <View style={[styles.line, styles.wrapped]}>
          <Text kind="body" style={styles.words}>{`${stops.length} ${stopsWord(stops.length, t)}`}</Text>
          <View style={styles.line}>
            <Text kind="small">{t.text(isOpen ? "close" : "open")}</Text>
            <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.small} />
          </View>
        </View>
        {isOpen &&
          stops.map(({ name }, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
            <Text key={i} kind="small" style={styles.stop}>{`• ${name ?? ""}`}</Text>
          ))}
      </Pressable>
    </Step>
  );
}

function Drive({ leg, vehicle }: { leg: ItineraryLeg; vehicle: SharedVehicle | undefined }) {
  const { t } = useLang("transport");
  const { duration, vehicleDescription: rented } = leg;
  const link = vehicle?.provider?.appAndroidLink;
  const model = vehicle && modelOf(vehicle, t);
  return (
    <Step
      icon={rented ? undefined : signs["sign/car"]}
      picture={rented && getVehicleImage(rented.providerId)}
      seconds={duration}
      what={
        vehicle ? (
          <View style={styles.line}>
            {model && (
              <Text kind="body" style={styles.words}>
                {model}
              </Text>
            )}
            {vehicle.plates && <Framed text={vehicle.plates} />}
          </View>
        ) : (
          <Text kind="body">No vehicle found. Own car?</Text>
        )
      }
    >
      <Separator />
      {link && (
        <AppButton
          text={t.text("open_operator_app")}
          mode="blue.little"
          onPress={() => openLink(link)}
          style={styles.app}
        />
      )}
    </Step>
  );
}

interface StepProps {
  icon?: ImageSourcePropType;
  /** A picture in its own colours, in place of an icon. */
  picture?: ImageSourcePropType;
  seconds?: number;
  isEnd?: boolean;
  /** The first line, beside the duration. */
  what: ReactNode;
  children?: ReactNode;
}

/** One step of the trip. The line that joins all steps runs behind the icons. */
function Step({ icon, picture, seconds, isEnd, what, children }: StepProps) {
  const { t } = useLang("transport");
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.step}>
      <View
        style={[
          styles.disc,
          { backgroundColor: isEnd ? MARK : shapes.backgroundColor, borderColor: buttonColors.icons },
        ]}
      >
        {picture && <Image source={picture} style={styles.picture} />}
        {icon && (
          <Icon picture={icon} style={styles.icon} tintColor={isEnd ? "#ffffff" : buttonColors.icons} />
        )}
      </View>
      <View style={[styles.area, { borderColor: shapes.semitransparentBorder }]}>
        <View style={styles.first}>
          <View style={styles.what}>{what}</View>
          {seconds !== undefined && <Text kind="small">{roughDuration(seconds, t)}</Text>}
        </View>
        {children}
      </View>
    </View>
  );
}

const TimeMark = ({ at }: { at: number }) => (
  <View style={styles.mark}>
    <Text kind="strong" style={styles.marked}>
      {clockTime(at)}
    </Text>
  </View>
);

/** The colour of the marks for both ends of a trip. */
const MARK = "#a83766";
const DISC = 40;

const styles = StyleSheet.create({
  details: { gap: 10, paddingHorizontal: EDGE, paddingTop: 6, paddingBottom: 24 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  wrapped: { flexWrap: "wrap" },
  price: { justifyContent: "flex-end" },
  words: { flexShrink: 1, flexGrow: 1 },
  way: {
    position: "absolute",
    top: DISC / 2,
    bottom: DISC / 2,
    left: DISC / 2 - 1,
    width: 2,
    backgroundColor: "#2b7a99",
  },
  step: { flexDirection: "row", gap: 10, paddingVertical: 6 },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  icon: { width: 24, height: 24 },
  picture: { width: DISC, height: DISC },
  small: { width: 18, height: 18 },
  area: { flex: 1, gap: 8, padding: 10, borderWidth: 1, borderRadius: 10 },
  first: { flexDirection: "row", gap: 10 },
  what: { flex: 1 },
  chip: {
    minHeight: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
  },
  route: {
    minHeight: 28,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
  },
  stops: { gap: 6, padding: 10, borderWidth: 1, borderRadius: 8 },
  stop: { paddingLeft: 4 },
  app: { width: 220, maxWidth: "100%", marginVertical: 2 },
  mark: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 6, backgroundColor: MARK },
  marked: { color: "#ffffff" },
});
