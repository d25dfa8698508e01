import { useState } from "react";
import { View } from "react-native";
import { settings } from "@/common";
import { useLang } from "@/services/context";
import { ThemedDropdown } from "@/ui/dropdown";
import { LayoutStyles } from "@/ui/styles";
import type { AirBlock } from "../forecast";
import { AirQualityPanel } from "./panel";
import { readingOf } from "./reading";

const [first = ""] = settings.airStations;

/** The air at the station that the person chooses. */
export function StationAir({ air }: { air: AirBlock }) {
  const { t } = useLang("weather");
  const [chosen, choose] = useState<string>();
  return (
    <View>
      <AirQualityPanel reading={readingOf(air, chosen ?? first)} />
      <View style={LayoutStyles.get().fieldsContainer}>
        <ThemedDropdown
          label={t.text("select_district")}
          data={settings.airStations.map((value) => ({ value }))}
          selected={chosen}
          itemCount={6}
          onChangeText={choose}
        />
      </View>
    </View>
  );
}
