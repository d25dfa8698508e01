import { useCallback, useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { useLang } from "@/services/context";
import { findOwnPosition, getCurrentPosition } from "@/services/location";
import { sayLocationIsOff } from "@/transport/section";
import { NothingCame } from "@/ui/answer/nothing-came";
import { usePages } from "@/ui/answer/use-answer";
import { PagedList } from "@/ui/list/paged-list";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { kilometresBetween, type LatLng } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { stopsAround } from "../questions";
import { useReturn } from "../use-return";
import { StopCard, StopCardSkeleton } from "./stop-card";

/** The nearest first. */
export function StopsAround() {
  const { t } = useLang("transport");
  const { place, isSeeking, seek, follow } = useOwnPlace();
  if (place) return <Around {...{ place, seek, follow }} />;
  if (isSeeking) return <StopCardSkeleton />;
  return (
    <ScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={seek} />}>
      <NothingCame text={t.text("no_gps")} onRetry={seek} />
    </ScrollView>
  );
}

function Around({ place, seek, follow }: { place: LatLng } & Record<"seek" | "follow", () => void>) {
  const { t } = useLang("transport");
  const pages = usePages({ ...stopsAround(place), keepsPrevious: true });
  useReturn({ ...pages, refetch: after(follow, pages.refetch) });
  return (
    <PagedList
      pages={{ ...pages, refetch: after(seek, pages.refetch), renew: after(seek, pages.renew) }}
      renderItem={({ item }) => <StopCard stop={item} />}
      skeleton={<StopCardSkeleton />}
      empty={t.text("empty")}
    />
  );
}

/** Whoever asks anew may be elsewhere by now. */
const after =
  <Options extends unknown[], Answer>(find: () => void, ask: (...options: Options) => Answer) =>
  (...options: Options) => {
    find();
    return ask(...options);
  };

/** A few steps change nothing; in kilometres. */
const NEAR = 0.05;
/** So long somebody waits for the phone to find her, which may take 40 seconds. The list then comes all the same. */
const PATIENCE = 10_000;
/** Where the person was found last: that list shows until she is found again. */
let known: LatLng | undefined;

function useOwnPlace() {
  const { name } = useScreen();
  const [place, setPlace] = useState(known);
  const [isSeeking, setSeeking] = useState(true);
  const take = useCallback((found: LatLng | undefined) => {
    if (found && !(known && kilometresBetween(known, found) < NEAR)) known = found;
    setPlace(known);
  }, []);
  const seek = useCallback(async () => {
    setSeeking(true);
    const onServiceOff = () => sayLocationIsOff(name);
    const timer = setTimeout(() => setSeeking(false), PATIENCE);
    take(await findOwnPosition({ onServiceOff, whenFocused: name }));
    clearTimeout(timer);
    setSeeking(false);
  }, [name, take]);
  /** Whoever has come farther meanwhile is asked nothing. */
  const follow = useCallback(async () => {
    const position = await getCurrentPosition("StopsAround", 0);
    if (position) take(position.coords);
  }, [take]);
  useEffect(() => {
    seek();
  }, [seek]);
  return { place, isSeeking, seek, follow };
}
