import { useLang } from "@/services/context";
import { Separator } from "@/ui/separator";
import { SheetHead } from "@/ui/sheet";
import { Text } from "@/ui/text";
import { AppLink, Facts, Panel, PlaceRow } from "./panel";
import type { SharedVehicle } from "./vehicles";

/** The number of bikes at a station, and of free stands. */
export function MevoStationPanel({ station, onHide }: { station: SharedVehicle; onHide: () => void }) {
  const { t } = useLang("transport");
  const { address, name, has, docks = 0, capacity = 0, provider } = station;
  const title = t.text("mevo_stations.title");
  return (
    <Panel label={title} start={160} onHide={onHide}>
      <SheetHead>
        <Text kind="heading">{title}</Text>
        <PlaceRow place={address} sign={name} />
        <Separator />
        <Facts
          facts={[
            { icon: "sign/bycicle", text: String(has?.bycicle ?? 0), name: t.text("acc_types.bycicle") },
            {
              icon: "sign/bycicle-e",
              text: String(has?.["bycicle-e"] ?? 0),
              name: t.text("acc_types.bycicle-e"),
            },
            { icon: "sign/price-stop", text: `${docks} / ${capacity}`, name: t.text("acc_facts.docks") },
          ]}
        />
        <AppLink provider={provider} />
      </SheetHead>
    </Panel>
  );
}
