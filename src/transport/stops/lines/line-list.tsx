import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { NightCity } from "@/transport/section";
import { Awaited } from "@/ui/answer/awaited";
import { useAnswer } from "@/ui/answer/use-answer";
import { Card } from "@/ui/list/card";
import { EDGE, sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { Text } from "@/ui/text";
import { Band } from "../band";
import { Empty } from "../empty";
import { allLines, lineWithTrips, searchLines, UNKNOWN } from "../queries";
import type { Agency, Id, Line } from "../records";
import { Search } from "../search";
import { VehicleIcon } from "../signs";
import { useReturn } from "../use-return";
import { useOpening } from "../use-views";

/** All lines of the city, by operator and type of vehicle. */
export function LineList() {
  const answer = useAnswer(allLines);
  useReturn(answer);
  return (
    <Awaited answer={answer} waiting={<NightCity />}>
      {(all) => <Lines {...all} />}
    </Awaited>
  );
}

function Lines({ lines, agencies }: { lines: Line[]; agencies: Agency[] }) {
  const opening = useOpening();
  const [agency, setAgency] = useState<string>();
  const openLine = (id: Id) =>
    opening(lineWithTrips(id), (route, views) => [...views, { kind: "line", route }]);
  const groups = groupsOf(
    lines,
    [...agencies, UNKNOWN].filter(({ id }) => !agency || isSameId(id, agency)),
  );
  return (
    <View style={sharedStyles.container}>
      <TabStrip
        tabs={agencies.map(({ id, name }) => ({ key: String(id), title: name }))}
        chosen={agency}
        onChoose={(id) => setAgency(id === agency ? undefined : id)}
      />
      <Search
        question={searchLines}
        keep={({ agencies: own }) => !agency || isSameId(own, agency)}
        renderIcon={({ type }) => <VehicleIcon type={type === "TRAM" ? type : undefined} />}
        onOpen={openLine}
      >
        <FlatList
          data={groups}
          keyExtractor={({ agency, kind }) => `${agency.id} ${kind}`}
          renderItem={({ item }) => <LineGroup {...item} onOpen={openLine} />}
          ListEmptyComponent={Empty}
        />
      </Search>
    </View>
  );
}

const kinds = ["buses", "trolleybuses", "trams"] as const;
type Kind = (typeof kinds)[number];
const kindOf = ({ type }: Line): Kind =>
  type === "TB" ? "trolleybuses" : type === "TRAM" ? "trams" : "buses";

interface Group {
  agency: Agency;
  kind: Kind;
  lines: Line[];
}

const groupsOf = (lines: readonly Line[], agencies: readonly Agency[]): Group[] =>
  agencies
    .flatMap((agency) =>
      kinds.map((kind) => ({
        agency,
        kind,
        lines: lines.filter((line) => isSameId(line.agency_id, agency.id) && kindOf(line) === kind),
      })),
    )
    .filter((group) => group.lines.length > 0);

function LineGroup({ agency, kind, lines, onOpen }: Group & { onOpen: (id: Id) => void }) {
  const { t } = useLang("transport");
  return (
    <View>
      <Band>
        <VehicleIcon type={lines[0]?.type} />
        <Text kind="strong" role="heading">
          {t.text(kind)}
        </Text>
        <Text kind="small" style={styles.agency}>
          {agency.name}
        </Text>
      </Band>
      <View style={styles.lines}>
        {lines.map(({ id, short_name }) => (
          <View key={id} style={styles.quarter}>
            <Card role="button" onPress={() => onOpen(id)} style={styles.line}>
              <Text kind="strong">{short_name}</Text>
            </Card>
          </View>
        ))}
      </View>
    </View>
  );
}

/** Around each line. */
const AIR = 4;

const styles = StyleSheet.create({
  agency: { flex: 1, textAlign: "right" },
  lines: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: EDGE - AIR, paddingVertical: 8 },
  quarter: { width: "25%", padding: AIR },
  line: { minHeight: 46, alignItems: "center", justifyContent: "center", borderRadius: 8 },
});
