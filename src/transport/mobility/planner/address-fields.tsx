import { useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { GeoAddress } from "./address-field";
import type { End, Plan } from "./store";

/** The two fields of a trip, from top to bottom. */
export function AddressFields({ plan }: { plan: Plan }) {
  const { t } = useLang("transport");
  const state = useSyncExternalStore(plan.subscribe, () => plan.state);
  const { isReversed } = state;
  const placeholders = isReversed
    ? ({ from: "where_drive", to: "enter_address" } as const)
    : ({ from: "current_location", to: "where_drive" } as const);
  const field = (end: End) => {
    const { place, seeking, choices } = state[end];
    return (
      <GeoAddress
        key={`${end} ${choices}`}
        icon={end === "from" ? "map/locate" : "common/location"}
        iconAction={
          end === "from"
            ? { label: t.text("current_location"), onPress: () => plan.chooseOwn("from") }
            : undefined
        }
        value={place.address}
        placeholder={t.text(placeholders[end])}
        isProcessing={Boolean(seeking)}
        mayType={seeking === "own"}
        onFocus={() => plan.enter(end)}
        onChange={(text, isForRow) => plan.leave(end, text, isForRow)}
      />
    );
  };
  return (
    <View style={styles.row}>
      {/* Turning the trip around only swaps the fields' places on the screen, so that the typed text stays. */}
      <View style={styles.fields}>
        {isReversed ? [field("to"), field("from")] : [field("from"), field("to")]}
      </View>
      <View style={styles.turn}>
        <IconButton icon="transport/direction" label={t.text("change_dir")} onPress={plan.turnAround} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 6,
    paddingLeft: 20,
    paddingRight: 8,
    paddingTop: 4,
  },
  fields: { flex: 1 },
  turn: { height: 75, justifyContent: "center" },
});
