import { pictures } from "@assets/pictures";
import { useEffect, useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { say } from "@/services/say";
import { AppButton } from "@/ui/button/app-button";
import { AddressField } from "@/ui/form/address-field";
import { OptionRow } from "@/ui/form/option-row";
import { useLookup } from "@/ui/form/use-lookup";
import { Pages } from "@/ui/pages";
import { useCaption } from "@/ui/screen/captions";
import { isInterrupted } from "@/ui/screen/in-front";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import type { LocatedAddress } from "./address";
import { getAddressHistory, savePresetAddress } from "./history";
import { LocationPicker } from "./location-picker";
import { getCoordsByAddress, getCoordsByCurrentLocation } from "./places";
import { History } from "./rows";

interface Props {
  isWork: boolean;
  onSaved: () => void;
}

/** Sets the address of home or work: typed, found by the phone, picked on the map, or chosen from earlier ones. */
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
          <AddressField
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
            <OptionRow
              key={`${candidate.coords.lat} ${candidate.coords.lng}`}
              icon={pictures["common/location"]}
              name={candidate.address}
              hasArrow
              onPress={() => picker.choose(candidate)}
            />
          ))}
          {candidates.length === 0 && (
            <>
              <OptionRow
                icon={pictures["map/locate"]}
                name={t.text("current_location")}
                value={own?.address}
                isProcessing={seeking === "own"}
                onPress={picker.chooseOwn}
              />
              <OptionRow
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
            onPressInstant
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
 * What was typed, found and chosen. Choosing a place cancels the search for the typed text. If that search fails
 * while the map covers the field, the message waits until the map is closed.
 */
function usePicker({ isCovered }: { isCovered: boolean }) {
  const { name } = useScreen();
  const [text, setText] = useState("");
  const [place, setPlace] = useState<LocatedAddress>();
  const [isTyping, setTyping] = useState(false);
  const [own, setOwn] = useState<LocatedAddress>();
  const [candidates, setCandidates] = useState<readonly LocatedAddress[]>([]);
  const { seeking, seek, cancel } = useLookup<"text" | "own">();
  const [choices, setChoices] = useState(0);
  const [pendingAlert, setPendingAlert] = useState<AlertKey>();
  useEffect(() => {
    if (isCovered || !pendingAlert) return;
    say(pendingAlert, { whenFocused: name });
    setPendingAlert(undefined);
  }, [isCovered, pendingAlert, name]);

  const choose = (chosen: LocatedAddress) => {
    Keyboard.dismiss();
    cancel();
    setPendingAlert(undefined);
    setCandidates([]);
    setTyping(false);
    setText(chosen.address);
    setPlace(chosen);
    setChoices((count) => count + 1);
  };
  const search = async (wanted: string) => {
    if (!wanted || seeking) return;
    const found = await seek("text", (options) => getCoordsByAddress(wanted, options));
    if (!found) return;
    setCandidates(found.places ?? []);
    setPendingAlert(found.alert);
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
      // Typing cancels the search for the own position, which may take long.
      if (seeking === "own") cancel();
      setTyping(true);
    },
    /** Called when the map is closed without picking a place: then the typed text counts. */
    lookUp: () => !place && candidates.length === 0 && search(text),
    async leave(typed: string, isForRow = false) {
      const wanted = typed.trim();
      setTyping(false);
      if (seeking === "text" || (place && wanted === place.address)) return;
      setText(wanted);
      setPlace(undefined);
      setCandidates([]);
      if (!isForRow && !isCovered && !isInterrupted()) await search(wanted);
    },
    async chooseOwn() {
      if (own) return choose(own);
      if (seeking === "own") return;
      const found = await seek("own", (options) => getCoordsByCurrentLocation(name, options));
      if (!found) return;
      const { places: [place] = [], alert } = found;
      setPendingAlert(alert);
      if (!place) return;
      setOwn(place);
      choose(place);
    },
  };
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", paddingHorizontal: 20, paddingTop: 6 },
  save: { paddingHorizontal: 20 },
});
