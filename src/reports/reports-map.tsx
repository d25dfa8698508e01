import { useCallback } from "react";
import { Image, Platform, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { ClusteredMap, type Group, MapButtons, useMapControls } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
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

export function ReportsMap({ fillings, onOpen, openFilterForm, buttonsTop }: Props) {
  const { t } = useLang("fillings");
  const { name } = useScreen();
  const controls = useMapControls();
  const { camera, map, nightStyle } = controls;
  const renderMarker = useCallback(
    (filling: Filling) => ({
      id: String(filling.id),
      coordinate: locationOf(filling),
      pictures: [{ source: categoryMarker(filling.category_parent) }],
      label: `${t.word("categories", filling.category_parent)} ${filling.id}`,
      onPress: () => onOpen(filling),
    }),
    [onOpen, t],
  );
  const renderCluster = useCallback(
    (group: Group) => groupMarker(group, (member) => camera.zoom(0.25, member)),
    [camera],
  );
  return (
    <>
      <ClusteredMap
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("map")}
        customMapStyle={nightStyle}
        items={fillings}
        grouping={grouping}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
      />
      {Platform.OS === "android" && <MarkersPreload />}
      <MapButtons
        controls={controls}
        top={buttonsTop}
        openFilters={openFilterForm}
        onServiceOff={() => sayLocationIsOff(name)}
      />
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
