import { pictures } from "@assets/pictures";
import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { say } from "@/services/say";
import { withMarkers } from "@/transport/section";
import { BusyLayer } from "@/ui/answer/busy";
import { FoundSaid } from "@/ui/answer/said";
import { Pressable } from "@/ui/button/pressable";
import { OptionRow } from "@/ui/form/option-row";
import { Icon } from "@/ui/icon";
import { Pages } from "@/ui/pages";
import { Private } from "@/ui/private";
import { useCaption } from "@/ui/screen/captions";
import { partsOf } from "@/ui/screen/parts-of";
import { Back, useIsInSight, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { Filters as AllFilters } from "../filters";
import { type FilterChanges, Filters } from "../filters-page";
import type { SharedVehicle } from "../vehicles";
import type { LocatedAddress } from "./address";
import { AddressFields } from "./address-fields";
import { AddressPicker } from "./address-picker";
import { getSearchHistory } from "./history";
import { Pathes } from "./itinerary-list";
import * as itineraryMap from "./itinerary-map";
import { leavingText, pickLeaving } from "./leaving";
import { LocationPicker } from "./location-picker";
import type { Itinerary } from "./plan";
import { History, HomeWorkAddress } from "./rows";
import { type End, Plan } from "./store";

const PathOnMap = partsOf(withMarkers(async () => itineraryMap))("PathOnMap");

interface Props {
  /** The vehicles that can be rented on the way. Without it, trips use public transport and walking. */
  rented?: FilterChanges & { filters: AllFilters; vehicles: readonly SharedVehicle[] };
}

const subpages = {
  filters: { title: "filters_title", name: "Planner - Filters" },
  map: { title: "onmap_location_Picker_title", name: "Planner - Address on Map" },
  home: { title: "home_location_picker_title", name: "Planner - Home Address" },
  work: { title: "work_location_picker_title", name: "Planner - Work Address" },
  path: { title: "planner_title", name: "Planner - Path on Map" },
} as const;

/** The trip planner: both places, typed or chosen, and the trips between them. */
export function Planner({ rented }: Props) {
  const { t } = useLang("transport");
  const { bgGradientColors } = useCurrentTheme().themeStyles;
  const { name } = useScreen();
  const [plan] = useState(() => new Plan(name, (alert) => say(alert, { whenFocused: name })));
  const { focused, isSearching, result } = useSyncExternalStore(plan.subscribe, () => plan.state);
  const [subpage, setSubpage] = useState<keyof typeof subpages>();
  /** The field for which a place is picked on the map. */
  const [end, setEnd] = useState<End>("to");
  const [itinerary, setItinerary] = useState<Itinerary>();
  /** Each increase reads home and work again, after one of them was saved. */
  const [savings, setSavings] = useState(0);
  useEffect(() => plan.open(), [plan]);
  // Before the other effects, which may search.
  useLayoutEffect(() => {
    plan.filters = rented?.filters;
  }, [plan, rented?.filters]);
  useEffect(() => plan.setCovered(Boolean(subpage)), [plan, subpage]);
  const isInSight = useIsInSight();
  useEffect(() => {
    if (isInSight && !subpage) plan.refreshOldResult();
  }, [plan, isInSight, subpage]);

  const open = (page: keyof typeof subpages) => {
    Keyboard.dismiss();
    setEnd(plan.fieldFor("place"));
    setSubpage(page);
  };
  const close = () => setSubpage(undefined);
  const back = () => {
    if (subpage === "path") close();
    else if (isSearching) plan.cancelSearch();
    else if (subpage) close();
    else if (result) plan.clearResult();
    else {
      Keyboard.dismiss();
      plan.forgetFocus();
    }
  };
  const caption = subpage ? subpages[subpage] : ({ title: "planner_title", name: "Planner" } as const);
  useCaption({ title: t.text(caption.title), name: caption.name });

  return (
    <Private style={[sharedStyles.container, { backgroundColor: bgGradientColors[0] }]}>
      {(subpage || isSearching || result || focused) && <Back onBack={back} />}
      <Pages>
        <View style={sharedStyles.container}>
          <AddressFields plan={plan} />
          <Options plan={plan} openFilters={rented && (() => open("filters"))} />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
            {result ? (
              <Pathes
                result={result}
                vehicles={rented?.vehicles ?? []}
                onChoose={(chosen) => {
                  setItinerary(chosen);
                  open("path");
                }}
              />
            ) : (
              <Choices key={savings} plan={plan} open={open} />
            )}
          </ScrollView>
          <FoundSaid count={result?.itineraries.length} />
          {isSearching && <BusyLayer />}
        </View>
        {subpage === "path" && itinerary && (
          <PathOnMap
            itinerary={itinerary}
            start={result?.isFromHere ? undefined : result?.address.srcLocation}
            vehicles={rented?.vehicles ?? []}
          />
        )}
        {subpage === "filters" && rented && <Filters {...rented} onApply={close} />}
        {subpage === "map" && (
          <LocationPicker
            onPick={(place) => {
              plan.choose(end, place);
              close();
            }}
          />
        )}
        {(subpage === "home" || subpage === "work") && (
          <AddressPicker
            isWork={subpage === "work"}
            onSaved={() => {
              setSavings(savings + 1);
              close();
            }}
          />
        )}
      </Pages>
    </Private>
  );
}

interface ChoicesProps {
  plan: Plan;
  open: (subpage: "map" | "home" | "work") => void;
}

/** Places that can be chosen without typing. */
function Choices({ plan, open }: ChoicesProps) {
  const { t } = useLang("transport");
  const { focused, from, to } = useSyncExternalStore(plan.subscribe, () => plan.state);
  const choose = (place: LocatedAddress, end = plan.fieldFor("place")) => {
    Keyboard.dismiss();
    plan.choose(end, place);
  };
  return (
    <>
      {focused && (
        <>
          <OptionRow
            icon={pictures["map/locate"]}
            name={t.text("current_location")}
            isProcessing={from.seeking === "own" || to.seeking === "own"}
            onPress={() => {
              Keyboard.dismiss();
              plan.chooseOwn(plan.fieldFor("own"));
            }}
          />
          <OptionRow
            icon={pictures["transport/map"]}
            name={t.text("pick_on_map")}
            hasArrow
            onPress={() => open("map")}
          />
        </>
      )}
      <HomeWorkAddress isWork={false} onChoose={choose} onEdit={() => open("home")} />
      <HomeWorkAddress isWork onChoose={choose} onEdit={() => open("work")} />
      <History load={destinations} onChoose={(place) => choose(place, plan.fieldFor("recent"))} />
    </>
  );
}

const destinations = async () =>
  (await getSearchHistory()).flatMap(({ dstLocation, dstCoords }) =>
    dstCoords ? { address: dstLocation, coords: dstCoords } : [],
  );

/** With vehicles to rent, the filters; otherwise the time of departure. */
function Options({ plan, openFilters }: { plan: Plan; openFilters?: () => void }) {
  const { t } = useLang("transport");
  const { leaveAt } = useSyncExternalStore(plan.subscribe, () => plan.state);
  return (
    <Pressable
      role="button"
      onPress={openFilters ?? (async () => plan.setTime(await pickLeaving()))}
      style={[styles.option, openFilters && styles.filters]}
    >
      <Icon picture={openFilters ? "common/filter" : "common/clock"} style={styles.icon} />
      <Text kind="body">{openFilters ? t.text("filters_title") : leavingText(leaveAt, t)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 20 },
  option: {
    height: 50,
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 10,
    paddingHorizontal: 20,
  },
  filters: { alignSelf: "flex-end" },
  icon: { width: 22, height: 22 },
});
