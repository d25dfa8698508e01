import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { useLang } from "@/services/context";
import { Dropdown } from "@/ui/dropdown";
import { LayoutStyles } from "@/ui/styles";
import type { AirBlock } from "../forecast";
import { AirQualityPanel } from "./panel";
import { readingOf } from "./reading";

const [first = ""] = settings.airStations;

/** The air at a station that the user chooses. */
export function StationAir({ air }: { air: AirBlock }) {
  const { t } = useLang("weather");
  const [chosen, choose] = useState<string>();
  return (
    <View style={styles.station}>
      <AirQualityPanel reading={readingOf(air, chosen ?? first)} />
      <View style={LayoutStyles.get().fieldsContainer}>
        <Dropdown
          label={t.text("select_district")}
          entries={settings.airStations}
          textOf={String}
          chosen={chosen}
          itemCount={6}
          onChoose={choose}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ station: { gap: 12 } });
