import { useEffect, useEffectEvent, useRef } from "react";
import { useLang } from "@/services/context";
import { findAddress, findPlaces } from "@/services/location";
import type { LatLng } from "../map";
import { useScreen } from "../screen/use-screen";
import type { Form } from ".";
import { useLookup } from "./use-lookup";

interface PlaceValues {
  place: LatLng | null;
  /** Empty until it is known. */
  address: string;
}

/**
 * The place of a form, touched on a map or typed, and its address: what the user did last counts. A place outside the city is
 * refused; `withoutAddress` says what to do with one that has no address.
 */
export function usePlace(
  form: Pick<Form<PlaceValues>, "values" | "set" | "isResting">,
  withoutAddress?: Parameters<typeof findAddress>[1],
) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const { seeking, seek, cancel } = useLookup<"text" | "place">();

  /** What is being looked up: the typed text and its place, or the address of a place. */
  const lookup = useRef<Promise<unknown>>(undefined);
  const follow = <Found>(begun: Promise<Found>) => {
    const followed = begun.finally(() => {
      if (lookup.current === followed) lookup.current = undefined;
    });
    lookup.current = followed;
    return followed;
  };

  const findAddressOf = async (place: LatLng) => {
    // The chosen place was sent.
    if (form.isResting) return false;
    form.set({ place, address: "" });
    const found = await seek("place", () => findAddress(place, withoutAddress));
    if (!found) return false;
    const { address = "", message, isOutside } = found;
    form.set(isOutside ? { place: null } : { address });
    if (message) setAlert({ alert: t.text(message) });
    return !message;
  };
  /** Returns whether the place has an address and is still the one that was chosen last. */
  const choose = (place: LatLng) => follow(findAddressOf(place));

  /** The user gives another place. */
  const forget = () => {
    if (form.isResting) return;
    cancel();
    // Each letter of an address comes here, and a change draws the whole form and its map anew.
    if (form.values.place) form.set({ place: null, address: "" });
  };

  /** The user left the form before the address came. */
  const findMissingAddress = useEffectEvent(() => {
    const { place, address } = form.values;
    if (place && !address) choose(place);
  });
  useEffect(() => findMissingAddress(), []);
  return {
    isLookingUp: seeking === "place",
    choose,
    /** Waits for what is being looked up. Returns false if no address was found: then the user sees why. */
    async settle() {
      if (!lookup.current) return true;
      await lookup.current;
      return !lookup.current && form.values.address !== "";
    },
    /** For `PlaceSearch`. */
    search: {
      isSearching: seeking === "text",
      onType: forget,
      follow,
      /** If the map was touched before the field is left, that counts. */
      onSearch: async (typed: string) =>
        form.values.place ? undefined : seek("text", (options) => findPlaces(typed, options)),
    },
  };
}
