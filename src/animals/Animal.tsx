import { Suspense } from "react";
import { PagesOfList } from "@/news";
import { isSameId } from "@/services/values";
import { screen, useOpeningNumber } from "@/ui/screen";
import { Ground } from "@/ui/screen/ground";
import type { Animal as AnimalRecord, Wanted } from "./animal";
import { AnimalView } from "./animal-view";
import { useAnimals } from "./queries";

/** An animal. Swiping leads to its neighbours in the list `among`. */
export default screen("Animal", ({ animal, among = { group: "homeless" } as const }) => {
  const number = useOpeningNumber();
  return (
    <Ground>
      <Suspense>{animal && <AnimalPages key={number} opened={animal} among={among} />}</Suspense>
    </Ground>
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
