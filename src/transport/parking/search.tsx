import { memo, useDeferredValue } from "react";
import { SectionList, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";

import { Spinner } from "@/ui/answer/busy";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Distance, kilometresBetween, type LatLng } from "@/ui/map";
import { Private } from "@/ui/private";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { FreeCount } from "./free-count";
import { byDistance, isInStreet, type ParkingPlace, streetOf } from "./places";
import type { Search } from "./use-search";

interface BarProps {
  search: Search;
  onFocus: () => void;
  onFilter: () => void;
}

export function SearchBar({ search, onFocus, onFilter }: BarProps) {
  const { t } = useLang("transport");
  return (
    <View style={styles.bar}>
      <Private style={styles.grow}>
        <TextField
          onRef={search.field}
          value={search.text}
          placeholder={t.text("address_parking")}
          icon={search.isLooking ? <Spinner size={22} /> : "common/search"}
          onChange={search.type}
          onFocus={() => {
            search.begin();
            onFocus();
          }}
          staysWithoutKeyboard
          onBlur={() => search.lookUp(search.text)}
        />
      </Private>
      <IconButton icon="map/filter" label={t.text("acc_filters")} size={30} onPress={onFilter} />
    </View>
  );
}

interface PageProps {
  search: Search;
  places: readonly ParkingPlace[];
  own?: LatLng;
  onChoose: (place: ParkingPlace) => void;
}

/**
 * Earlier searches, then the places whose street has the typed words, then all others. They are sorted by distance
 * from the address that was found, or else from the driver.
 */
export function SearchPage({ search, places, own, onChoose }: PageProps) {
  const { t } = useLang("transport");
  const middle = search.found?.location ?? own;
  const sorted = middle ? byDistance(places, middle) : places;
  // The typed letter shows before the list has changed.
  const text = useDeferredValue(search.text);
  const found = sorted.filter((place) => isInStreet(place, text));
  const others = sorted.filter((place) => !found.includes(place));
  const sections = [
    ...(found.length > 0 ? [{ title: t.text("closest"), data: found }] : []),
    { title: t.text("parking_list"), data: others },
  ];
  const history = search.history.length > 0 && (
    <Private style={styles.part}>
      <Text kind="heading">{t.text("search_history")}</Text>
      {search.history.map((address) => (
        <Pressable
          key={address}
          role="button"
          onPress={() => search.repeat(address)}
          style={[styles.row, styles.address]}
        >
          <Icon picture="common/clock" style={styles.icon} />
          <Text kind="body" style={styles.grow}>
            {address}
          </Text>
        </Pressable>
      ))}
      <Separator />
    </Private>
  );
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <PlaceRow place={item} from={middle} onChoose={onChoose} />}
      renderSectionHeader={({ section }) => (
        <View style={styles.part}>
          {section !== sections[0] && <Separator />}
          <Text kind="heading">{section.title}</Text>
        </View>
      )}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={history || null}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    />
  );
}

interface RowProps extends Pick<PageProps, "onChoose"> {
  place: ParkingPlace;
  from?: LatLng;
}

/** Memoized, since the list changes with each typed letter. */
const PlaceRow = memo(function PlaceRow({ place, from, onChoose }: RowProps) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable role="button" onPress={() => onChoose(place)} style={styles.row}>
      <FreeCount place={place} />
      <View style={styles.grow}>
        <Text kind="entry">{streetOf(place)}</Text>
        {from && <Distance kilometres={kilometresBetween(from, place.location)} colour={fontColors.light} />}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 6, paddingLeft: EDGE, paddingRight: 8 },
  icon: { width: 25, height: 25 },
  grow: { flex: 1 },
  page: { gap: 12, padding: EDGE, paddingBottom: 50 },
  part: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  address: { minHeight: 44 },
});
