import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { AppButton } from "../button/app-button";
import { byDirection, byQuarter, Sheet, type SheetHandle, SheetHead, SheetScroll } from "../sheet";
import { Text } from "../text";
import { State } from "./state";

const rows = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);

export function Sheets() {
  const sheet = useRef<SheetHandle>(null);
  const [left, setLeft] = useState("");
  return (
    <>
      <State name="shows a strip, opens, and can be pulled higher">
        <View style={styles.screen}>
          <View style={styles.commands}>
            <Command text="Open" onPress={() => sheet.current?.open()} />
            <Command text="Fold" onPress={() => sheet.current?.fold({ atOnce: true })} />
          </View>
          <Line text={left} />
          <Sheet
            ref={sheet}
            label="Partner"
            lowest={69}
            open={300}
            settle={byQuarter}
            onRest={(height, isOpen) => setLeft(`${isOpen ? "open" : "folded"} at ${height}`)}
          >
            {rows.slice(0, 15).map((row) => (
              <Line key={row} text={row} />
            ))}
          </Sheet>
        </View>
      </State>
      <State name="begins with all of its head, and can be pushed away">
        <View style={styles.screen}>
          <Sheet label="Bicycle" lowest={0} start={60} settle={byDirection}>
            <SheetHead>
              <Line text="Bicycle" />
              <Command text="Rent" onPress={() => {}} />
            </SheetHead>
            <Line text="What it costs" />
          </Sheet>
        </View>
      </State>
      <State name="begins half open, with a list in it">
        <View style={styles.screen}>
          <Sheet label="Stop" lowest={85} start={200} settle={byDirection}>
            <Line text="Plac Latarni" />
            <FlatList
              style={styles.list}
              data={rows}
              renderScrollComponent={(props) => <SheetScroll {...props} />}
              renderItem={({ item }) => <Command text={item} onPress={() => {}} />}
            />
          </Sheet>
        </View>
      </State>
    </>
  );
}

function Line({ text }: { text: string }) {
  return (
    <Text colour="light" style={styles.line}>
      {text}
    </Text>
  );
}

const Command = (props: { text: string; onPress: () => void }) => (
  <AppButton mode="framed.little" style={styles.command} onPressInstant {...props} />
);

const styles = StyleSheet.create({
  screen: { height: 450, marginHorizontal: -20, borderWidth: 1, borderColor: "#888888" },
  commands: { flexDirection: "row" },
  command: { flex: 1 },
  line: { padding: 10 },
  list: { height: 340 },
});
