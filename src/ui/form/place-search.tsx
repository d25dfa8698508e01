import { pictures } from "@assets/pictures";
import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import type { Place } from "@/services/location";
import type { LatLng } from "../map";
import { useScreen } from "../screen/use-screen";
import { AddressField } from "./address-field";
import { OptionRow } from "./option-row";
import type { Lookup, usePlace } from "./use-place";

type Search = ReturnType<typeof usePlace>["search"];

interface Props extends Search {
  onChoose: (place: LatLng) => Lookup;
}

/** Above a map on which a place is picked: it can be given as an address too. */
export function PlaceSearch({ isSearching, onType, onSearch, onChoose }: Props) {
  const { t } = useLang("fillings");
  const { setAlert } = useScreen();
  const [text, setText] = useState("");
  const [found, setFound] = useState<readonly Place[]>([]);

  const choose = ({ lat, lng }: Place) => {
    Keyboard.dismiss();
    setText("");
    setFound([]);
    return onChoose({ latitude: Number(lat), longitude: Number(lng) });
  };
  const search = (typed: string) => {
    const wanted = typed.trim();
    // If nothing was found, the user may try again.
    if (wanted === text && found.length > 0) return;
    setText(wanted);
    setFound([]);
    if (!wanted) return;
    onSearch(wanted, ({ places = [], message }) => {
      if (message) setAlert({ alert: t.text(message, "alerts") });
      const [only, ...others] = places;
      if (only && others.length === 0) return choose(only);
      setFound(places);
      return false;
    });
  };
  return (
    <>
      <View style={styles.field}>
        <AddressField
          icon="common/search"
          value={text}
          placeholder={t.text("enter_address")}
          isProcessing={isSearching}
          onType={onType}
          onChange={search}
        />
      </View>
      {found.length > 0 && (
        <ScrollView style={styles.found} keyboardShouldPersistTaps="handled">
          {found.map((place) => (
            <OptionRow
              key={`${place.lat} ${place.lng}`}
              icon={pictures["common/location"]}
              name={place.address}
              onPress={() => choose(place)}
            />
          ))}
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: 20, paddingBottom: 5 },
  found: { flexGrow: 0, maxHeight: "50%" },
});
