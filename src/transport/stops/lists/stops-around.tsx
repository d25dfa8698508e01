import { useCallback, useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { useLang } from "@/services/context";
import { findOwnPosition, getCurrentPosition, POSITION_LASTS } from "@/services/location";
import { sayLocationIsOff } from "@/transport/section";
import { NothingCame } from "@/ui/answer/nothing-came";
import { usePages } from "@/ui/answer/use-answer";
import { PagedList } from "@/ui/list/paged-list";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { kilometresBetween, type LatLng } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { stopsAround } from "../queries";
import { useReturn } from "../use-return";
import { StopCard, StopCardSkeleton } from "./stop-card";

/** The stops nearby, nearest first. */
export function StopsAround() {
  const { t } = useLang("transport");
  const { place, isSeeking, seek, follow } = useOwnPlace();
  if (place) return <Around {...{ place, seek, follow }} />;
  if (isSeeking) return <StopCardSkeleton />;
  return (
    <ScrollView refreshControl={<PullToRefresh answer={{ refetch: seek }} />}>
      <NothingCame text={t.text("no_gps")} onRetry={seek} />
    </ScrollView>
  );
}

function Around({ place, seek, follow }: { place: LatLng } & Record<"seek" | "follow", () => void>) {
  const { t } = useLang("transport");
  const pages = usePages({ ...stopsAround(place), keepsPrevious: true });
  useReturn({ ...pages, refetch: locateWith(follow, pages.refetch) });
  return (
    <PagedList
      pages={{ ...pages, refetch: locateWith(seek, pages.refetch), renew: locateWith(seek, pages.renew) }}
      renderItem={({ item }) => <StopCard stop={item} />}
      skeleton={<StopCardSkeleton />}
      empty={t.text("empty")}
    />
  );
}

/** Looks for the user again together with each reload. */
const locateWith =
  <Options extends unknown[], Answer>(find: () => void, ask: (...options: Options) => Answer) =>
  (...options: Options) => {
    find();
    return ask(...options);
  };

/** In kilometres. Shorter distances don't reload the list. */
const NEAR = 0.05;
/**
 * Finding the user may take the phone 40 seconds. After so many milliseconds the page says that there is no
 * position; the list still shows when it comes.
 */
const MAX_WAIT = 10_000;

let known: { place: LatLng; foundAt: number } | undefined;

/** The last known position, as long as it counts. Its list shows until the user is found again. */
const knownPlace = () => (known && Date.now() - known.foundAt < POSITION_LASTS ? known.place : undefined);

function remember(found: LatLng) {
  const isNear = known && kilometresBetween(known.place, found) < NEAR;
  known = { place: isNear && known ? known.place : found, foundAt: Date.now() };
}

function useOwnPlace() {
  const { name } = useScreen();
  const [place, setPlace] = useState(knownPlace);
  const [isSeeking, setSeeking] = useState(true);
  const look = useCallback(async (find: () => Promise<LatLng | undefined>) => {
    const show = () => {
      setPlace(knownPlace());
      setSeeking(false);
    };
    const timer = setTimeout(show, MAX_WAIT);
    const found = await find();
    clearTimeout(timer);
    if (found) remember(found);
    show();
  }, []);
  const seek = useCallback(() => {
    setSeeking(true);
    const onServiceOff = () => sayLocationIsOff(name);
    look(() => findOwnPosition({ onServiceOff, whenFocused: name }));
  }, [name, look]);
  /** Looks again without asking for permission. */
  const follow = useCallback(() => {
    look(async () => {
      const position = await getCurrentPosition("StopsAround", 0);
      return position ? position.coords : undefined;
    });
  }, [look]);
  useEffect(seek, [seek]);
  return { place, isSeeking, seek, follow };
}
