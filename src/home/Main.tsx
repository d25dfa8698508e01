import { DateTime } from "luxon";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { useNavigation, useProfile } from "@/services/context";
import { getStartupInfoEx, storeStartupInfo } from "@/services/startup-data";
import { screen } from "@/ui/screen";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { useFreshForecast } from "@/weather";
import { Dashboard } from "./dashboard/dashboard";

/** The dashboard: what residents see every morning, and where they come back to. */
export default screen("Main", () => {
  const navigation = useNavigation();
  const { profile, profileRefreshing, reloadProfile } = useProfile();
  const [day, setDay] = useState(today);
  const [isRefreshing, setRefreshing] = useState(false);
  useBack(leaveApp);
  useEffect(() => {
    if (!Common.onboarded) navigation?.navigate("Onboarding");
  }, [navigation]);
  const refresh = async () => {
    if (isRefreshing) return;
    setRefreshing(true);
    if (profile && !profileRefreshing) reloadProfile();
    await renew();
    setRefreshing(false);
  };
  return (
    <>
      <UpToDate day={day} onDay={setDay} />
      <Dashboard navigation={navigation} refreshing={isRefreshing} onRefresh={refresh} />
    </>
  );
});

/** What a pull brings up to date; the fixed texts stay as the start loaded them. */
const renewed = ["alerts", "banners", "contents_categories", "event_categories", "events"] as const;

async function renew(isQuiet?: () => boolean) {
  const payload = await getStartupInfoEx(isQuiet);
  if (!payload) return;
  const { alerts } = Common.startup_data;
  const came = renewed.filter((field) => payload[field]);
  // Whoever has nothing yet, since the start has brought nothing, takes it all.
  const news = alerts ? Object.fromEntries(came.map((field) => [field, payload[field]])) : payload;
  Common.startup_data = { ...Common.startup_data, ...news };
  storeStartupInfo(Common.startup_data);
}

const PROFILE_FRESH_FOR = 600_000;

const today = () => DateTime.now().toISODate();

interface UpToDateProps {
  /** For which the dashboard is drawn. */
  day: string;
  onDay: (day: string) => void;
}

/**
 * Whoever comes back to the dashboard finds it up to date. A part of its own: what is in front changes often, and the
 * dashboard isn't drawn anew for that.
 */
function UpToDate({ day, onDay }: UpToDateProps) {
  useFreshForecast();
  const { isInFront } = useScreen();
  const { profileRefreshing, reloadProfile } = useProfile();
  const profileSince = useRef(Date.now());
  const actualize = useEffectEvent(() => {
    if (today() !== day) {
      // Yesterday's events are over, and a phone keeps the app for days: nobody has asked for today's announcements yet.
      onDay(today());
      renew(() => true);
    }
    if (!profileRefreshing && Date.now() - profileSince.current > PROFILE_FRESH_FOR) {
      reloadProfile();
      profileSince.current = Date.now();
    }
  });
  useEffect(() => {
    if (isInFront) actualize();
  }, [isInFront]);
  return null;
}
