import { pictures } from "@assets/pictures";
import { useCallback, useMemo } from "react";
import { StyleSheet } from "react-native";
import type { MapTiles } from "@/platform/map";
import { useLang } from "@/services/context";
import {
  ClusteredMap,
  type Group,
  groupMarker,
  type LatLng,
  MarkersPreload,
  type useMapControls,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { type Proposal, placeOf } from "./proposal";

const grouping = { locate: placeOf };
const none: Proposal[] = [];
const markerPictures = [pictures["marker/tree"], pictures["marker/tree-new"]];

interface Props {
  controls: ReturnType<typeof useMapControls>;
  proposals?: Proposal[];
  /** The place that is being chosen. */
  chosen?: LatLng | null;
  tiles?: MapTiles;
  maxZoomLevel?: number;
  onPress?: (place: LatLng) => void;
}

/** The proposals on a map. A tap opens one. */
export function TreeMap({ controls, proposals = none, chosen, ...map }: Props) {
  const { t } = useLang("trees");
  const { navigation } = useScreen();
  const { camera, nightStyle } = controls;
  const renderMarker = useCallback(
    (proposal: Proposal) => ({
      id: String(proposal.id),
      coordinate: placeOf(proposal),
      pictures: [{ source: pictures["marker/tree"] }],
      label: `${t.text("tree")} ${proposal.id}`,
      onPress: () => navigation?.navigate("PlantTreeItemView", { id: proposal.id }),
    }),
    [navigation, t],
  );
  const renderCluster = useCallback(
    (group: Group) => groupMarker(group, camera.closeUpTo, t.text("acc_group.trees", "common")),
    [camera, t],
  );
  const markers = useMemo(
    () =>
      chosen
        ? [
            {
              id: "chosen",
              coordinate: chosen,
              pictures: [{ source: pictures["marker/tree-new"] }],
              raised: true,
              label: t.text("title"),
            },
          ]
        : [],
    [chosen, t],
  );
  return (
    <>
      <ClusteredMap
        {...controls.map}
        {...map}
        style={StyleSheet.absoluteFill}
        label={t("tabs")[0] ?? ""}
        customMapStyle={nightStyle}
        items={proposals}
        grouping={grouping}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
        markers={markers}
      />
      <MarkersPreload pictures={markerPictures} />
    </>
  );
}
