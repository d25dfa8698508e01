import { useEffect, useState } from "react";
import { View } from "react-native";
import { Planner } from "@/transport/mobility";
import { BusyLayer, Layer, useInPage } from "@/transport/section";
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
  Views,
  ViewsContext,
} from "@/transport/stops";
import { Back } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { CityMap, PlaceMap } from "./city-map";
import { MapFilters } from "./map-filters";
import type { Hidden } from "./points";
import { StopBalloon, TripStopBalloon } from "./stop-balloon";
import { VehicleBalloon } from "./vehicle-balloon";

export type StopsPageKind = "map" | "lines" | "stops" | "favourites";

/** Stops, lines and vehicles: on the map or as lists, with all that opens from there. */
export default function StopsPage({ kind }: { kind: StopsPageKind }) {
  const [views] = useState(() => new Views());
  // What was to open on this page opens no more, nor does anybody hear of it.
  useEffect(() => () => views.set([]), [views]);
  return (
    <ViewsContext value={views}>
      <Layers kind={kind} />
    </ViewsContext>
  );
}

/** What was opened covers what it was opened from, which stays as it is until the way back. */
function Layers({ kind }: { kind: StopsPageKind }) {
  const { all, isBusy, back } = useViews();
  const [hidden, setHidden] = useState<Hidden>({});
  useInPage({ back, title: titleOf(all), name: nameOf(all) });
  const top = all.at(-1);
  const isMapOnTop = top ? isOnMap(top) : kind === "map";
  const covers = all.filter((view) => !isOnMap(view));
  const firstOnMap = all.findIndex(isOnMap);
  const below =
    kind === "map" ? [] : covers.filter((view) => firstOnMap < 0 || all.indexOf(view) < firstOnMap);
  const above = covers.filter((view) => !below.includes(view));
  const draw = (view: Opened) => (
    <Layer key={`${all.indexOf(view)} ${view.kind}`} isCovered={view !== top}>
      {view.kind === "filters" ? (
        <MapFilters
          hidden={hidden}
          onApply={(chosen) => {
            setHidden(chosen);
            back();
          }}
        />
      ) : (
        <Cover view={view} />
      )}
    </Layer>
  );
  return (
    <View style={sharedStyles.container}>
      {kind !== "map" && (
        <Layer isCovered={all.length > 0}>
          {kind === "lines" ? (
            <LineList />
          ) : (
            <StopLists first={kind === "favourites" ? "favourites" : "names"} />
          )}
        </Layer>
      )}
      {below.map(draw)}
      {(kind === "map" || firstOnMap >= 0) && (
        <Layer isCovered={!isMapOnTop}>
          {kind === "map" ? <CityMap hidden={hidden} /> : <PlaceMap />}
          <OnMap />
        </Layer>
      )}
      {above.map(draw)}
      {isBusy && (
        <>
          {/* Its turn comes before that of a sheet that is open below. */}
          <Back onBack={back} />
          <BusyLayer />
        </>
      )}
    </View>
  );
}

function Cover({ view }: { view: Opened }) {
  switch (view.kind) {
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

/** Of the stop whose balloon led here. */
function AllDepartures() {
  const { all } = useViews();
  const stop = (last(all, "trip stop") ?? last(all, "stop"))?.stop;
  return stop && <StopBoard key={stop.id} stop={stop} />;
}

/** What was touched on the map, over it. */
function OnMap() {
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
