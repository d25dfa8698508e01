import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Refreshed } from "@/transport/section";
import {
  AmenitySigns,
  ForwardButton,
  LineBadge,
  useOpenTrip,
  VEHICLES_EVERY,
  type Vehicle,
  vehiclesOnMap,
} from "@/transport/stops";
import { useAnswer } from "@/ui/answer/use-answer";
import { Text } from "@/ui/text";
import { Balloon } from "./balloon";

/** A vehicle that is up to so many seconds early or late is on time. */
const ON_TIME = 30;

const punctuality = (delay: number) =>
  Math.abs(delay) < ON_TIME ? "in_schedule" : delay > 0 ? "later" : "faster";

/** A bus or tram that was tapped on the map. */
export function VehicleBalloon({ vehicle: touched }: { vehicle: Vehicle }) {
  const { t } = useLang("transport");
  const { data, dataUpdatedAt } = useAnswer(vehiclesOnMap);
  const live = data?.vehicles.find(
    ({ trip_id, num }) => isSameId(trip_id, touched.trip_id) && isSameId(num, touched.num),
  );
  // Once it has reached its end, nothing is known about its delay.
  const vehicle = live ?? { ...touched, delay: undefined };
  const openTrip = useOpenTrip();
  const { route_id, trip_id, first_stop_name, last_stop_name } = vehicle;
  return (
    <Balloon
      head={
        <>
          <LineBadge name={vehicle.route_short_name} isLive={Boolean(live)} />
          <AmenitySigns of={vehicle} />
        </>
      }
      parts={[
        <Text key="way" kind="body">
          {[first_stop_name, last_stop_name].filter(Boolean).join(" — ")}
        </Text>,
        live && <Refreshed key="refresh" since={dataUpdatedAt} every={VEHICLES_EVERY} />,
        vehicle.delay !== undefined && (
          <Text key="delay" kind="body">
            {t.text(punctuality(vehicle.delay))}
          </Text>
        ),
      ]}
      button={
        <ForwardButton
          text={t.text("show_trip")}
          onPress={() => route_id && trip_id && openTrip({ routeId: route_id, tripId: trip_id })}
        />
      }
    />
  );
}
