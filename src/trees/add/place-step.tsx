import { View } from "react-native";
import { settings } from "@/common";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { dropWaitingTaps } from "@/ui/button/double-tap";
import type { Form } from "@/ui/form";
import { PickedAddress } from "@/ui/form/picked-address";
import { PlaceNext } from "@/ui/form/place-next";
import { PlaceSearch } from "@/ui/form/place-search";
import { usePlace } from "@/ui/form/use-place";
import { type LatLng, MapButtons, type useMapControls } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { isInGeoJSONLayer, nearestPlantingPlace } from "../planting-areas";
import { useProposalsOnMap } from "../queries";
import { sayLocationIsOff } from "../say-location-is-off";
import { TreeMap } from "../tree-map";
import type { Entered } from "./sending";

const tiles = {
  template: `${settings.plantingTiles}/trees-v230130/{z}/{x}/{y}.png`,
  tileSize: 512,
  maxZoom: 18,
};

/** The chosen place is kept without an address; the next try may find one. */
const keptWithoutAddress = { message: "FILLING_GEOCODE_NETWORK_UKNOWN_ERROR" } as const;

/** The height of the button below the map's own ones. */
const FOOT = 65;

interface Props {
  form: Form<Entered>;
  controls: ReturnType<typeof useMapControls>;
}

/** Chooses the place of the tree: inside the planting areas on the map, and at an address in the city. */
export function PlaceStep({ form, controls }: Props) {
  const { t } = useLang("alerts");
  const { name, setAlert } = useScreen();
  const { place, address, plant_id } = form.values;
  const { data: proposals } = useProposalsOnMap({ isQuiet: true });
  const { isLookingUp, choose, waitForPlace, search } = usePlace(form, keptWithoutAddress);
  const say = (key: AlertKey) => setAlert({ alert: t.text(key) });

  const touch = async (touched: LatLng) => {
    // The city has the proposal already, so its place can't change.
    if (plant_id) return;
    if (isInGeoJSONLayer(touched)) return choose(touched);
    say("PLANT_TREE_LOCATION_ERROR");
    return false;
  };
  /** Houses stand beside the areas, not in them. */
  const goThere = (found: LatLng) => {
    const nearest = nearestPlantingPlace(found);
    controls.camera.show(nearest ?? found);
    return touch(nearest ?? found);
  };
  const goOn = () => (form.values.address ? form.go("pictures") : say("PLANT_TREE_ADD_NO_ADDRESS"));

  return (
    <>
      {!plant_id && <PlaceSearch {...search} onChoose={goThere} />}
      <View style={sharedStyles.container}>
        <TreeMap
          controls={controls}
          proposals={proposals}
          chosen={place}
          tiles={tiles}
          maxZoomLevel={18}
          onPress={(touched) => {
            // The button was tapped for another place.
            dropWaitingTaps();
            touch(touched);
          }}
        />
        <PickedAddress address={address} isLookingUp={isLookingUp} />
        <MapButtons
          ownStaysOn
          controls={controls}
          top={70}
          bottom={FOOT}
          onServiceOff={() => sayLocationIsOff(name)}
        />
        <PlaceNext waitForPlace={waitForPlace} onNext={goOn} />
      </View>
    </>
  );
}
