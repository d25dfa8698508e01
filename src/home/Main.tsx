import { useDeferredValue, useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { useNavigation, useProfile } from "@/services/context";
import { getStartupInfoEx, storeStartupInfo } from "@/services/startup-data";
import { today } from "@/ui/calendar/weeks";
import { screen } from "@/ui/screen";
import { useBack, useIsInFront } from "@/ui/screen/use-screen";
import { useFreshForecast } from "@/weather";
import { Dashboard } from "./dashboard/dashboard";

/** The dashboard: the app's first page, to which the other screens lead back. */
export default screen("Main", () => {
  const navigation = useNavigation();
  const [day, setDay] = useState(today);
  const [isRefreshing, setRefreshing] = useState(false);
  // What brings the dashboard up to date begins once it can be seen.
  const isSeen = useDeferredValue(true, false);
  useBack(leaveApp);
  useEffect(() => {
    if (!Common.onboarded) navigation?.navigate("Onboarding");
  }, [navigation]);
  const refresh = async () => {
    if (isRefreshing) return;
    setRefreshing(true);
    await renew();
    setRefreshing(false);
  };
  // It is large: coming back to it by its button doesn't draw it anew, but the next day does.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only `isRefreshing` changes what `refresh` does
  const dashboard = useMemo(
    () => <Dashboard navigation={navigation} refreshing={isRefreshing} onRefresh={refresh} />,
    [navigation, isRefreshing, day],
  );
  return (
    <>
      {isSeen && <UpToDate day={day} onDay={setDay} isPulled={isRefreshing} />}
      {dashboard}
    </>
  );
});

/** What pulling down loads anew. The fixed texts stay as they were loaded at the start. */
const renewed = ["alerts", "banners", "contents_categories", "events"] as const;

async function renew(isQuiet?: () => boolean) {
  const payload = await getStartupInfoEx(isQuiet);
  if (!payload) return;
  const { alerts } = Common.startup_data;
  const came = renewed.filter((field) => payload[field]);
  // If the start has brought nothing, all of the answer is taken.
  const news = alerts ? Object.fromEntries(came.map((field) => [field, payload[field]])) : payload;
  Common.startup_data = { ...Common.startup_data, ...news };
  storeStartupInfo(Common.startup_data);
}

const FRESH_FOR = 600_000;

interface UpToDateProps {
  /** The day for which the dashboard is drawn. */
  day: string;
  onDay: (day: string) => void;
  /** The user has pulled it down to load it anew. */
  isPulled: boolean;
}

/**
 * Brings the dashboard up to date when it comes to the front. It is a component of its own since that changes often, and the
 * dashboard needn't be drawn anew each time.
 */
function UpToDate({ day, onDay, isPulled }: UpToDateProps) {
  // The user comes back here all the time, and hasn't asked for the weather.
  useFreshForecast({ rarely: true });
  const isInFront = useIsInFront();
  const { profileRefreshing, reloadProfile } = useProfile();
  const since = useRef(Date.now());
  const actualize = useEffectEvent(() => {
    const isOld = Date.now() - since.current > FRESH_FOR;
    const isNextDay = today() !== day;
    // Android may keep the app for days. Meanwhile the city publishes announcements and withdraws others.
    if ((isOld || isNextDay) && !isPulled) renew(() => true);
    // Yesterday's events are over.
    if (isNextDay) onDay(today());
    if (!profileRefreshing && (isPulled || isOld)) reloadProfile();
    if (isPulled || isOld) since.current = Date.now();
  });
  useEffect(() => {
    if (isInFront || isPulled) actualize();
  }, [isInFront, isPulled]);
  return null;
}
