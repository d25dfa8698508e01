import { LinearGradient } from "expo-linear-gradient";
import { Suspense } from "react";
import { PagesOfList } from "@/news";
import { useCurrentTheme } from "@/services/context";
import { isSameId } from "@/services/values";
import { screen, useOpeningNumber } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import type { Animal as AnimalRecord, Wanted } from "./animal";
import { AnimalView } from "./animal-view";
import { useAnimals } from "./queries";

/** An animal. Swiping leads to its neighbours in the list `among`. */
export default screen("Animal", ({ animal, among = { group: "homeless" } as const }) => {
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const number = useOpeningNumber();
  return (
    <LinearGradient colors={bgGradientColors} style={sharedStyles.container}>
      <Suspense>{animal && <AnimalPages key={number} opened={animal} among={among} />}</Suspense>
    </LinearGradient>
  );
});

function AnimalPages({ opened, among }: { opened: AnimalRecord; among: Wanted }) {
  const list = useAnimals(among);
  return (
    <PagesOfList
      list={list}
      first={String(opened.id)}
      draw={({ id, isOnShow }) => (
        <AnimalView
          animal={list.data?.find((one) => isSameId(one.id, id)) ?? opened}
          isFostered={among.group === "fostered"}
          isOnShow={isOnShow}
        />
      )}
    />
  );
}
