import { useImperativeHandle, useRef, useState } from "react";
// biome-ignore lint/style/noRestrictedImports: the app's own text is on a higher floor
import { Image, StyleSheet, Text, View } from "react-native";
import GoogleMap, {
  type MapStyleElement,
  Marker,
  Polygon,
  Polyline,
  PROVIDER_GOOGLE,
  UrlTile,
} from "react-native-maps";
import { environment } from "../environment";
import { onEarth } from "./earth";
import { layOut } from "./look";
import type { MapMarker, MapViewProps } from "./types";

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
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, milliseconds) => map.current?.animateToRegion(onEarth(region), milliseconds),
    }),
    [],
  );
  return (
    <GoogleMap
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={props.style}
      accessibilityLabel={label}
      initialRegion={props.initialRegion}
      mapType={props.mapType ?? "standard"}
      customMapStyle={customMapStyle as MapStyleElement[] | undefined}
      minZoomLevel={props.minZoomLevel}
      maxZoomLevel={props.maxZoomLevel}
      scrollEnabled={gestures}
      zoomEnabled={gestures}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      showsCompass={false}
      showsPointsOfInterests={false}
      moveOnMarkerPress={false}
      showsMyLocationButton={false}
      showsUserLocation={props.showsUserLocation}
      userLocationPriority="high"
      userLocationUpdateInterval={props.userLocationUpdateInterval}
      userLocationFastestInterval={props.userLocationUpdateInterval}
      // A press on a marker or an area reaches the map too, and says so.
      onPress={({ nativeEvent: { action, coordinate } }) => action === "press" && onPress?.(coordinate)}
      onRegionChange={onRegionChange}
      onRegionChangeComplete={onRegionChangeComplete}
    >
      {tiles && (
        <UrlTile
          urlTemplate={tiles.template}
          tileSize={tiles.tileSize}
          maximumZ={tiles.maxZoom}
          zIndex={-1}
        />
      )}
      {areas.map(({ id, rings: [border = [], ...holes], fill, stroke, strokeWidth, onPress }) => (
        <Polygon
          key={id}
          coordinates={[...border]}
          holes={holes.map((hole) => [...hole])}
          fillColor={fill}
          strokeColor={stroke}
          strokeWidth={strokeWidth}
          tappable={onPress !== undefined}
          onPress={onPress}
        />
      ))}
      {lines.map(({ id, points, color, width, dotted }, i) => (
        <Polyline
          key={id}
          coordinates={[...points]}
          strokeColor={color}
          strokeWidth={width}
          lineDashPattern={dotted ? [0, 2 * width] : undefined}
          zIndex={i + 1}
        />
      ))}
      {markers.map((marker) => (
        <DrawnMarker key={keyOf(marker)} marker={marker} />
      ))}
    </GoogleMap>
  );
}

/** A marker is drawn once; another look makes it another marker. */
const keyOf = ({ id, pictures, tag, rotation }: MapMarker) =>
  JSON.stringify([id, pictures, tag, pictures?.some(({ upright }) => upright) && rotation]);

function DrawnMarker({ marker }: { marker: MapMarker }) {
  const {
    coordinate,
    pictures = [],
    tag,
    anchor = { x: 0.5, y: 1 },
    rotation,
    raised,
    label,
    onPress,
  } = marker;
  const [loaded, setLoaded] = useState(0);
  const [only] = pictures;
  const plain = pictures.length < 2 && !only?.width;
  const look = layOut(marker, ({ source }) => Image.resolveAssetSource(source));
  const shared = { coordinate, zIndex: raised ? 1 : 0, onPress };
  return (
    <>
      <Marker
        {...shared}
        anchor={anchor}
        rotation={rotation}
        accessibilityLabel={label}
        image={plain ? (only?.source as number | undefined) : undefined}
        // The map takes a photograph of the views; taking it again and again would stall a map of many markers.
        tracksViewChanges={!plain && loaded < pictures.length}
      >
        {!plain && (
          <View style={{ width: look.width, height: look.height }}>
            {look.placed.map(({ picture, ...box }, i) => (
              <Image
                // biome-ignore lint/suspicious/noArrayIndexKey: a marker's pictures never change places
                key={i}
                source={picture.source}
                onLoadEnd={() => setLoaded((count) => count + 1)}
                style={[
                  styles.part,
                  box,
                  picture.upright && rotation ? { transform: [{ rotate: `${-rotation}deg` }] } : undefined,
                ]}
              />
            ))}
          </View>
        )}
      </Marker>
      {tag && (
        // A marker of its own: within the other one it would move the point that stands on the coordinate.
        <Marker {...shared} anchor={{ x: 0, y: anchor.y }} tracksViewChanges={false}>
          <View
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
}

const TAG_LEFT = 40;

const styles = StyleSheet.create({
  plain: { backgroundColor: "#8aa0b040" },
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
