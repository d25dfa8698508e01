import { pictures } from "@assets/pictures";
import { pictures as signs } from "@assets/pictures/mobility";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { OptionRow } from "@/ui/form/option-row";
import { Text } from "@/ui/text";
import type { LocatedAddress } from "./address";
import { getPresetAddress } from "./history";

interface HomeWorkProps {
  isWork: boolean;
  onChoose: (place: LocatedAddress) => void;
  onEdit: () => void;
}

/** Sets the place to home or work with one tap, once the address is saved. */
export function HomeWorkAddress({ isWork, onChoose, onEdit }: HomeWorkProps) {
  const { t } = useLang("transport");
  const common = useLang("common").t;
  const [place, setPlace] = useState<LocatedAddress | false>();
  useEffect(() => {
    let isWanted = true;
    getPresetAddress(isWork).then((saved) => isWanted && setPlace(saved ?? false));
    return () => {
      isWanted = false;
    };
  }, [isWork]);
  const name = t.text(isWork ? "work" : "home");
  return (
    <OptionRow
      icon={isWork ? signs["sign/work"] : pictures["common/house"]}
      name={name}
      value={place ? place.address : place === false ? t.text("touch_to_change") : " "}
      onPress={async () => {
        // The tap may come before the storage has been read.
        const saved = place ?? (await getPresetAddress(isWork));
        if (saved) onChoose(saved);
        else onEdit();
      }}
    >
      <IconButton icon="common/edit" label={`${common.text("edit")}: ${name}`} onPress={onEdit} />
    </OptionRow>
  );
}

interface HistoryProps {
  /** Called once. The newest place comes first. */
  load: () => Promise<readonly LocatedAddress[]>;
  onChoose: (place: LocatedAddress) => void;
}

/** Places that were chosen before. */
export function History({ load, onChoose }: HistoryProps) {
  const { t } = useLang("transport");
  const [places, setPlaces] = useState<readonly LocatedAddress[]>([]);
  useEffect(() => {
    let isWanted = true;
    load().then((known) => isWanted && setPlaces(known));
    return () => {
      isWanted = false;
    };
  }, [load]);
  if (places.length === 0) return null;
  return (
    <>
      <Text kind="heading" style={styles.heading}>{`${t.text("search_history")}:`}</Text>
      {places.map((place) => (
        <OptionRow
          key={place.address}
          icon={signs["sign/history"]}
          name={place.address}
          onPress={() => onChoose(place)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: 20, paddingBottom: 6, paddingHorizontal: 20 },
});
