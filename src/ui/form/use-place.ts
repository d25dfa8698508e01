import { useEffect, useEffectEvent, useState } from "react";
import { useLang } from "@/services/context";
import { findAddress } from "@/services/location";
import type { LatLng } from "../map";
import { useScreen } from "../screen/use-screen";
import type { Form } from ".";

interface Place {
  place: LatLng | null;
  /** Empty until it is known. */
  address: string;
}

/**
 * The place that was touched last on a form's map, and its address. A place outside the city is refused; `withoutAddress`
 * says what to do with one that has no address.
 */
export function usePlace(
  form: Pick<Form<Place>, "values" | "set" | "isSending">,
  withoutAddress?: Parameters<typeof findAddress>[1],
) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const [isLookingUp, setLookingUp] = useState(false);

  /** Returns whether the place has an address and is still the one that was touched last. */
  const choose = async (place: LatLng) => {
    // The chosen place is being sent.
    if (form.isSending) return false;
    form.set({ place, address: "" });
    setLookingUp(true);
    const { address = "", message, isOutside } = await findAddress(place, withoutAddress);
    if (place !== form.values.place) return false;
    form.set(isOutside ? { place: null } : { address });
    setLookingUp(false);
    if (message) setAlert({ alert: t.text(message) });
    return !message;
  };

  /** The user left the form before the address came. */
  const findMissingAddress = useEffectEvent(() => {
    const { place, address } = form.values;
    if (place && !address) choose(place);
  });
  useEffect(() => findMissingAddress(), []);
  return { isLookingUp, choose };
}
