import { useEffect, useEffectEvent, useRef } from "react";
import { useLang } from "@/services/context";
import { findAddress, findPlaces } from "@/services/location";
import { dropWaitingTaps } from "../button/double-tap";
import type { LatLng } from "../map";
import { useScreen } from "../screen/use-screen";
import type { Form } from ".";
import { useLookup } from "./use-lookup";

interface PlaceValues {
  place: LatLng | null;
  /** Empty until it is known. */
  address: string;
}

/** Gives true for a place with an address, false once the user has read why there is none, and nothing if it was given up. */
export type Lookup = Promise<boolean | undefined>;
type FoundPlaces = Awaited<ReturnType<typeof findPlaces>>;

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

  /** Of what the user gave last. */
  const lookup = useRef<Lookup>(undefined);
  const follow = async (begun: Lookup) => {
    lookup.current = begun;
    const isFound = await begun;
    // The user has just read why. "Next", tapped before that, would say once more that a place is missing.
    if (isFound === false) dropWaitingTaps();
    return isFound;
  };

  const findAddressOf = async (place: LatLng) => {
    // The chosen place was sent.
    if (form.isResting) return;
    form.set({ place, address: "" });
    const found = await seek("place", () => findAddress(place, withoutAddress));
    if (!found) return;
    const { address = "", message, isOutside } = found;
    form.set(isOutside ? { place: null } : { address });
    if (message) setAlert({ alert: t.text(message) });
    return !message;
  };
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
    /**
     * Waits for what is being looked up, and asks again for an address that didn't come. Gives true if nothing was given at
     * all: what is missing is said by the form.
     */
    async waitForPlace() {
      const { place, address } = form.values;
      if (seeking) return lookup.current;
      return !place || address !== "" || choose(place);
    },
    /** For `PlaceSearch`. */
    search: {
      isSearching: seeking === "text",
      onType: forget,
      /** Hands over what was found. If the map was touched before the field is left, that counts. */
      onSearch(typed: string, take: (found: FoundPlaces) => Lookup | false) {
        if (form.values.place) return;
        const search = seek("text", (options) => findPlaces(typed, options));
        follow(search.then((found) => found && take(found)));
      },
    },
  };
}
