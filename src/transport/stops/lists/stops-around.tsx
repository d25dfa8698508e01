import { useCallback, useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { PullToRefresh } from "@/platform/pull-to-refresh";
import { useCurrentTheme, useLang } from "@/services/context";
import { findOwnPosition, sayServiceIsOff } from "@/services/location";
import { haversineDistanceKm, type LatLng } from "@/ui/map";
import { PagedList } from "@/ui/paged-list";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { usePages } from "@/ui/use-answer";
import { stopsAround } from "../questions";
import { useReturn } from "../use-return";
import { StopCard, StopCardSkeleton } from "./stop-card";

/** The nearest first. */
export function StopsAround() {
  const { t } = useLang("transport");
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const { place, isSeeking, seek } = useOwnPlace();
  if (place) return <Around place={place} seek={seek} />;
  if (isSeeking) return <StopCardSkeleton />;
  return (
    <ScrollView
      refreshControl={
        <PullToRefresh
          refreshing={false}
          onRefresh={seek}
          color={buttonColors.icons}
          backgroundColor={shapes.backgroundColor}
        />
      }
    >
      <Text kind="body" style={styles.nowhere}>
        {t.text("no_gps")}
      </Text>
    </ScrollView>
  );
}

function Around({ place, seek }: { place: LatLng; seek: () => void }) {
  const { t } = useLang("transport");
  const pages = usePages(stopsAround(place));
  useReturn(pages);
  const refetch: typeof pages.refetch = (options) => {
    seek();
    return pages.refetch(options);
  };
  return (
    <PagedList
      pages={{ ...pages, refetch }}
      renderItem={({ item }) => <StopCard stop={item} />}
      skeleton={<StopCardSkeleton />}
      empty={t.text("empty")}
    />
  );
}

/** A few steps change nothing; in kilometres. */
const NEAR = 0.05;
/** Where the person was found last: that list shows until she is found again. */
let known: LatLng | undefined;

const away = (a: LatLng, b: LatLng) => haversineDistanceKm(a.latitude, a.longitude, b.latitude, b.longitude);

function useOwnPlace() {
  const { name } = useScreen();
  const [place, setPlace] = useState(known);
  const [isSeeking, setSeeking] = useState(true);
  const seek = useCallback(async () => {
    setSeeking(true);
    const onServiceOff = () =>
      sayServiceIsOff("BUS_STOPS_SERVICE_LOCATION_ERROR", "transport-cars-service-location", name);
    const found = await findOwnPosition({ onServiceOff, whenFocused: name });
    if (found && !(known && away(known, found) < NEAR)) known = found;
    setPlace(known);
    setSeeking(false);
  }, [name]);
  useEffect(() => {
    seek();
  }, [seek]);
  return { place, isSeeking, seek };
}

const styles = StyleSheet.create({ nowhere: { padding: 30, textAlign: "center" } });
