import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Filtered } from "@/ui/list/filtered";
import { PagedList } from "@/ui/list/paged-list";
import { CardTitle, PictureCard, PictureCardSkeleton } from "@/ui/list/picture-card";
import { useScreen } from "@/ui/screen/use-screen";
import { type Animal, badgesOf, type Filter, type Group, inUse, picturesOf } from "./animal";
import { Badge } from "./badge";
import { AnimalFilterForm } from "./filter-form";
import { useAnimals } from "./queries";

/** The animals of one group, with a panel to filter them. */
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
    <Filtered form={<AnimalFilterForm onFilter={apply} onClear={clear} />} shut={filtered}>
      <PagedList
        key={JSON.stringify(filter)}
        pages={pages}
        renderItem={({ item }) => (
          <AnimalCard
            animal={item}
            onPress={() => navigation?.navigate("Animal", { animal: item, among: { group, filter } })}
          />
        )}
        skeleton={<PictureCardSkeleton />}
        empty={t.text("empty_animals")}
      />
    </Filtered>
  );
}

function AnimalCard({ animal, onPress }: { animal: Animal; onPress: () => void }) {
  return (
    <PictureCard image={picturesOf(animal)[0]} onPress={onPress}>
      <View style={styles.nameFirst}>
        <CardTitle lines={2}>{animal.name}</CardTitle>
        <View style={styles.badges}>
          {badgesOf(animal).map((badge) => (
            <Badge key={badge.text} badge={badge} style={styles.badge} />
          ))}
        </View>
      </View>
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  /** Screen readers read the name first; the badges stand above it. */
  nameFirst: { flexDirection: "column-reverse" },
  /** The badges reach from edge to edge of the picture. */
  badges: { marginTop: -10, marginHorizontal: -12, marginBottom: 10 },
  badge: { height: 25, justifyContent: "center" },
});
