import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { SwitchRow } from "@/ui/form/switch-row";
import { Icon } from "@/ui/icon";
import { useOpened } from "@/ui/pages";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { Hidden } from "./points";

const layers = [
  { word: "Przystanki", layer: "stops", icon: "transport/stops", place: "up" },
  { word: "Autobusy", layer: "buses", icon: "transport/bus", place: "middle" },
  { word: "Tramwaje", layer: "trams", icon: "transport/tram", place: "down" },
] as const;

interface Props {
  hidden: Hidden;
  onApply: (hidden: Hidden) => void;
}

/** Chooses what the live map shows. Nothing applies before a button is pressed. */
export function MapFilters({ hidden, onApply }: Props) {
  const { t } = useLang("transport");
  const { back } = useOpened();
  const [chosen, setChosen] = useState(hidden);
  if (Common.consoleOptions.logRendersToConsole)
    for (const step of ["create", "render"]) console.log(step, "BusStopsFilters");
  const apply = (wanted: Hidden) => {
    onApply(wanted);
    back();
  };
  return (
    <View style={[sharedStyles.container, styles.page]}>
      <ScrollView>
        <Text kind="heading" style={styles.heading}>
          {t.text("show_hide_on_map")}
        </Text>
        {layers.map(({ word, layer, icon, place }) => (
          <SwitchRow
            key={layer}
            mode={place}
            icon={<Icon picture={icon} style={styles.icon} />}
            text={t.word("bus_filter_names", word)}
            checked={!chosen[layer]}
            onChange={() => setChosen({ ...chosen, [layer]: !chosen[layer] })}
          />
        ))}
      </ScrollView>
      <AppButton text={t.text("filters_apply")} onPress={() => apply(chosen)} />
      <AppButton text={t.text("filters_clear")} mode="framed" onPress={() => apply({})} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 20, gap: 10 },
  icon: { width: 24, height: 24 },
  heading: { paddingVertical: 14 },
});
