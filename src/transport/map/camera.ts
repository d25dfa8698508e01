import { useEffect, useEffectEvent, useRef, useState } from "react";
import { cityRegion } from "@/common";
import { findOwnPosition } from "@/services/location";
import { sayLocationIsOff } from "@/transport/section";
import { type View as Opened, placeOf, type RouteStop, useViews } from "@/transport/stops";
import { kilometresBetween, type LatLng, MapCamera, type Region, regionAt } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";

/** Where the map looks: first at the user, if one of `stops` is near, later at what is opened. */
export function useCamera(stops: readonly RouteStop[] | undefined) {
  const { all } = useViews();
  const [camera] = useState(() => new MapCamera(focusOf(all.at(-1)) ?? cityRegion));
  const own = useOwnPlace(camera, stops);
  useFocus(camera);
  return { camera, own };
}

/** In kilometres. Farther away from all stops, the map would be empty, and couldn't be zoomed out to the city. */
const NEAR = 2;

/**
 * Moves the map to the user once, unless it has been moved, or something was opened on it, before the phone found
 * the user.
 */
function useOwnPlace(camera: MapCamera, stops: readonly RouteStop[] | undefined) {
  const findsOwn = Boolean(stops);
  const { name } = useScreen();
  const { all } = useViews();
  const [own, setOwn] = useState<LatLng>();
  const isSought = useRef(false);
  const show = useEffectEvent((place: LatLng | undefined) => {
    setOwn(place);
    if (!place || camera.hasMoved || all.length > 0) return;
    if (stops?.some((stop) => kilometresBetween(placeOf(stop), place) < NEAR))
      camera.moveTo(regionAt(place, 15));
  });
  useEffect(() => {
    if (!findsOwn || isSought.current) return;
    const onServiceOff = () => sayLocationIsOff(name);
    let isWanted = true;
    findOwnPosition({ onServiceOff, whenFocused: name }).then((place) => {
      if (!isWanted) return;
      isSought.current = true;
      show(place);
    });
    return () => {
      isWanted = false;
    };
  }, [findsOwn, name]);
  return own;
}

/**
 * Moves the map to a view when it opens. It doesn't move on the way back to a view, nor for another trip from the
 * same stop.
 */
function useFocus(camera: MapCamera) {
  const { all } = useViews();
  const view = all.at(-1);
  const before = useRef<Opened>(undefined);
  const [seen] = useState(() => new WeakSet<Opened>());
  useEffect(() => {
    const last = before.current;
    before.current = view;
    if (!view || seen.has(view)) return;
    seen.add(view);
    const focus = focusOf(view);
    const isSameStop = view.kind === "trip" && last?.kind === "trip" && view.from === last.from;
    if (focus && !isSameStop) camera.moveTo(focus);
  }, [view, seen, camera]);
}

/** A balloon doesn't move the map. */
function focusOf(view: Opened | undefined): Region | undefined {
  if (view?.kind === "trip stop" || (view?.kind === "stop" && !view.isBalloon))
    return aboveSheet(placeOf(view.stop));
  if (view?.kind !== "trip") return;
  if (view.from) return aboveSheet(placeOf(view.from));
  const way = view.route.shapes[view.trip.shape_id ?? ""] ?? [];
  const middle = way[Math.floor(way.length / 2)];
  return middle && aboveSheet(middle, 11);
}

/** Puts a place into the upper half of the map, which no sheet covers. */
function aboveSheet(place: LatLng, zoom = 15): Region {
  const region = regionAt(place, zoom);
  return { ...region, latitude: region.latitude - region.latitudeDelta / 4 };
}
