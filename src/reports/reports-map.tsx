import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { ClusteredMap, type Group, groupMarker, MapButtons, MarkersPreload, useMapControls } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { type Filling, locationOf } from "./filling";
import { categoryMarker, markerPictures } from "./markers";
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
  const renderCluster = useCallback((group: Group) => groupMarker(group, camera.closeUpTo), [camera]);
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
      <MarkersPreload pictures={markerPictures()} />
      <MapButtons
        controls={controls}
        top={buttonsTop}
        openFilters={openFilterForm}
        onServiceOff={() => sayLocationIsOff(name)}
      />
    </>
  );
}
