import { pictures } from "@assets/pictures/weather";
import type { ReactNode } from "react";
import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { safeTrim } from "@/services/text";
import { ContactLine } from "@/ui/contact-line";
import { Icon } from "@/ui/icon";
import { PlaceholderImage } from "@/ui/picture/remote-image";
import { PageTitle } from "@/ui/screen/page-title";
import { driveMinutes } from "@/ui/screen/way";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { type BathingSite, classIn, isClosed, isGood, signFor } from "./site";

interface Props {
  site: BathingSite;
  distance: number | undefined;
  /** The site's map. */
  children: ReactNode;
}

/** All facts about a bathing site. */
export function SiteFacts({ site, distance, children }: Props) {
  const { t } = useLang("weather");
  const { rank } = site;
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <PageTitle style={styles.name}>{site.title}</PageTitle>
        <Image
          source={pictures[isGood(site) ? "bathing/good" : "bathing/bad"]}
          alt={isClosed(site) ? t.text("pool_closed") : `${t.text("flag")}: ${site.flag}`}
          style={styles.good}
        />
      </View>
      <Separator />
      <Lines
        of={[
          [t.text("pool_season"), site.season],
          [t.text("open_hours"), site.opening_hours],
          [t.text("beach_length"), site.length],
          [t.text("pool_area"), site.area],
        ]}
      />
      {distance !== 0 && <WayThere distance={distance} />}
      <Separator />
      <Part name={t.text("pool_class")}>
        <Classes site={site} />
      </Part>
      <Part name={t.text("pool_profile")}>
        <Text kind="body">{site.water_profile}</Text>
        <ContactLine icon="common/external" link={site.water_profile_url}>
          {t.text("to_water_page")}
        </ContactLine>
        <ContactLine icon="common/download" link={site.water_profile_download}>
          {t.text("download_water_profile")}
        </ContactLine>
      </Part>
      <Part name={t.text("i_s")}>
        <Infrastructure site={site} />
      </Part>
      <Part name={t.text("water_score")}>
        <Text kind="body">{rank.value}</Text>
        <Lines
          of={[
            [t.text("score_date"), rank.quality_test_date],
            [t.text("next_check"), rank.quality_next_test_date],
          ]}
        />
      </Part>
      <Part name={t.text("results")}>
        <Lines
          of={[
            [t.text("last_measurement"), site.weather_date],
            [t.text("wind_temp"), site.air_temperature],
            [t.text("water_temp"), site.water_temperature],
            [t.text("wind_speed"), site.wind_speed],
            [t.text("flag"), site.flag],
          ]}
        />
        <Text kind="small">{`* ${t.text("operator_hint")}.`}</Text>
      </Part>
      <Part name={t.text("organizer")}>
        <Text kind="body">{site.organizer}</Text>
      </Part>
      <Part name={t.text("station")}>
        <Text kind="body">{site.station}</Text>
      </Part>
      <Part name={t.text("map")}>{children}</Part>
    </View>
  );
}

const Part = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Text kind="heading">{name}</Text>
    {children}
  </View>
);

const Lines = ({ of }: { of: [name: string, value: string | number][] }) => (
  <View style={styles.lines}>
    {of.map(([name, value]) => (
      <Text key={name} kind="body">{`${name}: ${value}`}</Text>
    ))}
  </View>
);

function WayThere({ distance }: { distance: number | undefined }) {
  const { t } = useLang("weather");
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const minutes = distance && Math.max(1, driveMinutes(distance));
  const hours = minutes && minutes >= 60 ? `${Math.floor(minutes / 60)}${t.text("h")} ` : "";
  const facts = [
    [t.text("pool_distance"), distance && `${distance} ${t.text("km")}`],
    [t.text("pool_drive_time"), minutes && `${hours}${minutes % 60}${t.text("min")}`],
  ];
  return (
    <>
      <Separator />
      <View style={styles.way}>
        {facts.map(([name, value]) => (
          <View key={name} style={styles.half}>
            <Text kind="body">{`${name}: ${value ?? ""}`}</Text>
            {value === undefined && <ActivityIndicator size="small" color={activityColor} />}
          </View>
        ))}
      </View>
    </>
  );
}

/** The quality of the water in the last years. */
const Classes = ({ site }: { site: BathingSite }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.wide}>
    <View style={styles.classes}>
      {site.classification.map(({ year, img, status }) => {
        const known = classIn(img);
        return (
          <View key={year} style={styles.class}>
            <Text kind="body">{year}</Text>
            <View style={styles.white}>
              {known ? (
                <Image
                  source={pictures[`bathing/class-${known}`]}
                  style={styles.grade}
                  resizeMode="contain"
                />
              ) : (
                <PlaceholderImage source={{ uri: img }} style={styles.grade} whole />
              )}
            </View>
            <Text style={styles.little} colour="light">
              {status}
            </Text>
          </View>
        );
      })}
    </View>
  </ScrollView>
);

function Infrastructure({ site }: { site: BathingSite }) {
  return (
    <View style={styles.grid}>
      {site.infrastructure.map(({ img, name }) => (
        <View key={name} style={styles.item}>
          <Icon picture={pictures[`bathing/${signFor(img)}`] ?? {}} style={styles.sign} />
          <Text kind="small" style={styles.what}>
            {safeTrim(name)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20, paddingBottom: 60 },
  top: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1, fontSize: 24, lineHeight: 31 },
  good: { width: 50, height: 50 },
  part: { gap: 10, marginTop: 8 },
  lines: { gap: 8 },
  way: { flexDirection: "row", gap: 12 },
  half: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: 6 },
  wide: { marginHorizontal: -20 },
  classes: { flexDirection: "row", gap: 20, paddingHorizontal: 20 },
  class: { alignItems: "center", gap: 6 },
  white: { padding: 4, borderRadius: 8, backgroundColor: "#ffffff" },
  grade: { width: 60, height: 53 },
  little: { fontSize: 12, lineHeight: 16 },
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 12 },
  item: {
    width: "50%",
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingRight: 10,
  },
  sign: { width: 32, height: 32 },
  what: { flex: 1 },
});
