import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Planner } from "@/transport/mobility";
import {
  DirectionStops,
  Directions,
  GroupList,
  isOnMap,
  LineList,
  LineSchedule,
  last,
  nameOf,
  type View as Opened,
  StopBoard,
  StopLists,
  StopSheet,
  StopSwitch,
  TripHeader,
  TripPanel,
  titleOf,
  useViews,
} from "@/transport/stops";
import { Pages } from "@/ui/pages";
import { useCaption } from "@/ui/screen/captions";
import { sharedStyles } from "@/ui/styles";
import { CityMap, PlaceMap } from "./city-map";
import { MapFilters } from "./map-filters";
import type { Hidden } from "./points";
import { StopBalloon, TripStopBalloon } from "./stop-balloon";
import { VehicleBalloon } from "./vehicle-balloon";

export type StopsPageKind = "map" | "lines" | "stops" | "favourites";

/**
 * Stops, lines and vehicles, on the map or as lists, with everything that opens from there. What is open is a list
 * of `View`s, not of pages, since one map draws several of them.
 */
export function StopsPage({ kind }: { kind: StopsPageKind }) {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const [hidden, setHidden] = useState<Hidden>({});
  const draw = (all: readonly Opened[]) =>
    all.map((view) => {
      if (!isOnMap(view))
        return <Cover key={`${all.indexOf(view)} ${view.kind}`} {...{ view, hidden, setHidden }} />;
      return kind !== "map" && view === all.find(isOnMap) && <OnMap key="map" map={<PlaceMap />} />;
    });
  return (
    <View style={[sharedStyles.container, { backgroundColor: bgGradientColors[0] }]}>
      <Pages draw={draw}>
        {kind === "map" && <OnMap map={<CityMap hidden={hidden} />} />}
        {kind === "lines" && <LineList />}
        {kind === "stops" && <StopLists first="names" />}
        {kind === "favourites" && <StopLists first="favourites" />}
      </Pages>
    </View>
  );
}

/** The header shows the title of the open view. */
function useViewCaption() {
  const { t } = useLang("transport");
  const { all } = useViews();
  const title = titleOf(all);
  useCaption({ title: title ? t.text(title) : undefined, name: nameOf(all) });
}

interface CoverProps {
  view: Opened;
  hidden: Hidden;
  setHidden: (hidden: Hidden) => void;
}

function Cover({ view, hidden, setHidden }: CoverProps) {
  useViewCaption();
  switch (view.kind) {
    case "filters":
      return <MapFilters hidden={hidden} onApply={setHidden} />;
    case "departures":
      return <AllDepartures />;
    case "stop switch":
      return <StopSwitch view={view} />;
    case "stop group":
      return <GroupList view={view} />;
    case "line":
      return <Directions view={view} />;
    case "direction":
      return <DirectionStops view={view} />;
    case "timetable":
      return <LineSchedule view={view} />;
    default:
      return <Planner />;
  }
}

/** The departures of the stop whose balloon is open below. */
function AllDepartures() {
  const { all } = useViews();
  const stop = (last(all, "trip stop") ?? last(all, "stop"))?.stop;
  return stop && <StopBoard key={stop.id} stop={stop} />;
}

function OnMap({ map }: { map: ReactNode }) {
  useViewCaption();
  return (
    <>
      {map}
      <Touched />
    </>
  );
}

/** The balloon or sheet over the map, for what was tapped there. */
function Touched() {
  const { all } = useViews();
  const view = all.findLast(isOnMap);
  const trip = last(all, "trip");
  if (view?.kind === "stop") {
    const Stop = view.isBalloon ? StopBalloon : StopSheet;
    return <Stop key={view.stop.id} stop={view.stop} />;
  }
  if (view?.kind === "vehicle") return <VehicleBalloon vehicle={view.vehicle} />;
  if (!trip) return null;
  return (
    <>
      <TripHeader view={trip} />
      <TripPanel view={trip} />
      {view?.kind === "trip stop" && <TripStopBalloon stop={view.stop} view={trip} />}
    </>
  );
}
