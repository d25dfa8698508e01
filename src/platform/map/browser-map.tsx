/*
 * Shows the app's map in a browser with MapLibre and reports presses and movements through the
 * props. One effect creates the map when its box has a size, and keeps it in a ref for immediate
 * use and in state. The state sets off the other effects, which load the style and pass on
 * markers, lines, areas and the user's position. A style that arrives gets the overlay of that
 * moment, so changes made while it was loading aren't lost. Invisible buttons over the canvas make
 * the markers reachable by key.
 */
import {
  type GeoJSONSource,
  Map as MapLibre,
  type MapMouseEvent,
  type StyleSpecification,
  setWorkerUrl,
} from "maplibre-gl";
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { View } from "react-native";
import { draw, drawingOf } from "./drawing";
import { limitedToEarth } from "./limited-to-earth";
import { markerLayers, overlay, ownPosition, withOverlay } from "./overlay";
import type { LatLng, MapMarker, MapViewProps, Region } from "./types";

setWorkerUrl("/vendor/maplibre-gl-worker.mjs");

/** The library's zoom levels are for tiles of 512 pixels, those of phones for 256. */
const LEVELS_APART = 1;
/** The lowest zoom level: beyond it the stand-in city has no map. */
const FARTHEST = 7;
/**
 * In pixels: how far beside a marker a press still counts.
 */
const FINGER = 5;

/**
 * The library finds the zoom level at which the region fits, or the present one stays if it finds
 * none. The centre comes from the region itself, because on a Mercator map the point halfway
 * between two latitudes on the screen isn't their average.
 */
const cameraFor = (map: MapLibre, region: Region) => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = limitedToEarth(region);
  const camera = map.cameraForBounds([
    [longitude - longitudeDelta / 2, latitude - latitudeDelta / 2],
    [longitude + longitudeDelta / 2, latitude + latitudeDelta / 2],
  ]);
  return { center: [longitude, latitude] as [number, number], zoom: camera?.zoom ?? map.getZoom() };
};

const regionOf = (map: MapLibre): Region => {
  const [{ lat, lng }, bounds] = [map.getCenter(), map.getBounds()];
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
};

/** The visible part of a marker, in pixels on the map. */
function faceOf(map: MapLibre, marker: MapMarker) {
  const foot = map.project([marker.coordinate.longitude, marker.coordinate.latitude]);
  const { width, height, face } = drawingOf(marker);
  return {
    left: foot.x - width / 2 + face[0],
    top: foot.y - height / 2 + face[1],
    width: face[2],
    height: face[3],
  };
}

/**
 * A face that starts at 10 and is 20 wide takes an x between 5 and 35.
 */
const covers = ({ left, top, width, height }: ReturnType<typeof faceOf>, x: number, y: number) =>
  x > left - FINGER && x < left + width + FINGER && y > top - FINGER && y < top + height + FINGER;

export default function BrowserMap(props: MapViewProps) {
  const { ref, label, style, mapType, customMapStyle, markers, lines, areas, tiles, showsUserLocation } =
    props;
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<MapLibre>();
  /** The same, as soon as it is made. */
  const live = useRef<MapLibre>(undefined);
  const own = useOwnPosition(showsUserLocation === true);

  // An effect event, like those below: the handlers are registered once, when the map is made, and
  // still see the props of the latest render.
  const onPress = useEffectEvent((on: MapLibre, { point: { x, y }, lngLat }: MapMouseEvent) => {
    const close = on.queryRenderedFeatures(
      [
        [x - FINGER, y - FINGER],
        [x + FINGER, y + FINGER],
      ],
      { layers: markerLayers },
    );
    // Markers come before areas, and areas before the map. The first one with a handler takes the
    // press and ends the search; those without a handler let it through.
    for (const { properties } of close) {
      const marker = markers?.find(({ id }) => id === properties.id);
      if (marker?.onPress && covers(faceOf(on, marker), x, y)) return marker.onPress();
    }
    for (const area of on.queryRenderedFeatures([x, y], { layers: ["app-areas"] })) {
      const press = areas?.find(({ id }) => id === area.properties.id)?.onPress;
      if (press) return press();
    }
    props.onPress?.({ latitude: lngLat.lat, longitude: lngLat.lng });
  });
  const onMove = useEffectEvent((on: MapLibre) => props.onRegionChange?.(regionOf(on)));
  const onRest = useEffectEvent((on: MapLibre) => props.onRegionChangeComplete?.(regionOf(on)));
  const create = useEffectEvent((container: HTMLDivElement) => {
    // The first region, the gestures and the highest zoom level are read once, here; the lowest
    // zoom level is also followed by an effect below. A `maxZoomLevel` of 20 becomes 19 for the
    // library, and without one it is 21.
    const { initialRegion, minZoomLevel, maxZoomLevel, gestures = true } = props;
    const made = new MapLibre({
      container,
      attributionControl: false,
      dragRotate: false,
      pitchWithRotate: false,
      touchPitch: false,
      locale: { "Map.Title": label },
      minZoom: (minZoomLevel ?? FARTHEST) - LEVELS_APART,
      maxZoom: Math.min(24, (maxZoomLevel ?? 22) - LEVELS_APART),
    });
    // Turning is taken out of pinches and keys, which still zoom and move the map.
    made.touchZoomRotate.disableRotation();
    made.keyboard.disableRotation();
    if (!gestures)
      for (const gesture of [
        "dragPan",
        "scrollZoom",
        "boxZoom",
        "doubleClickZoom",
        "touchZoomRotate",
        "keyboard",
      ])
        made[gesture as "dragPan"].disable();
    made.jumpTo(cameraFor(made, initialRegion));
    // An image's name is its whole drawing as JSON. So it can be drawn when the map first misses
    // it, and markers that look the same share it.
    made.setMissingStyleImageResolver(async (name) => {
      const { pixels, pixelRatio } = await draw(JSON.parse(name));
      // Drawing takes a while, and the library reports an error if a name is added twice.
      if (!made.hasImage(name)) made.addImage(name, pixels, { pixelRatio });
    });
    return made;
  });

  useEffect(() => {
    const container = box.current;
    if (!container) return;
    // The map is created once it has a size: a region can't be fitted into an empty one.
    const size = new ResizeObserver(() => {
      // The observer also reports later changes of size. The ref tells it at once that a map
      // exists; the state of this closure would stay undefined.
      if (live.current || !container.clientWidth || !container.clientHeight) return;
      const created = create(container);
      live.current = created;
      created.on("click", (event) => onPress(created, event));
      created.on("move", () => onMove(created));
      created.on("moveend", () => onRest(created));
      setMap(created);
      // The jump to the first region happened before the handlers were registered, so it is
      // reported here.
      onRest(created);
    });
    size.observe(container);
    return () => {
      size.disconnect();
      setMap(undefined);
      live.current?.remove();
      live.current = undefined;
    };
  }, []);

  const { minZoomLevel } = props;
  useEffect(() => {
    map?.setMinZoom((minZoomLevel ?? FARTHEST) - LEVELS_APART);
  }, [map, minZoomLevel]);

  // Satellite wins over a custom style, and any custom style that isn't empty means night,
  // whatever it contains.
  const look = mapType === "satellite" ? "air" : customMapStyle?.length ? "night" : "day";
  // Compared as text, so that a new object with equal contents doesn't load the style again.
  const tilesKey = JSON.stringify(tiles);
  const addOverlay = useEffectEvent((city: StyleSpecification) => withOverlay(city, props, own));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tiles are read when the style comes
  useEffect(() => {
    map?.setStyle(`${location.origin}/tiles/style.json?look=${look}`, {
      transformStyle: (_, city) => addOverlay(city),
    });
  }, [map, look, tilesKey]);

  // While the style is loading there is no such source, and the call is skipped; `addOverlay` then
  // brings the current data. The same goes for the three effects below.
  useEffect(() => {
    map?.getSource<GeoJSONSource>("app-markers")?.setData(overlay.markers(markers));
  }, [map, markers]);
  useEffect(() => {
    map?.getSource<GeoJSONSource>("app-lines")?.setData(overlay.lines(lines));
  }, [map, lines]);
  useEffect(() => {
    map?.getSource<GeoJSONSource>("app-areas")?.setData(overlay.areas(areas));
  }, [map, areas]);
  useEffect(() => {
    map?.getSource<GeoJSONSource>("app-own")?.setData(ownPosition(own));
  }, [map, own]);

  // The functions read the ref when they are called, so the handle needn't be made again with the
  // map. Before there is a map, a call does nothing.
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, milliseconds = 500) =>
        live.current?.easeTo({ ...cameraFor(live.current, region), duration: milliseconds }),
    }),
    [],
  );

  return (
    <View style={[{ overflow: "hidden" }, style]}>
      <link rel="stylesheet" href="/vendor/maplibre-gl.css" precedence="default" />
      <div ref={box} style={{ position: "absolute", inset: 0 }} />
      {map && markers && <Handles map={map} markers={markers} />}
    </View>
  );
}

/** The user's position while `wanted`. */
function useOwnPosition(wanted: boolean) {
  const [own, setOwn] = useState<LatLng>();
  useEffect(() => {
    if (!wanted) return;
    const watch = navigator.geolocation.watchPosition(({ coords: { latitude, longitude } }) =>
      setOwn({ latitude, longitude }),
    );
    // Forgets the position too, so that an old one doesn't show when it is wanted again.
    return () => {
      navigator.geolocation.clearWatch(watch);
      setOwn(undefined);
    };
  }, [wanted]);
  return own;
}

/**
 * Keeps the number of page elements small on a crowded map. Beyond it, the markers that come first
 * in the list get the buttons.
 */
const MOST_HANDLES = 80;
const HANDLE = 28;

/**
 * The markers are drawn on a canvas, which screen readers, keyboards and tests can't enter. So each visible marker with
 * a label gets an invisible button while the map rests.
 */
function Handles({ map, markers }: { map: MapLibre; markers: readonly MapMarker[] }) {
  const [handles, setHandles] = useState<{ marker: MapMarker; x: number; y: number }[]>([]);
  useEffect(() => {
    const place = () => {
      const { clientWidth, clientHeight } = map.getCanvas();
      const inView = [];
      for (const marker of markers) {
        if (!marker.label) continue;
        const { left, top, width, height } = faceOf(map, marker);
        const [x, y] = [left + width / 2, top + height / 2];
        if (x > 0 && y > 0 && x < clientWidth && y < clientHeight) inView.push({ marker, x, y });
        if (inView.length === MOST_HANDLES) break;
      }
      setHandles(inView);
    };
    // A map at rest sends no event, so new markers would otherwise wait for the next movement to
    // get their buttons.
    place();
    map.on("moveend", place);
    return () => {
      map.off("moveend", place);
    };
  }, [map, markers]);
  return createPortal(
    handles.map(({ marker, x, y }) => (
      <button
        key={marker.id}
        type="button"
        aria-label={marker.label}
        style={{
          position: "absolute",
          left: x - HANDLE / 2,
          top: y - HANDLE / 2,
          width: HANDLE,
          height: HANDLE,
          opacity: 0,
        }}
        // Only for keys: a click by mouse or finger goes to the map, which knows the topmost marker there.
        onClick={(event) => event.detail === 0 && marker.onPress?.()}
      />
    )),
    map.getCanvasContainer(),
  );
}
