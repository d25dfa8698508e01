import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { findAddress } from "@/services/location";
import { getClusterMarkerImages } from "@/services/markers";
import type { Form } from "@/ui/form";
import { type LatLng, MapTypeButton, MapView, OwnLocationButton, ZoomButtons } from "@/ui/map";
import { PickedAddress } from "@/ui/picked-address";
import { useScreen } from "@/ui/screen/use-screen";
import { NextButton } from "@/ui/step-page";
import { LayoutStyles } from "@/ui/styles";
import { sayLocationIsOff } from "../messages";
import type { Report } from "./report";
import { register } from "./sending";
import type { StepProps } from "./wizard";

export function PlaceStep({ form, controls, goTo }: StepProps) {
  const { t } = useLang("fillings");
  const { name, setAlert } = useScreen();
  const { point, address } = form.values;
  const { camera, map, type, own } = controls;
  const { isLookingUp, locate } = useAddress(form);

  const goThere = (position: LatLng) => {
    camera.showOwn(position);
    locate(position);
  };

  /** The server gets the place, and gives the report its number. */
  const tellPlace = async () => {
    const { category, type, point, address } = form.values;
    if (!category || type === null || !point || !address)
      return setAlert({ alert: t.text("FILLING_ADD_LOCATION_ERROR", "alerts") });
    const { latitude: lat, longitude: lng } = point;
    const place = { categoryId: category.id, typeId: type, lat, lng, address };
    const { data: id, problem } = await register(t, place);
    if (problem) return Common.setAlert({ alert: problem.alert });
    form.set({ id });
    goTo("pictures");
  };

  /** The address may not have come when the map was touched. */
  const goOn = async () => {
    if (!point || address || (await locate(point))) await form.send(tellPlace);
  };

  return (
    <>
      <MapView
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("select_location")}
        markers={point ? [markerAt(point, address)] : []}
        onPress={locate}
      />
      <PickedAddress address={address} isLookingUp={isLookingUp} />
      <MapTypeButton {...type} style={{ bottom: 295 }} />
      <OwnLocationButton
        {...own}
        onPosition={goThere}
        onServiceOff={() => sayLocationIsOff(name)}
        style={{ bottom: 235 }}
      />
      <ZoomButtons zoom={camera.zoom} bottom={130} />
      <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>
        <NextButton
          key={point && `${point.latitude} ${point.longitude}`}
          onNext={goOn}
          isBusy={form.isSending || isLookingUp}
        />
      </View>
    </>
  );
}

/** The address of the point that was touched last. A point outside the city isn't taken. */
function useAddress(form: Form<Report>) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const [isLookingUp, setLookingUp] = useState(false);

  /** Whether the geocoder knows the point, and no other one was touched meanwhile. */
  const locate = async (point: LatLng) => {
    // The city is being told of the last one.
    if (form.isSending) return false;
    form.set({ point, address: "" });
    setLookingUp(true);
    const { address = "", message, isOutside } = await findAddress(point);
    if (point !== form.values.point) return false;
    form.set(isOutside ? { point: null } : { address });
    setLookingUp(false);
    if (message) setAlert({ alert: t.text(message) });
    return !message;
  };

  /** The person had left before the address came. */
  const makeUp = useEffectEvent(() => {
    const { point, address } = form.values;
    if (point && !address) locate(point);
  });
  useEffect(() => makeUp(), []);
  return { isLookingUp, locate };
}

const markerAt = (coordinate: LatLng, label: string) => ({
  id: "place",
  coordinate,
  pictures: [{ source: getClusterMarkerImages(true) }],
  label,
});

const styles = StyleSheet.create({
  foot: { position: "absolute", bottom: 8 },
});
