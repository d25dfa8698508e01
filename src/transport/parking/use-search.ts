import { useCallback, useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { useLang } from "@/services/context";
import { getCoordsByAddressOSM } from "@/services/location";
import { addRecent, getRecent } from "@/services/recent";
import { text } from "@/services/replies";
import { useLookup } from "@/ui/form/use-lookup";
import type { LatLng } from "@/ui/map";
import { isInterrupted } from "@/ui/screen/in-front";
import { useScreen } from "@/ui/screen/use-screen";

const KEY = "ParkingPlacesSearchHistory";

export interface FoundAddress {
  address: string;
  location: LatLng;
}

/** Searches for a street or an address. The list of places follows each letter; the map moves when the field is left. */
export function useSearch(onFound: (place: LatLng) => void) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const field = useRef<TextInput>(null);
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState("");
  const { seeking, seek, cancel } = useLookup<"text">();
  /** Cleared when something else is typed. */
  const [found, setFound] = useState<FoundAddress>();
  const { history, remember } = useHistory();
  /** The search was closed, or a place was chosen: the map must not move to the typed address any more. */
  const hasLeft = useRef(false);

  const lookUp = async (typed: string) => {
    const address = typed.trim();
    if (!address || hasLeft.current || isInterrupted()) return;
    const place = await seek("text", (options) =>
      getCoordsByAddressOSM(`Poland, Morvik, ${address}`, false, options).catch(() => null),
    );
    if (place === undefined) return;
    if (place === false) return setAlert({ alert: t.text("ADDRESS_NOT_FOUND") });
    if (!place) return setAlert({ alert: t.text("PARKING_THINGSBOARD_GEOCODE_NETWORK_FAILED_ERROR") });
    const location = { latitude: Number(place.lat), longitude: Number(place.lng) };
    setFound({ address, location });
    onFound(location);
    remember(address).catch(() => {});
  };
  const leave = useCallback(() => {
    hasLeft.current = true;
    setOpen(false);
    cancel();
    field.current?.blur();
  }, [cancel]);
  const type = (typed: string) => {
    setText(typed);
    if (typed.trim() !== found?.address) setFound(undefined);
  };
  return {
    field,
    isOpen,
    text,
    found,
    type,
    isLooking: seeking === "text",
    history,
    lookUp,
    begin: () => {
      hasLeft.current = false;
      setOpen(true);
    },
    leave,
    /** Repeats an earlier search. */
    repeat: (address: string) => {
      field.current?.blur();
      type(address);
      lookUp(address);
    },
  };
}

export type Search = ReturnType<typeof useSearch>;

function useHistory() {
  const [history, setHistory] = useState<readonly string[]>([]);
  useEffect(() => {
    earlier().then(setHistory);
  }, []);
  const remember = async (address: string) =>
    setHistory(await addRecent(KEY, address, await earlier(), String));
  return { history, remember };
}

const earlier = () => getRecent(KEY, text);
