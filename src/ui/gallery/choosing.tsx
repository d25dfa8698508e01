import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { AppButton } from "../button/app-button";
import { Dropdown } from "../dropdown";
import { Icon } from "../icon";
import { SlidingFilterPanel } from "../list/sliding-filter-panel";
import { Modes } from "../modes";
import { TabStrip } from "../tab-strip";
import { Text } from "../text";
import { districts } from "./samples";
import { State } from "./state";

const months = ["Styczeń", "Luty", "Marzec", "Kwiecień", "Maj", "Czerwiec", "Lipiec", "Sierpień"];

export function Tabs() {
  const [month, setMonth] = useState(5);
  const [mode, setMode] = useState("map");
  return (
    <>
      <State name="more than fit, the sixth chosen">
        <TabStrip tabs={months.map((title, key) => ({ key, title }))} chosen={month} onChoose={setMonth} />
        <AppButton mode="framed.little" text="First" onPressInstant onPress={() => setMonth(0)} />
      </State>
      <State name="ways to look at the same">
        <Modes
          modes={[
            { key: "map", title: "Mapa" },
            { key: "list", title: "Lista" },
          ]}
          chosen={mode}
          onChoose={setMode}
        />
      </State>
    </>
  );
}

export function Dropdowns() {
  const { buttonColors } = useCurrentTheme().themeStyles;
  const [district, setDistrict] = useState<string>();
  const icon = (
    <Icon
      picture="common/location"
      style={{ width: 20, height: 20 }}
      tintColor={buttonColors.iconsSafeWhite}
    />
  );
  const choice = { entries: districts, textOf: String, chosen: district, onChoose: setDistrict };
  return (
    <State name="nothing selected, with icons, without a label">
      <Dropdown {...choice} label="Dzielnica" />
      <Dropdown {...choice} iconOf={(one) => one !== districts[0] && icon} itemCount={5} />
      <Dropdown {...choice} chosen={undefined} />
    </State>
  );
}

export function Filters() {
  const { shapes } = useCurrentTheme().themeStyles;
  const [district, setDistrict] = useState<string>();
  const [commands, setCommands] = useState({ shut: 3, open: 5 });
  const [events, setEvents] = useState<string[]>([]);
  const note = (event: string) => () => setEvents((before) => [...before, event]);
  return (
    <View style={styles.screen}>
      <View style={styles.row}>
        <AppButton
          mode="framed.little"
          style={styles.command}
          text="Open"
          onPressInstant
          onPress={() => setCommands({ ...commands, open: commands.open + 1 })}
        />
        <AppButton
          mode="framed.little"
          style={styles.command}
          text="Shut"
          onPressInstant
          onPress={() => setCommands({ ...commands, shut: commands.shut + 1 })}
        />
      </View>
      <Text role="log" colour="light" style={styles.log}>
        {events.join(" ")}
      </Text>
      <SlidingFilterPanel
        offsetTop={100}
        handlerHeight={20}
        containerMaximumHeight={475}
        containerHeightReset={commands.shut}
        containerHeightSetMax={commands.open}
        onUp={note("up")}
        onDown={note("down")}
      >
        <View style={[styles.form, { backgroundColor: shapes.backgroundColor }]}>
          <Dropdown
            entries={districts}
            textOf={String}
            chosen={district}
            label="Dzielnica"
            onChoose={setDistrict}
          />
        </View>
      </SlidingFilterPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { height: 620, marginHorizontal: -20 },
  row: { flexDirection: "row", marginBottom: 10 },
  command: { flex: 1 },
  log: { textAlign: "center" },
  form: { flex: 1, justifyContent: "flex-end", padding: 20, overflow: "hidden" },
});
