import { pictures } from "@assets/pictures";
import { pictures as signs } from "@assets/pictures/mobility";
import { Fragment } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { getMarkerImage } from "../pictures";
import { clockTime, getDurationFormatted } from "./format";
import { type Itinerary, type ItineraryLeg, isDriven, isTransit } from "./plan";
import type { PlanResult } from "./store";

interface Props {
  result: PlanResult;
  onChoose: (itinerary: Itinerary) => void;
}

/** The ways that were found, the quickest first. */
export const Pathes = ({ result: { address, itineraries }, onChoose }: Props) => (
  <View style={styles.list}>
    {itineraries.map((itinerary, i) => (
      <Card
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
        key={i}
        itinerary={itinerary}
        start={address.srcLocation}
        onPress={() => onChoose(itinerary)}
      />
    ))}
  </View>
);

function Card({ itinerary, start, onPress }: { itinerary: Itinerary; start: string; onPress: () => void }) {
  const { t } = useLang("transport");
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const { startTime, endTime, legs } = itinerary;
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
        aria-label={`${clockTime(startTime)} – ${clockTime(endTime)}, ${duration}`}
        onPress={onPress}
        style={styles.row}
      >
        <View style={frame}>
          <Text kind="strong">{clockTime(startTime)}</Text>
        </View>
        <CachedSvgImage pngSource={pictures["common/forward"]} style={styles.arrow} tintColor="#d8453a" />
        <View style={frame}>
          <CachedSvgImage pngSource={signs["sign/to"]} style={styles.small} tintColor={buttonColors.icons} />
          <Text kind="strong">{clockTime(endTime)}</Text>
        </View>
        <Text kind="strong" style={styles.duration}>
          {duration}
        </Text>
      </Pressable>
      <Separator />
      {/* Swiped sideways, it leaves the page where it is. */}
      <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
        {(legs ?? []).map((leg, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
          <Fragment key={i}>
            {i > 0 && (
              <CachedSvgImage
                pngSource={pictures["common/arrow-right"]}
                style={styles.between}
                tintColor={buttonColors.icons}
              />
            )}
            <LegChip leg={leg} />
          </Fragment>
        ))}
      </ScrollView>
      <Separator />
      <Pressable onPress={onPress} style={styles.row} aria-hidden tabIndex={-1}>
        <Text kind="strong">{clockTime(startTime)}</Text>
        <Text kind="small" style={styles.start}>{`${t.text("from")} ${start}`}</Text>
        <CachedSvgImage
          pngSource={pictures["common/arrow-right"]}
          style={styles.arrow}
          tintColor={buttonColors.icons}
        />
      </Pressable>
    </View>
  );
}

function LegChip({ leg }: { leg: ItineraryLeg }) {
  const { t } = useLang("transport");
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const { mode, startTime, endTime, duration, route, vehicleDescription } = leg;
  if (mode !== "WALK" && !isTransit(leg) && !isDriven(leg)) return null;
  const icon = mode === "WALK" ? pictures["transport/walk"] : mode === "CAR" ? signs["sign/car"] : undefined;
  const operator = vehicleDescription?.providerId ? getMarkerImage(vehicleDescription.providerId) : undefined;
  const milliseconds = isDriven(leg) ? duration * 1000 : endTime - startTime;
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
      {icon && !vehicleDescription && (
        <CachedSvgImage pngSource={icon} style={styles.icon} tintColor={buttonColors.icons} />
      )}
      <Text kind="small">{getDurationFormatted(milliseconds, true, t)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 14, paddingHorizontal: 14, paddingBottom: 20 },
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
