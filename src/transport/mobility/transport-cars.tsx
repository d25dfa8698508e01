import { useCallback, useEffect, useEffectEvent, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { alertTextOf } from "@/services/answers";
import { useLang } from "@/services/context";
import { RequestFailure } from "@/services/http";
import { NightCity } from "@/transport/section";
import { NothingCame } from "@/ui/answer/nothing-came";
import { useAnswer } from "@/ui/answer/use-answer";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { MapOrList } from "@/ui/modes";
import { useCaption } from "@/ui/screen/captions";
import { Back, useIsInSight, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import type { Fleet } from "./feed";
import { filtersFor, getMarkersForMap, toggled, type Unwanted } from "./filters";
import { type FilterChanges, Filters } from "./filters-page";
import { showOnMap, TransportCarsMap } from "./mobility-map";
import { Planner } from "./planner/planner";
import { sharedVehicles } from "./queries";
import { RentalList } from "./rental-list";
import { SearchBar } from "./search-bar";
import { MevoStationPanel } from "./station-panel";
import { VehiclePanel } from "./vehicle-panel";
import { isStation, operatorOf, operators, type SharedVehicle, type VehicleZone } from "./vehicles";
import { ZonePanel } from "./zone-panel";

interface Selection {
  vehicle?: SharedVehicle;
  /** The panel was pushed away. The map still shows the vehicle's zones. */
  isGone?: boolean;
  /** The zone that was tapped. */
  zone?: VehicleZone;
}

/** After so many milliseconds, somebody else may have rented the vehicle in the open panel. */
const MAX_AGE = 10 * 60_000;

/** The city's shared bikes, scooters and cars. An open panel shows the vehicle as it was when it was tapped. */
export function TransportCars() {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const [selection, select] = useState<Selection>({});
  const isPaused = Boolean(selection.vehicle && !selection.isGone);
  const {
    data: fleet,
    dataUpdatedAt,
    alert,
    isFetching,
    refetch,
  } = useAnswer({ ...sharedVehicles, isPaused });
  const isInSight = useIsInSight();
  const comeBack = useEffectEvent(() => {
    if (isPaused && Date.now() - dataUpdatedAt > MAX_AGE) select({});
  });
  useEffect(() => {
    if (isInSight) comeBack();
  }, [isInSight]);

  const update = async () => {
    const { error } = await refetch({ cancelRefetch: false });
    if (error && !isServersFault(error)) setAlert({ alert: alertTextOf(t, error) });
  };
  if (fleet) return <Rentals {...{ fleet, selection, select, update }} isUpdating={isFetching} />;
  return alert && !isFetching ? <NothingCame text={alert} onRetry={refetch} /> : <NightCity />;
}

/** The server fails now and then, and the next update comes soon anyway. */
const isServersFault = ({ cause }: Error) =>
  cause instanceof RequestFailure && cause.response?.status === 500;

interface Props {
  fleet: Fleet;
  selection: Selection;
  select: (selection: Selection) => void;
  isUpdating: boolean;
  update: () => void;
}

function Rentals({ fleet, selection, select, isUpdating, update }: Props) {
  const { t } = useLang("transport");
  const [subpage, setSubpage] = useState<"filters" | "planner">();
  const [mode, setMode] = useState<"map" | "list">("map");
  const [unwanted, setUnwanted] = useState<Unwanted>(new Set());
  const filters = useMemo(() => filtersFor(fleet.operators, unwanted), [fleet, unwanted]);
  const wanted = useMemo(() => getMarkersForMap(fleet.vehicles, filters), [fleet, filters]);
  const changes: FilterChanges = {
    onToggle: (group, item) => setUnwanted(toggled(unwanted, group, item)),
    onClear: () => setUnwanted(new Set()),
  };
  const close = () => setSubpage(undefined);
  const choose = (chosen: typeof mode) => {
    // The panel is about a place on the map, and would cover the list.
    if (chosen === "list") select({});
    setMode(chosen);
  };
  // The planner sets its own caption.
  useCaption(subpage === "filters" ? { title: t.text("filters_title"), name: "Filter" } : {});
  const onSelect = useCallback(
    (vehicle?: SharedVehicle) => {
      // Ignores the second tap of a double tap, which would close the panel again.
      catchDoubleTap();
      select({ vehicle });
    },
    [select],
  );
  const onZone = useCallback(
    (zone: VehicleZone) => select({ vehicle: selection.vehicle, zone }),
    [select, selection.vehicle],
  );
  return (
    <View style={sharedStyles.container}>
      {(subpage || selection.vehicle) && <Back onBack={() => (subpage ? close() : select({}))} />}
      {subpage === "planner" && <Planner rented={{ filters, ...changes, vehicles: fleet.vehicles }} />}
      {subpage === "filters" && <Filters filters={filters} {...changes} onApply={close} />}
      {!subpage && (
        <>
          <SearchBar onSearch={() => setSubpage("planner")} onFilter={() => setSubpage("filters")} />
          <View style={styles.modes}>
            <MapOrList chosen={mode} onChoose={choose} />
          </View>
          {mode === "list" ? (
            <RentalList
              vehicles={wanted}
              onSelect={(vehicle) => {
                showOnMap(vehicle);
                onSelect(vehicle);
              }}
            />
          ) : (
            <View style={sharedStyles.container}>
              <TransportCarsMap
                vehicles={wanted}
                selected={selection.isGone ? undefined : selection.vehicle}
                zones={selection.vehicle?.zones}
                onSelect={onSelect}
                onZone={onZone}
                isUpdating={isUpdating}
                onUpdate={update}
              />
            </View>
          )}
          <SelectionPanel selection={selection} select={select} />
        </>
      )}
    </View>
  );
}

/** The operators whose zones stay on the map after the panel was pushed away. */
const withZones = [operators.unnamed, operators.blinkee, operators.tier];

function SelectionPanel({ selection, select }: Pick<Props, "selection" | "select">) {
  const { vehicle, isGone, zone } = selection;
  if (!vehicle || isGone) return null;
  const hide = () => select({});
  if (zone) return <ZonePanel key={`zone ${zone.name}`} zone={zone} onHide={hide} />;
  if (isStation(vehicle)) return <MevoStationPanel key={vehicle.key} station={vehicle} onHide={hide} />;
  const keepsZones = withZones.includes(operatorOf(vehicle.providerId)) && vehicle.zones?.length;
  return (
    <VehiclePanel
      key={vehicle.key}
      vehicle={vehicle}
      onHide={() => (keepsZones ? select({ vehicle, isGone: true }) : hide())}
    />
  );
}

const styles = StyleSheet.create({ modes: { paddingHorizontal: 20 } });
