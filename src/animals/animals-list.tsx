import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { PagedList } from "@/ui/paged-list";
import { useScreen } from "@/ui/screen/use-screen";
import { SlidingFilterPanel } from "@/ui/sliding-filter-panel";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type Animal, badgesOf, type Filter, type Group, inUse, picturesOf } from "./animal";
import { Card, CardSkeleton } from "./card";
import { AnimalFilterForm } from "./filter-form";
import { useAnimals } from "./queries";

/** The animals of one group, and a panel to filter them. */
export function AnimalsList({ group }: { group: Group }) {
  const { t } = useLang("animals");
  const { navigation } = useScreen();
  const [filter, setFilter] = useState<Filter>({});
  const [filtered, setFiltered] = useState(0);
  const pages = useAnimals({ group, filter });
  const apply = (wanted: Filter) => {
    setFilter(inUse(wanted));
    setFiltered(filtered + 1);
  };
  const clear = () => {
    if (Object.keys(filter).length === 0) pages.refetch();
    apply({});
  };
  return (
    <View style={sharedStyles.container}>
      <PagedList
        key={JSON.stringify(filter)}
        pages={pages}
        renderItem={({ item }) => (
          <AnimalCard
            animal={item}
            onPress={() => navigation?.navigate("Animal", { animal: item, among: { group, filter } })}
          />
        )}
        skeleton={<CardSkeleton />}
        empty={t.text("empty_animals")}
      />
      <SlidingFilterPanel
        offsetTop={-1}
        handlerHeight={20}
        containerMaximumHeight={500}
        containerHeightReset={filtered}
      >
        <AnimalFilterForm onFilter={apply} onClear={clear} />
      </SlidingFilterPanel>
    </View>
  );
}

function AnimalCard({ animal, onPress }: { animal: Animal; onPress: () => void }) {
  const { t } = useLang("animals");
  return (
    <Card image={picturesOf(animal)[0]} name={animal.name} onPress={onPress}>
      {badgesOf(animal).map(({ text, colour }) => (
        <View key={text} style={[styles.badge, { backgroundColor: colour }]}>
          <Text style={styles.text}>{t.text(text).toUpperCase()}</Text>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  badge: { height: 25, justifyContent: "center" },
  text: { fontSize: 12, textAlign: "center", color: "#ffffff" },
});
