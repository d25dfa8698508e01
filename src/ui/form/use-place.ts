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
 * The place that was touched last on a form's map, and its address. One outside the city isn't taken. `withoutAddress` says
 * what becomes of one that has none.
 */
export function usePlace(
  form: Pick<Form<Place>, "values" | "set" | "isSending">,
  withoutAddress?: Parameters<typeof findAddress>[1],
) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const [isLookingUp, setLookingUp] = useState(false);

  /** Whether the place has an address, and no other one was touched meanwhile. */
  const choose = async (place: LatLng) => {
    // The city is being told of the last one.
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

  /** The person had left before the address came. */
  const makeUp = useEffectEvent(() => {
    const { place, address } = form.values;
    if (place && !address) choose(place);
  });
  useEffect(() => makeUp(), []);
  return { isLookingUp, choose };
}
