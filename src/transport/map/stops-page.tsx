import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Soon, useInPage } from "@/transport/section";
import { nameOf, titleOf, useViews, Views, ViewsContext } from "@/transport/stops";
import { sharedStyles } from "@/ui/styles";

export type StopsPageKind = "map" | "lines" | "stops" | "favourites";

/** Stops, lines and vehicles: on the map or as lists, with all that opens from there. */
export default function StopsPage({ kind }: { kind: StopsPageKind }) {
  const [views] = useState(() => new Views());
  return (
    <ViewsContext value={views}>
      <Layers kind={kind} />
    </ViewsContext>
  );
}

function Layers({ kind }: { kind: StopsPageKind }) {
  const { all, isBusy, back } = useViews();
  useInPage({ back, title: titleOf(all), name: nameOf(all) });
  return (
    <View style={sharedStyles.container}>
      <Soon key={kind} />
      {isBusy && <Busy />}
    </View>
  );
}

/** What was chosen is on its way. The back button calls it off. */
const Busy = () => (
  <View style={styles.busy} role="progressbar" aria-busy>
    <ActivityIndicator size={40} color="#ffffff" />
  </View>
);

const styles = StyleSheet.create({
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(128, 128, 128, 0.5)",
    zIndex: 3000,
  },
});
