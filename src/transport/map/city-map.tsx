import { pictures } from "@assets/pictures";
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { ownLocation } from "@/services/location";
import { countPicture, minZoomLevel, NightCity, Refreshed, sayLocationIsOff } from "@/transport/section";
import {
  type Id,
  last,
  type View as Opened,
  placeOf,
  type RouteStop,
  stopsOnMap,
  stopWithDepartures,
  useFavourites,
  useOpening,
  useOpenStop,
  useReturn,
  useTrip,
  useViews,
  VEHICLES_EVERY,
  type Vehicle,
  type ViewOf,
  vehiclesOnMap,
} from "@/transport/stops";
import { NothingCame } from "@/ui/answer/nothing-came";
import { useAnswer } from "@/ui/answer/use-answer";
import { Pressable } from "@/ui/button/pressable";
import {
  ClusteredMap,
  type Group,
  MapButton,
  MapColumn,
  type MapLine,
  type MapMarker,
  MapNightButton,
  MarkersPreload,
  mapStyle,
  OwnLocationButton,
} from "@/ui/map";
import { usePageShown } from "@/ui/pages";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { useCamera } from "./camera";
import { GpsToolbar } from "./gps-toolbar";
import { useMapLook } from "./look";
import {
  grouping,
  type Hidden,
  type Point,
  stopPicture,
  stopPoints,
  tripLines,
  tripMarkers,
  vehicleMarker,
  vehiclePoints,
} from "./points";

const noPoints: Point[] = [];
const markerPictures = [
  pictures["transport-marker/bus"],
  pictures["transport-marker/tram"],
  ...["0", "1", "2"].map((layer) => pictures[stopPicture(layer)]),
];

/** The live map: all stops and vehicles, and the balloon or sheet of the one that was tapped. */
export function CityMap({ hidden }: { hidden: Hidden }) {
  const { t } = useLang("transport");
  const { all, set } = useViews();
  const opening = useOpening();
  const { setAlert } = useScreen();
  const { shapes } = useCurrentTheme().themeStyles;
  const isShown = usePageShown();
  const kept = useFavourites();
  const [isOnlyKept, setOnlyKept] = useState(false);
  const stops = useAnswer(stopsOnMap());
  useReturn(stops);
  const keptStops = useAnswer({
    ...stopsOnMap(kept),
    isPaused: !isOnlyKept,
    isQuiet: true,
    keepsPrevious: true,
  });
  // Without favourites, or when their stops can't be loaded, the map goes back to all stops.
  if (isOnlyKept && (!kept?.length || keptStops.isLoadingError)) setOnlyKept(false);
  const shownStops = (isOnlyKept && keptStops.data) || stops.data;
  const isWhole = all.every(({ kind }) => kind === "vehicle");
  const live = useAnswer({ ...vehiclesOnMap, isPaused: !isWhole });
  const trip = last(all, "trip");

  const vehicles = isWhole || last(all, "vehicle") ? live.data?.vehicles : undefined;
  const points = useMemo(
    () => (trip ? noPoints : stopPoints(shownStops ?? [], hidden)),
    [trip, shownStops, hidden],
  );
  const moving = useMemo(
    () => (trip ? noPoints : vehiclePoints(vehicles ?? [], hidden)),
    [trip, vehicles, hidden],
  );
  const onVehicle = useCallback((vehicle: Vehicle) => set([{ kind: "vehicle", vehicle }]), [set]);
  const showFavourites = () => {
    if (isOnlyKept) return setOnlyKept(false);
    if (!kept?.length) return setAlert({ alert: t.text("BUS_STOPS_NO_FAVORITES", "alerts") });
    // If the city no longer knows the favourites, all stops stay on the map.
    opening(stopsOnMap(kept), (_stops, views) => {
      setOnlyKept(true);
      return views;
    });
  };
  const open = (view: Opened) => set([...all, view]);
  const isUntouched = all.length === 0;
  return (
    <View style={sharedStyles.container}>
      <TransportMap
        points={points}
        moving={moving}
        onVehicle={onVehicle}
        stopsAround={isShown ? stops.data : undefined}
      >
        {isUntouched && [
          <MapButton
            key="favourites"
            picture="menu/favourites"
            label={t.text("acc_favs")}
            selected={isOnlyKept}
            onPress={showFavourites}
          />,
          <MapButton
            key="filters"
            picture="map/filter"
            label={t.text("acc_filters")}
            onPress={() => open({ kind: "filters" })}
          />,
        ]}
      </TransportMap>
      {isUntouched && (
        <Pressable
          role="button"
          aria-label={t.text("acc_planner")}
          onPress={() => open({ kind: "planner" })}
          style={styles.planner}
        >
          <Image source={pictures["map/planner"]} style={sharedStyles.both100} accessible={false} />
        </Pressable>
      )}
      {isWhole && live.dataUpdatedAt > 0 && (
        <View style={[styles.refreshed, { backgroundColor: shapes.backgroundColorSemitransparent }]}>
          <Refreshed since={live.dataUpdatedAt} every={VEHICLES_EVERY} />
        </View>
      )}
      {!stops.data && <Waiting alert={stops.isFetching ? undefined : stops.alert} onRetry={stops.refetch} />}
    </View>
  );
}

/** The map under a view that was opened from a list. It shows only that view. */
export function PlaceMap() {
  const { all } = useViews();
  const stop = last(all, "stop")?.stop;
  const hasTrip = last(all, "trip");
  const points = useMemo(() => (stop && !hasTrip ? [{ stop }] : noPoints), [stop, hasTrip]);
  return <TransportMap points={points} />;
}

interface Props {
  points: Point[];
  moving?: Point[];
  onVehicle?: (vehicle: Vehicle) => void;
  /** Locates the user, and moves the map there if one of them is near. */
  stopsAround?: readonly RouteStop[];
  /** The first buttons over the map. */
  children?: React.ReactNode;
}

function TransportMap({ points, moving, onVehicle, stopsAround, children }: Props) {
  const { t } = useLang("transport");
  const { name } = useScreen();
  const { all } = useViews();
  const opening = useOpening();
  const trip = last(all, "trip");
  const { camera, own } = useCamera(stopsAround);
  const { isNight, tracking, change } = useMapLook();
  const [onTrip, setOnTrip] = useState<{ markers: MapMarker[]; lines: MapLine[] }>();

  const { openInTrip } = useOpenStop();
  const openStop = useCallback(
    (id: Id) => opening(stopWithDepartures(id), (stop) => [{ kind: "stop", stop, isBalloon: true }]),
    [opening],
  );
  const renderMarker = useCallback(
    ({ stop, vehicle }: Point): MapMarker =>
      vehicle
        ? vehicleMarker(vehicle, `${t.text("route")} ${vehicle.route_short_name ?? ""}`, () =>
            onVehicle?.(vehicle),
          )
        : {
            id: String(stop.id),
            coordinate: placeOf(stop),
            pictures: [{ source: pictures[stopPicture(grouping.layerOf({ stop }))] }],
            label: stop.name,
            onPress: onVehicle && (() => openStop(stop.id)),
          },
    [t, onVehicle, openStop],
  );
  const renderCluster = useCallback(
    ({ id, count, coordinate, member, layer }: Group): MapMarker => ({
      id: `c${id}`,
      coordinate,
      pictures: [
        { source: pictures[stopPicture(layer)] },
        { source: countPicture(count), width: 22, height: 22, top: 5 },
      ],
      label: `${t.text("acc_group.stops", "common")}: ${count}`,
      onPress: () => camera.closeUpTo(member),
    }),
    [camera, t],
  );
  const top = trip ? 115 : all.length > 0 ? 25 : 55;
  const view = all.at(-1);
  const isBalloonOpen =
    view?.kind === "stop" ? view.isBalloon : view?.kind === "vehicle" || view?.kind === "trip stop";
  return (
    <>
      <ClusteredMap
        {...camera.map}
        {...ownLocation.getMapProperties(tracking)}
        style={StyleSheet.absoluteFill}
        label={t("menu")[0]}
        customMapStyle={mapStyle(isNight)}
        minZoomLevel={trip ? undefined : minZoomLevel}
        items={points}
        loners={moving}
        grouping={grouping}
        clustering={Boolean(onVehicle)}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
        markers={trip && onTrip?.markers}
        lines={trip && onTrip?.lines}
      />
      <MarkersPreload pictures={markerPictures} groups={[]} />
      {Common.hooks.transportGPStest && <GpsToolbar own={own} />}
      {trip && <TripOnMap view={trip} onStop={openInTrip} onChange={setOnTrip} />}
      {!isBalloonOpen && (
        <MapColumn top={top}>
          {children}
          <OwnLocationButton
            tracking={tracking}
            onTracking={(changed) => change({ tracking: changed })}
            onPosition={camera.showOwn}
            onServiceOff={() => sayLocationIsOff(name)}
          />
          <MapNightButton isNight={isNight} toggle={() => change({ isNight: !isNight })} />
        </MapColumn>
      )}
    </>
  );
}

/** Keeps the drawing of a trip up to date with its vehicle. */
function TripOnMap({
  view,
  onStop,
  onChange,
}: {
  view: ViewOf<"trip">;
  onStop: (id: Id) => void;
  onChange: (drawn: { markers: MapMarker[]; lines: MapLine[] }) => void;
}) {
  const { trip, calls, current, vehicles, updatedAt } = useTrip(view);
  const draw = useEffectEvent(() =>
    onChange({
      markers: [
        ...tripMarkers(calls, current?.id, onStop),
        ...vehicles.map((vehicle) => vehicleMarker(vehicle, view.route.route.short_name)),
      ],
      lines: tripLines(view.route, trip, calls, current?.id),
    }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: drawn anew for another trip and for each answer
  useEffect(() => draw(), [view, updatedAt]);
  return null;
}

function Waiting({ alert, onRetry }: { alert?: string; onRetry: () => void }) {
  const { shapes } = useCurrentTheme().themeStyles;
  if (!alert) return <NightCity />;
  return (
    <View style={[styles.waiting, { backgroundColor: shapes.backgroundColor }]}>
      <NothingCame text={alert} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  planner: { position: "absolute", right: 25, bottom: 25, width: 75, height: 75 },
  refreshed: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
  },
  waiting: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
