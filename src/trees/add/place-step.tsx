import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { findAddress } from "@/services/location";
import type { Form } from "@/ui/form";
import { type LatLng, MapButtons, type useMapControls } from "@/ui/map";
import { PickedAddress } from "@/ui/picked-address";
import { useScreen } from "@/ui/screen/use-screen";
import { NextButton } from "@/ui/step-page";
import { LayoutStyles } from "@/ui/styles";
import { isInGeoJSONLayer } from "../planting-areas";
import { useProposalsOnMap } from "../queries";
import { sayLocationIsOff } from "../say-location-is-off";
import { TreeMap } from "../tree-map";
import type { Entered } from "./sending";

const tiles = {
  template: `${settings.plantingTiles}/trees-v230130/{z}/{x}/{y}.png`,
  tileSize: 512,
  maxZoom: 18,
};

interface Props {
  form: Form<Entered>;
  controls: ReturnType<typeof useMapControls>;
  onNext: () => void;
}

/** Where the tree is to stand: within the areas that the map shows, and at an address in the city. */
export function PlaceStep({ form, controls, onNext }: Props) {
  const { t } = useLang("alerts");
  const { name, setAlert } = useScreen();
  const { place, address, plant_id } = form.values;
  const { data: proposals } = useProposalsOnMap({ isQuiet: true });
  const [isLookingUp, setLookingUp] = useState(false);
  const say = (key: AlertKey) => setAlert({ alert: t.text(key) });
  /** The city has this one. */
  const isFixed = Boolean(plant_id) || form.isSending;

  const lookUp = async (chosen: LatLng) => {
    setLookingUp(true);
    const found = await findAddress(chosen);
    if (form.values.place !== chosen) return;
    setLookingUp(false);
    form.set(found.isOutside ? { place: null } : { address: found.address ?? "" });
    if (found.message) say(found.message);
  };
  const choose = (chosen: LatLng) => {
    if (isFixed) return;
    if (!isInGeoJSONLayer(chosen)) return say("PLANT_TREE_LOCATION_ERROR");
    form.set({ place: chosen, address: "" });
    lookUp(chosen);
  };
  const goOn = () => {
    if (place && address) onNext();
    else if (place) lookUp(place);
    else say("PLANT_TREE_ADD_NO_ADDRESS");
  };
  // Whoever left while the address was looked up finds the place, and has it looked up again.
  const resume = useEffectEvent(() => place && !address && lookUp(place));
  useEffect(() => void resume(), []);

  return (
    <View style={styles.page}>
      <TreeMap
        controls={controls}
        proposals={proposals}
        chosen={place}
        tiles={tiles}
        maxZoomLevel={18}
        onPress={choose}
      />
      <PickedAddress address={address} isLookingUp={isLookingUp} />
      <MapButtons controls={controls} top={70} onServiceOff={() => sayLocationIsOff(name)} />
      <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>
        <NextButton key={address} onNext={goOn} isBusy={isLookingUp} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, foot: { position: "absolute", bottom: 8 } });
