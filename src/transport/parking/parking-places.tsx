import { useCallback, useEffect, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import { alertTextOf } from "@/services/answers";
import { useCurrentTheme, useLang } from "@/services/context";
import { NightCity } from "@/transport/section";
import { NothingCame } from "@/ui/answer/nothing-came";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { MapCamera, regionAt, useOwnPlace } from "@/ui/map";
import { Pages } from "@/ui/pages";
import { useCaption } from "@/ui/screen/captions";
import { FocusOnChange } from "@/ui/screen/focus";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { AppChooser } from "./app-chooser";
import { Filters } from "./filters";
import { ParkingMap } from "./parking-map";
import { PlaceBar } from "./place-bar";
import { PlaceDetails } from "./place-details";
import type { ParkingPlace } from "./places";
import { useParkingFeed } from "./queries";
import { SearchBar, SearchPage } from "./search";
import { SpaceMap } from "./space-map";
import { useGuide } from "./use-guide";
import { useSearch } from "./use-search";

/** The pages that can lie over the map. All but the filter are about the chosen place: its details, and what lies over them. */
const pages = {
  filter: { title: "filters_title", name: "Filter" },
  details: { title: "parking_details", name: "Parking" },
  spaces: { title: "watch_parking_places", name: "Parking - Places" },
  apps: { title: "parking_details", name: "Parking" },
} as const;

/** Free parking places for disabled drivers, and the way there. */
export default function ParkingPlaces() {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const feed = useParkingFeed();
  if (!feed.data)
    return feed.alert ? <NothingCame text={feed.alert} onRetry={feed.refetch} /> : <NightCity />;
  const refresh = async () => {
    const { error } = await feed.refetch({ cancelRefetch: false });
    if (error) setAlert({ alert: alertTextOf(t, error) });
  };
  return <Places places={feed.data.places} refresh={refresh} isRefreshing={feed.isFetching} />;
}

interface Props {
  places: ParkingPlace[];
  refresh: () => void;
  isRefreshing: boolean;
}

function Places({ places, refresh, isRefreshing }: Props) {
  const { t } = useLang("transport");
  const [camera] = useState(() => new MapCamera(cityRegion));
  const [page, setPage] = useState<keyof typeof pages>();
  const [chosenId, setChosenId] = useState<ParkingPlace["id"]>();
  const [isFreeOnly, setFreeOnly] = useState(false);
  const guide = useGuide(places, camera);
  const { own, setOwn, follow } = useOwnPlace(
    "PARKING_PLACES_SERVICE_LOCATION_ERROR",
    "parking-places-service-location",
  );
  const { drive, own: driver } = guide;
  useEffect(() => {
    if (driver) setOwn(driver);
  }, [driver, setOwn]);
  const [isNight, setNight] = useState(true);
  const night = useMemo(() => ({ isNight, toggle: () => setNight(!isNight) }), [isNight]);
  const shown = useMemo(
    () => (isFreeOnly ? places.filter(({ free }) => free > 0) : places),
    [places, isFreeOnly],
  );
  const onChoose = useCallback(
    (place?: ParkingPlace) => {
      // Ignores the second tap of a double tap, which would undo the choice.
      catchDoubleTap();
      setChosenId(place?.id);
      // The bar says how far it is from where the driver is by now.
      if (place) follow();
    },
    [follow],
  );

  // After the drive, its target stays the chosen place.
  if (drive && drive.target.id !== chosenId) setChosenId(drive.target.id);
  const chosen = drive?.target ?? places.find(({ id }) => id === chosenId);
  // A place that has disappeared is no longer chosen, even if its sensors come back later.
  if (!chosen && chosenId !== undefined) setChosenId(undefined);
  if (!chosen && page && page !== "filter") setPage(undefined);

  const search = useSearch((place) => camera.moveTo(regionAt(place, 16), 500));
  const close = () => setPage(page === "spaces" || page === "apps" ? "details" : undefined);
  const back = () => {
    if (page) close();
    else if (search.isOpen) search.leave();
    else if (drive) guide.askToStop();
    else setChosenId(undefined);
  };
  const ground = { backgroundColor: useCurrentTheme().themeStyles.bgGradientColors[0] };
  const caption = page ? pages[page] : { title: undefined, name: search.isOpen ? "Search" : undefined };
  useCaption({ title: caption.title && t.text(caption.title), name: drive ? "Navigate" : caption.name });

  const { leave } = search;
  const choose = useCallback(
    (place: ParkingPlace) => {
      setChosenId(place.id);
      leave();
      camera.show(place.location);
    },
    [camera, leave],
  );
  const startDrive = async (place: ParkingPlace) => {
    close();
    if (!(await guide.start(place))) return;
    leave();
    setPage(undefined);
  };
  return (
    <View style={[sharedStyles.container, ground]}>
      {(page || search.isOpen || drive || chosen) && <Back onBack={back} />}
      <Pages>
        <View style={sharedStyles.container}>
          {!drive && <SearchBar search={search} onFocus={follow} onFilter={() => setPage("filter")} />}
          <View style={sharedStyles.container}>
            <View style={sharedStyles.container} {...outOfReach(search.isOpen)}>
              <ParkingMap
                places={shown}
                chosen={chosen}
                onChoose={onChoose}
                address={search.found}
                drive={drive}
                onOwn={setOwn}
                camera={camera}
                night={night}
                refresh={refresh}
                isRefreshing={isRefreshing}
              />
              {chosen && (
                <PlaceBar place={chosen} own={own} drive={drive} onPress={() => setPage("details")} />
              )}
            </View>
            {/* The keyboard stays open for the search bar above. */}
            {search.isOpen && (
              <View style={[StyleSheet.absoluteFill, ground]}>
                <SearchPage search={search} places={shown} own={own} onChoose={choose} />
              </View>
            )}
          </View>
        </View>
        {page === "filter" && (
          <Filters
            isFreeOnly={isFreeOnly}
            onApply={(value) => {
              setFreeOnly(value);
              close();
            }}
          />
        )}
        {chosen && page && page !== "filter" && (
          <>
            <FocusOnChange of={page === "apps"} />
            <View style={sharedStyles.container} {...outOfReach(page === "apps")}>
              <PlaceDetails
                place={chosen}
                isDriving={Boolean(drive)}
                isStarting={guide.isPreparing}
                onShowSpaces={() => setPage("spaces")}
                onDrive={() => setPage("apps")}
                onStop={guide.stop}
              />
            </View>
            {page === "apps" && (
              <AppChooser place={chosen} own={own} onStay={() => startDrive(chosen)} onClose={close} />
            )}
          </>
        )}
        {chosen && page === "spaces" && <SpaceMap place={chosen} isNight={isNight} />}
      </Pages>
    </View>
  );
}
