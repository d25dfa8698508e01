import { pictures } from "@assets/pictures";
import { useEffect, useRef, useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import { say } from "@/services/say";
import { AppButton } from "@/ui/button/app-button";
import { Pages } from "@/ui/pages";
import { useCaption } from "@/ui/screen/captions";
import { isInterrupted } from "@/ui/screen/focus";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import type { LocatedAddress } from "./address";
import { GeoAddress } from "./address-field";
import { getAddressHistory, savePresetAddress } from "./history";
import { LocationPicker } from "./location-picker";
import { type Found, getCoordsByAddress, getCoordsByCurrentLocation } from "./places";
import { History, PlannerOptionRow } from "./rows";

interface Props {
  isWork: boolean;
  onSaved: () => void;
}

/** Where somebody lives or works: typed, found, touched on the map, or saved before. */
export function AddressPicker({ isWork, onSaved }: Props) {
  const { t } = useLang("transport");
  const common = useLang("common").t;
  const [isMapOpen, setMapOpen] = useState(false);
  const picker = usePicker({ isCovered: isMapOpen });
  const { text, place, own, seeking, candidates } = picker;
  const closeMap = () => setMapOpen(false);
  useCaption({ title: isMapOpen ? t.text("onmap_location_Picker_title") : undefined });

  return (
    <Pages>
      <View style={sharedStyles.container}>
        <View style={styles.field}>
          <GeoAddress
            key={picker.choices}
            icon="common/search"
            value={text}
            placeholder={t.text(isWork ? "enter_work_address" : "enter_home_address")}
            isProcessing={seeking === "text"}
            onType={picker.type}
            onChange={picker.leave}
          />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled">
          {candidates.map((candidate) => (
            <PlannerOptionRow
              key={`${candidate.coords.lat} ${candidate.coords.lng}`}
              icon={pictures["common/location"]}
              name={candidate.address}
              hasArrow
              onPress={() => picker.choose(candidate)}
            />
          ))}
          {candidates.length === 0 && (
            <>
              <PlannerOptionRow
                icon={pictures["map/locate"]}
                name={t.text("current_location")}
                value={own?.address}
                isProcessing={seeking === "own"}
                onPress={picker.chooseOwn}
              />
              <PlannerOptionRow
                icon={pictures["transport/map"]}
                name={t.text("pick_on_map")}
                hasArrow
                onPress={() => {
                  Keyboard.dismiss();
                  setMapOpen(true);
                }}
              />
              <History load={getAddressHistory} onChoose={picker.choose} />
            </>
          )}
        </ScrollView>
        {place && (
          <AppButton
            key={place.address}
            text={common.text("save1")}
            onPress={async () => {
              await savePresetAddress(place, isWork);
              onSaved();
            }}
            style={styles.save}
          />
        )}
      </View>
      {isMapOpen && (
        <>
          <Back
            onBack={() => {
              closeMap();
              picker.lookUp();
            }}
          />
          <LocationPicker
            start={own && { latitude: Number(own.coords.lat), longitude: Number(own.coords.lng) }}
            onPick={(picked) => {
              picker.choose(picked);
              closeMap();
            }}
          />
        </>
      )}
    </Pages>
  );
}

/**
 * What has been typed, found and chosen. Whatever is chosen ends the search for what was typed before. That its text
 * wasn't found is said once the map no longer covers the field.
 */
function usePicker({ isCovered }: { isCovered: boolean }) {
  const { name } = useScreen();
  const [text, setText] = useState("");
  const [place, setPlace] = useState<LocatedAddress>();
  const [isTyping, setTyping] = useState(false);
  const [own, setOwn] = useState<LocatedAddress>();
  const [candidates, setCandidates] = useState<readonly LocatedAddress[]>([]);
  const [seeking, setSeeking] = useState<"text" | "own">();
  const [choices, setChoices] = useState(0);
  const sought = useRef<AbortController>(undefined);
  const [untold, setUntold] = useState<AlertKey>();
  useEffect(() => {
    if (isCovered || !untold) return;
    say(untold, { whenFocused: name });
    setUntold(undefined);
  }, [isCovered, untold, name]);
  useEffect(() => () => sought.current?.abort(), []);

  const giveUp = () => {
    sought.current?.abort();
    setSeeking(undefined);
  };
  const choose = (chosen: LocatedAddress) => {
    Keyboard.dismiss();
    giveUp();
    setUntold(undefined);
    setCandidates([]);
    setTyping(false);
    setText(chosen.address);
    setPlace(chosen);
    setChoices((count) => count + 1);
  };
  const seek = async (what: "text" | "own", find: (options: RequestOptions) => Promise<Found>) => {
    sought.current?.abort();
    const search = new AbortController();
    sought.current = search;
    setSeeking(what);
    const { places = [], alert } = await find({ signal: search.signal });
    if (search.signal.aborted) return;
    setSeeking(undefined);
    setUntold(alert);
    return places;
  };
  const search = async (wanted: string) => {
    if (!wanted || seeking) return;
    const found = await seek("text", (options) =>
      getCoordsByAddress(wanted, { onlyBest: false, ...options }),
    );
    if (found) setCandidates(found);
  };
  return {
    text,
    place: isTyping ? undefined : place,
    own,
    candidates,
    seeking,
    choices,
    choose,
    type() {
      // She needn't wait for a phone that doesn't know where it is, and doesn't want its answer any more.
      if (seeking === "own") giveUp();
      setTyping(true);
    },
    /** Whoever comes back from the map without a place means the text. */
    lookUp: () => !place && candidates.length === 0 && search(text),
    async leave(typed: string, isForRow = false) {
      const wanted = typed.trim();
      setTyping(false);
      if (seeking === "text" || (place && wanted === place.address)) return;
      setText(wanted);
      setPlace(undefined);
      setCandidates([]);
      if (!isForRow && !isInterrupted()) await search(wanted);
    },
    async chooseOwn() {
      if (own) return choose(own);
      if (seeking === "own") return;
      const [found] = (await seek("own", (options) => getCoordsByCurrentLocation(name, options))) ?? [];
      if (!found) return;
      setOwn(found);
      choose(found);
    },
  };
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", paddingHorizontal: 20, paddingTop: 6 },
  save: { paddingHorizontal: 20 },
});
