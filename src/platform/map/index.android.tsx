import { memo, type ReactElement, useEffect, useImperativeHandle, useReducer, useRef } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import GoogleMap, {
  type MapStyleElement,
  Marker,
  type MapMarker as MarkerHandle,
  Polygon,
  Polyline,
  PROVIDER_GOOGLE,
  UrlTile,
} from "react-native-maps";
import { environment } from "../environment";
import { limitedToEarth } from "./limited-to-earth";
import { layOut } from "./look";
import type { MapMarker, MapViewProps, MarkerPicture, Region } from "./types";

export type * from "./types";

/** Without a key the map service would crash the app. */
export const MapView = environment.CITY_MAPS_KEY ? GoogleMapView : PlainSurface;

function PlainSurface({ label, style }: MapViewProps) {
  return <View accessible accessibilityLabel={label} style={[styles.plain, style]} />;
}

function GoogleMapView(props: MapViewProps) {
  const {
    ref,
    label,
    gestures = true,
    customMapStyle,
    onPress,
    onRegionChange,
    onRegionChangeComplete,
  } = props;
  const { markers = [], lines = [], areas = [], tiles } = props;
  const map = useRef<GoogleMap>(null);
  /** The region that the map is moving to. Before it is ready, the map forgets such a move, so it is repeated then. */
  const destination = useRef<Region>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion(region, milliseconds) {
        destination.current = limitedToEarth(region);
        map.current?.animateToRegion(destination.current, milliseconds);
      },
    }),
    [],
  );
  /**
   * After another screen has covered it, the map shows lines and areas in their first state. New keys make it draw them
   * again.
   */
  const [timesRedrawn, redrawShapes] = useReducer((times: number) => times + 1, 0);
  const wasReady = useRef(false);
  const parts = useStableOrder([
    ...(tiles
      ? [
          <UrlTile
            key="tiles"
            style={styles.inOrder}
            urlTemplate={tiles.template}
            tileSize={tiles.tileSize}
            maximumZ={tiles.maxZoom}
            zIndex={-1}
          />,
        ]
      : []),
    ...areas
      // The map service crashes the app if an area has no points.
      .filter(({ rings }) => rings[0]?.length)
      .map(({ id, rings: [border = [], ...holes], fill, stroke, strokeWidth, onPress }) => (
        <Polygon
          key={`area ${id} ${timesRedrawn}`}
          coordinates={[...border]}
          holes={holes.map((hole) => [...hole])}
          fillColor={fill}
          strokeColor={stroke}
          strokeWidth={strokeWidth}
          tappable={onPress !== undefined}
          onPress={onPress}
        />
      )),
    ...lines.map(({ id, points, color, width, dotted }, i) => (
      <Polyline
        // A new key, because dots can't be removed from a line.
        key={`line ${id} ${dotted} ${timesRedrawn}`}
        style={styles.inOrder}
        coordinates={[...points]}
        strokeColor={color}
        strokeWidth={width}
        lineDashPattern={dotted ? [0, 2 * width] : undefined}
        zIndex={i + 1}
      />
    )),
    ...markers.map((marker) => <DrawnMarker key={keyOf(marker)} marker={marker} />),
  ]);
  return (
    <GoogleMap
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={props.style}
      accessibilityLabel={label}
      initialRegion={props.initialRegion}
      mapType={props.mapType ?? "standard"}
      customMapStyle={customMapStyle as MapStyleElement[] | undefined}
      // Otherwise the map would follow the phone's dark mode.
      userInterfaceStyle="light"
      minZoomLevel={props.minZoomLevel}
      maxZoomLevel={props.maxZoomLevel}
      scrollEnabled={gestures}
      zoomEnabled={gestures}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      showsCompass={false}
      showsPointsOfInterests={false}
      // Otherwise a press on a shop's icon wouldn't reach the map.
      poiClickEnabled={false}
      moveOnMarkerPress={false}
      showsMyLocationButton={false}
      showsUserLocation={props.showsUserLocation}
      userLocationPriority="high"
      userLocationUpdateInterval={props.userLocationUpdateInterval}
      userLocationFastestInterval={props.userLocationUpdateInterval}
      // Presses on markers and areas arrive here too, with another action.
      onPress={({ nativeEvent: { action, coordinate } }) => action === "press" && onPress?.(coordinate)}
      onMarkerPress={({ nativeEvent: { id, coordinate } }) =>
        markers.some((marker) => marker.id === id && !marker.onPress) && onPress?.(coordinate)
      }
      onRegionChange={onRegionChange}
      onRegionChangeComplete={(region) => {
        destination.current = undefined;
        onRegionChangeComplete?.(region);
      }}
      onMapReady={() => {
        if (wasReady.current) redrawShapes();
        wasReady.current = true;
        if (destination.current) map.current?.animateToRegion(destination.current, 0);
      }}
    >
      {parts}
    </GoogleMap>
  );
}

/**
 * Keeps the order in which parts were added. A part inserted before another would take that one's place in the map's
 * memory: it could never be removed, and would be missing after a return from another screen.
 */
function useStableOrder(parts: readonly ReactElement[]) {
  const order = useRef<readonly (string | null)[]>([]);
  const byKey = new Map(parts.map((part) => [part.key, part]));
  const keys = [...new Set([...order.current, ...byKey.keys()])].filter((key) => byKey.has(key));
  useEffect(() => {
    order.current = keys;
  });
  return keys.map((key) => byKey.get(key));
}

/** A single picture in its own size needs no view. That is much faster with hundreds of markers. */
const isPlain = ([only, ...others]: readonly MarkerPicture[] = []) => others.length === 0 && !only?.width;

/** The key holds what can't be changed on an existing marker. Other changes keep the marker, so it doesn't blink. */
const keyOf = ({ id, pictures, tag, raised }: MapMarker) =>
  JSON.stringify([id, raised, tag, pictures?.length, isPlain(pictures)]);

/** Memoised: of thousands of markers, only those that change render again. */
const DrawnMarker = memo(function DrawnMarker({ marker }: { marker: MapMarker }) {
  const { id, coordinate, pictures, sign, tag, rotation, raised, label, onPress } = marker;
  const { anchor = { x: 0.5, y: 1 } } = marker;
  const handle = useRef<MarkerHandle>(null);
  const look = layOut(marker, ({ source }) => Image.resolveAssetSource(source));
  const shared = {
    identifier: id,
    coordinate,
    onPress,
    // Read by screen readers, which ignore a label here. It isn't shown.
    title: label,
    // The map draws a snapshot of the views. Renewing it all the time would be too slow for many markers.
    tracksViewChanges: false,
  };
  const zIndex = raised ? 1 : 0;
  return (
    <>
      <Marker
        {...shared}
        ref={handle}
        anchor={anchor}
        rotation={rotation}
        zIndex={zIndex}
        {...(isPlain(pictures)
          ? { image: pictures?.[0]?.source as number | undefined, style: styles.inOrder }
          : { style: snapshotStyle(look.height) })}
      >
        {!isPlain(pictures) && (
          // The first view gives the snapshot its size, so it must not be optimised away.
          <View collapsable={false} style={{ width: look.width, height: look.height }}>
            {look.placed.map(({ picture, ...box }, i) => (
              <Image
                // biome-ignore lint/suspicious/noArrayIndexKey: a marker's pictures never change places
                key={i}
                source={picture.source}
                // Otherwise the snapshot would be taken while the picture still fades in.
                fadeDuration={0}
                onLoadEnd={() => handle.current?.redraw()}
                style={[styles.part, box]}
              />
            ))}
          </View>
        )}
      </Marker>
      {sign && (
        <Marker
          {...shared}
          anchor={{ x: 0.5, y: 0.5 }}
          zIndex={zIndex + 1}
          image={sign as number}
          style={styles.inOrder}
        />
      )}
      {tag && (
        // A separate marker: within the other one it would change the anchor.
        <Marker {...shared} anchor={{ x: 0, y: anchor.y }} zIndex={zIndex} style={snapshotStyle(look.height)}>
          <View
            collapsable={false}
            style={{ height: look.height, paddingLeft: TAG_LEFT - look.anchor.x, justifyContent: "center" }}
          >
            <Text allowFontScaling={false} style={styles.tag}>
              {tag}
            </Text>
          </View>
        </Marker>
      )}
    </>
  );
});

const TAG_LEFT = 40;

/** The style of a snapshot marker: as high as its pictures, but without taking room in the layout. */
const snapshotStyle = (height: number) => [styles.inOrder, { height, marginBottom: -height }];

const styles = StyleSheet.create({
  plain: { backgroundColor: "#8aa0b040" },
  /** Keeps the map's parts in their order, instead of sorting them by `zIndex`. They take no room. */
  inOrder: { position: "static", alignSelf: "flex-start", height: 0 },
  part: { position: "absolute" },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: "#ffffff",
    backgroundColor: "#2e4055",
    color: "#ffffff",
    fontSize: 14,
    fontWeight: "bold",
  },
});
