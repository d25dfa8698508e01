import { LinearGradient } from "expo-linear-gradient";
import { Suspense } from "react";
import { PagesOfList } from "@/news";
import { withCommonContext } from "@/services/context";
import { isSameId } from "@/services/values";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import type { Animal as AnimalRecord, Wanted } from "./animal";
import { AnimalView } from "./animal-view";
import { useAnimals } from "./queries";

/** An animal, and those beside it in the list that it was opened from. */
class Animal extends ScreenBase {
  static componentName = "Animal";
  backPress = this.leave;

  render() {
    const { animal, among = { group: "homeless" } } = this.parameters<"Animal">();
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        <Suspense>
          {animal && <AnimalPages key={this.openingNumber} opened={animal} among={among} />}
        </Suspense>
      </LinearGradient>
    );
  }
}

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

export default withCommonContext(Animal);
