import { FlatList, StyleSheet } from "react-native";
import { Pressable } from "@/ui/button/pressable";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { StopSign } from "../signs";
import { useOpenStop } from "../use-open-stop";
import type { ViewOf } from "../views";

/** The stops behind one entry of a list. */
export function GroupList({ view: { stops } }: { view: ViewOf<"stop group"> }) {
  const { openStop } = useOpenStop();
  return (
    <FlatList
      data={stops}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={styles.list}
      ItemSeparatorComponent={Separator}
      renderItem={({ item: { id, name } }) => (
        <Pressable role="button" onPress={() => openStop(id)} style={styles.row}>
          <StopSign types="" />
          <Text kind="body" style={styles.name}>
            {name}
          </Text>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: EDGE, paddingVertical: 10 },
  row: { minHeight: 54, flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1 },
});
