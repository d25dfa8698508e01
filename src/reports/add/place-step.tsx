import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { dropWaitingTaps } from "@/ui/button/double-tap";
import { PickedAddress } from "@/ui/form/picked-address";
import { PlaceNext } from "@/ui/form/place-next";
import { PlaceSearch } from "@/ui/form/place-search";
import { usePlace } from "@/ui/form/use-place";
import {
  type LatLng,
  MapColumn,
  MapTypeButton,
  MapView,
  OwnLocationButton,
  placeMarker,
  ZoomButtons,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { sayLocationIsOff } from "../messages";
import type { StepProps } from "./entered";
import { register } from "./sending";

export function PlaceStep({ form, controls }: StepProps) {
  const { t } = useLang("fillings");
  const { name, setAlert } = useScreen();
  const { place, address } = form.values;
  const { camera, map, type, own } = controls;
  const { isLookingUp, choose, waitForPlace, search } = usePlace(form);

  const goThere = (position: LatLng) => {
    camera.showOwn(position);
    return choose(position);
  };

  /** The search for the own position may take long, and ends when the user gives another place meanwhile. */
  const giveUpOwn = () => {
    if (own.tracking === "starting") own.onTracking("off");
  };

  /** Sends the place to the city, which gives the report its number. */
  const tellPlace = async () => {
    const { category, type, place, address } = form.values;
    if (!category || type === null || !place || !address)
      return setAlert({ alert: t.text("FILLING_ADD_LOCATION_ERROR", "alerts") });
    const { latitude: lat, longitude: lng } = place;
    const report = { categoryId: category.id, typeId: type, lat, lng, address };
    const { data: id, problem } = await register(t, report);
    if (problem) return Common.setAlert({ alert: problem.alert });
    form.set({ id });
    form.go("pictures");
  };

  return (
    <>
      <PlaceSearch
        {...search}
        onType={() => {
          giveUpOwn();
          search.onType();
        }}
        onChoose={goThere}
      />
      <View style={sharedStyles.container}>
        <MapView
          {...map}
          style={StyleSheet.absoluteFill}
          label={t.text("select_location")}
          markers={place ? [placeMarker(place, address)] : []}
          onPress={(touched) => {
            // The button was tapped for another place.
            dropWaitingTaps();
            giveUpOwn();
            choose(touched);
          }}
        />
        <PickedAddress address={address} isLookingUp={isLookingUp} />
        <MapColumn bottom={130}>
          <MapTypeButton {...type} />
          <OwnLocationButton {...own} onPosition={goThere} onServiceOff={() => sayLocationIsOff(name)} />
          <ZoomButtons zoom={camera.zoom} />
        </MapColumn>
        <PlaceNext waitForPlace={waitForPlace} onNext={() => form.send(tellPlace)} isBusy={form.isSending} />
      </View>
    </>
  );
}
