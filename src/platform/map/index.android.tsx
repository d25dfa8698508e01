import { memo, type ReactElement, useEffect, useImperativeHandle, useReducer, useRef } from "react";
// biome-ignore lint/style/noRestrictedImports: the app's own text is on a higher floor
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
import { onEarth } from "./earth";
import { layOut } from "./look";
import type { MapMarker, MapViewProps, MarkerPicture, Region } from "./types";

export type * from "./types";

/** Without a key the map service would end the app. */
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
  /** Where the map was sent and hasn't come to rest. Until it is ready it forgets that. */
  const destination = useRef<Region>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion(region, milliseconds) {
        destination.current = onEarth(region);
        map.current?.animateToRegion(destination.current, milliseconds);
      },
    }),
    [],
  );
  /** Back from under another screen, the map draws lines and areas as they once began: new ones take their place. */
  const [laid, layAnew] = useReducer((times: number) => times + 1, 0);
  const wasReady = useRef(false);
  const parts = useNewestLast([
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
      // The map service ends the app over an area without any points.
      .filter(({ rings }) => rings[0]?.length)
      .map(({ id, rings: [border = [], ...holes], fill, stroke, strokeWidth, onPress }) => (
        <Polygon
          key={`area ${id} ${laid}`}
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
        // Dots, once drawn, would stay.
        key={`line ${id} ${dotted} ${laid}`}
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
      // Else it is night whenever the phone's own look is dark.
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
      // They would take the press of whoever chooses a place there.
      poiClickEnabled={false}
      moveOnMarkerPress={false}
      showsMyLocationButton={false}
      showsUserLocation={props.showsUserLocation}
      userLocationPriority="high"
      userLocationUpdateInterval={props.userLocationUpdateInterval}
      userLocationFastestInterval={props.userLocationUpdateInterval}
      // A press on a marker or an area reaches the map too, and says so.
      onPress={({ nativeEvent: { action, coordinate } }) => action === "press" && onPress?.(coordinate)}
      onRegionChange={onRegionChange}
      onRegionChangeComplete={(region) => {
        destination.current = undefined;
        onRegionChangeComplete?.(region);
      }}
      onMapReady={() => {
        if (wasReady.current) layAnew();
        wasReady.current = true;
        if (destination.current) map.current?.animateToRegion(destination.current, 0);
      }}
    >
      {parts}
    </GoogleMap>
  );
}

/**
 * What is put before something else takes its place in the map's memory: that could never be removed, and would be missing
 * once the person comes back from another screen.
 */
function useNewestLast(parts: readonly ReactElement[]) {
  const order = useRef<readonly (string | null)[]>([]);
  const byKey = new Map(parts.map((part) => [part.key, part]));
  const keys = [...new Set([...order.current, ...byKey.keys()])].filter((key) => byKey.has(key));
  useEffect(() => {
    order.current = keys;
  });
  return keys.map((key) => byKey.get(key));
}

/** A picture in its own size needs no view: the map draws hundreds of these, also on a cheap phone. */
const isPlain = ([only, ...others]: readonly MarkerPicture[] = []) => others.length === 0 && !only?.width;

/** What can't be changed on a marker makes it another one. In all else it stays the same, and doesn't blink. */
const keyOf = ({ id, pictures, tag, raised }: MapMarker) =>
  JSON.stringify([id, raised, tag, pictures?.length, isPlain(pictures)]);

/** When some of thousands move, the others aren't drawn anew. */
const DrawnMarker = memo(function DrawnMarker({ marker }: { marker: MapMarker }) {
  const { id, coordinate, pictures, sign, tag, rotation, raised, label, onPress } = marker;
  const { anchor = { x: 0.5, y: 1 } } = marker;
  const handle = useRef<MarkerHandle>(null);
  const look = layOut(marker, ({ source }) => Image.resolveAssetSource(source));
  const shared = {
    identifier: id,
    coordinate,
    onPress,
    // The map takes a photograph of the views; taking it again and again would stall a map of many markers.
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
        // What a screen reader says. A label would do nothing here, and nobody sees the title.
        title={label}
        {...(isPlain(pictures)
          ? { image: pictures?.[0]?.source as number | undefined, style: styles.inOrder }
          : { style: photographed(look.height) })}
      >
        {!isPlain(pictures) && (
          // The first view within a marker gives the photograph its size: it must not be optimised away.
          <View collapsable={false} style={{ width: look.width, height: look.height }}>
            {look.placed.map(({ picture, ...box }, i) => (
              <Image
                // biome-ignore lint/suspicious/noArrayIndexKey: a marker's pictures never change places
                key={i}
                source={picture.source}
                // The photograph shows the picture only if that is there, and not still fading in.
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
        // A marker of its own: within the other one it would move the point that stands on the coordinate.
        <Marker {...shared} anchor={{ x: 0, y: anchor.y }} zIndex={zIndex} style={photographed(look.height)}>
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

/** The photograph of a marker's views is as high as the marker, which takes no room all the same. */
const photographed = (height: number) => [styles.inOrder, { height, marginBottom: -height }];

const styles = StyleSheet.create({
  plain: { backgroundColor: "#8aa0b040" },
  /** Otherwise the toolkit sorts the map's parts by their `zIndex`. They take no room. */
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
