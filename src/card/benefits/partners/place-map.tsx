import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { getClusterMarkerImages } from "@/services/markers";
import { IconButton } from "@/ui/icon-button";
import {
  type LatLng,
  MapTypeButton,
  MapView,
  OwnLocationButton,
  regionAt,
  useMapControls,
  ZoomButtons,
} from "@/ui/map";
import { CloseButton } from "@/ui/round-button";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { showWayTo, useDistance, Way } from "@/ui/way";
import { sayLocationIsOff } from "./messages";
import type { PartnerRecord } from "./partner";

/** Shows a house and its street. */
const ZOOM = 16;

interface Props {
  partner: PartnerRecord;
  location: LatLng;
  onClose: () => void;
}

/** Where a partner is, and the way there. */
export function PlaceMap({ partner, location, onClose }: Props) {
  const { t } = useLang("common");
  const { name } = useScreen();
  const { shapes } = useCurrentTheme().themeStyles;
  const { camera, map, type, own } = useMapControls(regionAt(location, ZOOM));
  const distance = useDistance(location);
  const marker = {
    id: "place",
    coordinate: location,
    pictures: [{ source: getClusterMarkerImages(true) }],
    label: partner.name,
  };
  return (
    <View style={sharedStyles.container}>
      <MapView {...map} style={StyleSheet.absoluteFill} label={t.text("acc_location")} markers={[marker]} />
      <CloseButton onPress={onClose} style={styles.close} />
      <MapTypeButton {...type} style={{ bottom: 270 }} />
      <OwnLocationButton {...own} onServiceOff={() => sayLocationIsOff(name)} style={{ bottom: 215 }} />
      <ZoomButtons zoom={camera.zoom} bottom={110} />
      <View style={[styles.way, { backgroundColor: shapes.backgroundColor }]}>
        <Way distance={distance} />
        <IconButton
          icon="common/external"
          label={t.text("acc_location")}
          disabled={!partner.address}
          onPress={() => showWayTo(partner.address ?? "")}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  close: { top: 30 },
  way: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
  },
});
