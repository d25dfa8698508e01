import { useLang } from "@/services/context";
import { NearestList, useOwnPlace } from "@/ui/map";
import { markerImageOf } from "./pictures";
import { labelOf } from "./vehicle-panel";
import { placeOf, type SharedVehicle } from "./vehicles";

interface Props {
  vehicles: readonly SharedVehicle[];
  onSelect: (vehicle: SharedVehicle) => void;
}

/** The vehicles on the map as a list, nearest first. */
export function RentalList({ vehicles, onSelect }: Props) {
  const { t } = useLang("transport");
  const { own } = useOwnPlace("TRANSPORT_CARS_SERVICE_LOCATION_ERROR", "transport-cars-map-service-location");
  return (
    <NearestList
      items={vehicles}
      placeOf={placeOf}
      own={own}
      about={(vehicle) => ({
        id: String(vehicle.key),
        picture: markerImageOf(vehicle, false),
        name: labelOf(vehicle, t),
      })}
      onOpen={onSelect}
    />
  );
}
