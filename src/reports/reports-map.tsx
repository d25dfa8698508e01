import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import {
  ClusteredMap,
  type Group,
  groupMarker,
  MapButtons,
  MarkersPreload,
  useFound,
  useMapControls,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import type { ReportFilter } from "./filter";
import { categoryMarker, markerPictures } from "./markers";
import { sayLocationIsOff } from "./messages";
import { locationOf, type ReportOnMap } from "./report";

interface Props {
  filter: ReportFilter;
  /** Undefined until they have come. */
  reports: readonly ReportOnMap[] | undefined;
  onOpen: (report: ReportOnMap) => void;
  openFilterForm: () => void;
  /** How much of the map's upper edge is covered. */
  buttonsTop: number;
}

const grouping = { locate: locationOf };
const none: ReportOnMap[] = [];

export function ReportsMap({ filter, reports, onOpen, openFilterForm, buttonsTop }: Props) {
  const { t } = useLang("fillings");
  const { name } = useScreen();
  const controls = useMapControls();
  const { camera, map, nightStyle } = controls;
  useFound(camera, filter, reports, locationOf);
  const renderMarker = useCallback(
    (report: ReportOnMap) => ({
      id: String(report.id),
      coordinate: locationOf(report),
      pictures: [{ source: categoryMarker(report.category_parent) }],
      label: `${t.word("categories", report.category_parent)} ${report.id}`,
      onPress: () => onOpen(report),
    }),
    [onOpen, t],
  );
  const renderCluster = useCallback(
    (group: Group) => groupMarker(group, camera.closeUpTo, t.text("acc_group.reports", "common")),
    [camera, t],
  );
  return (
    <>
      <ClusteredMap
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("map")}
        customMapStyle={nightStyle}
        items={reports ?? none}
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
