import { pictures } from "@assets/pictures";
import { useLang } from "@/services/context";
import { NearestList, useOwnPlace } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { type Proposal, placeOf } from "./proposal";

/** The same as the map shows. */
export function ProposalList({ proposals }: { proposals: readonly Proposal[] }) {
  const { t } = useLang("trees");
  const { navigation } = useScreen();
  const { own } = useOwnPlace("CARDS_MAP_SERVICE_LOCATION_ERROR", "cards-map-service-location");
  return (
    <NearestList
      items={proposals}
      placeOf={placeOf}
      own={own}
      about={({ id }) => ({
        id: String(id),
        picture: pictures["marker/tree"],
        name: `${t.text("tree")} ${id}`,
      })}
      onOpen={({ id }) => navigation?.navigate("PlantTreeItemView", { id })}
    />
  );
}
