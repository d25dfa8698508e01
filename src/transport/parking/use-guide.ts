import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from "react";
import { cityRegion } from "@/common";
import { framed, type LatLng, type MapCamera } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { Guide } from "./guide";
import type { ParkingPlace } from "./places";

/** The tag under which the drive keeps the screen on. */
const DRIVE = "drive";

/** Connects a `Guide` with the page, and moves the map along with the drive. */
export function useGuide(places: readonly ParkingPlace[], camera: MapCamera) {
  const { name } = useScreen();
  const [guide] = useState(() => new Guide(name));
  const state = useSyncExternalStore(guide.subscribe, () => guide.state);
  const isDriving = Boolean(state.drive);
  const { own } = state;

  useEffect(() => guide.stop, [guide]);
  useEffect(() => {
    guide.update(places);
  }, [guide, places]);
  const showWay = useEffectEvent(() => {
    if (state.drive && own) camera.moveTo(around(own, state.drive.target.location), 1);
  });
  useEffect(() => {
    if (!isDriving) return;
    showWay();
    return () => camera.moveTo(cityRegion, 1);
  }, [isDriving, camera]);
  useEffect(() => {
    if (!isDriving) return;
    activateKeepAwakeAsync(DRIVE).catch(() => {});
    return () => void deactivateKeepAwake(DRIVE).catch(() => {});
  }, [isDriving]);
  const follow = useEffectEvent((place: LatLng) => isDriving && camera.centreOn(place));
  const { latitude, longitude } = own ?? {};
  useEffect(() => {
    if (latitude !== undefined && longitude !== undefined) follow({ latitude, longitude });
  }, [latitude, longitude]);
  return { ...state, start: guide.start, stop: guide.stop, askToStop: guide.askToStop };
}

/** The edges of the map that its buttons and the bar cover, with room for the markers. */
const covered = { top: 70, right: 85, bottom: 130, left: 40 };

/** The region with both ends of the way. */
const around = (a: LatLng, b: LatLng) =>
  framed(
    {
      latitude: (a.latitude + b.latitude) / 2,
      longitude: (a.longitude + b.longitude) / 2,
      latitudeDelta: Math.abs(a.latitude - b.latitude),
      longitudeDelta: Math.abs(a.longitude - b.longitude),
    },
    covered,
  );
