import { useCallback, useState } from "react";
import { Image, Platform, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import type { Tracking } from "@/services/location";
import {
  ClusteredMap,
  type Group,
  MapButton,
  MapCamera,
  type MapType,
  MapTypeButton,
  NightButton,
  OwnLocationButton,
  useMapNight,
  ZoomButtons,
} from "@/ui/map";
import { type Filling, locationOf } from "./filling";
import { categoryMarker, groupMarker, markerPictures } from "./markers";
import { sayLocationIsOff } from "./messages";

interface Props {
  fillings: readonly Filling[];
  onOpen: (filling: Filling) => void;
  openFilterForm: () => void;
  /** So much of the map's upper edge is covered. */
  buttonsTop: number;
}

const grouping = { locate: locationOf };

export function ReportsMap({ fillings, onOpen, openFilterForm, buttonsTop: top }: Props) {
  const { t } = useLang("common");
  const [camera] = useState(() => new MapCamera(Common.region));
  const [mapType, setMapType] = useState<MapType>("standard");
  const [tracking, setTracking] = useState<Tracking>("off");
  const { customMapStyle, ...night } = useMapNight();
  const renderMarker = useCallback(
    (filling: Filling) => ({
      id: String(filling.id),
      coordinate: locationOf(filling),
      pictures: [{ source: categoryMarker(filling.category_parent) }],
      label: `${filling.category_parent} ${filling.id}`,
      onPress: () => onOpen(filling),
    }),
    [onOpen],
  );
  const renderCluster = useCallback(
    (group: Group) => groupMarker(group, (member) => camera.zoom(0.25, member)),
    [camera],
  );
  return (
    <>
      <ClusteredMap
        {...camera.map}
        {...Common.ownLocation.getMapProperties(tracking)}
        style={StyleSheet.absoluteFill}
        label={t.text("map", "fillings")}
        mapType={mapType}
        customMapStyle={customMapStyle}
        items={fillings}
        grouping={grouping}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
      />
      {Platform.OS === "android" && <MarkersPreload />}
      <MapTypeButton mapType={mapType} onChange={setMapType} style={{ top: top + 20 }} />
      <MapButton
        picture="map/filter"
        label={t.text("acc_filters")}
        onPress={openFilterForm}
        style={{ top: top + 80 }}
      />
      <NightButton {...night} style={{ top: top + 140 }} />
      <OwnLocationButton
        tracking={tracking}
        onTracking={setTracking}
        onPosition={camera.showOwn}
        onServiceOff={() => sayLocationIsOff("FillingsMapTab")}
        style={{ top: top + 200 }}
      />
      <ZoomButtons zoom={camera.zoom} top={top + 260} />
    </>
  );
}

/** The phone's map draws a marker without its picture when that hasn't been loaded yet. */
const MarkersPreload = () => (
  <View style={styles.preload} aria-hidden>
    {markerPictures().map((source, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change
      <Image key={i} source={source} style={styles.tiny} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  preload: {
    position: "absolute",
    top: 100,
    left: 0,
    flexDirection: "row",
    flexWrap: "wrap",
    pointerEvents: "none",
  },
  tiny: { width: 10, height: 10, opacity: 0.01 },
});
