import { useCallback, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { BusyLayer, Spinner } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import {
  ClusteredMap,
  type Group,
  groupMarker,
  type LatLng,
  MapButtons,
  MarkersPreload,
  useFound,
  useMapControls,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { PullUp } from "../pull-up";
import { categoryMarker, partnerCategories } from "./categories";
import { PartnerPanel } from "./details";
import { categoryIdOf, type PartnerFilter } from "./filter";
import { PartnerFilterChips } from "./filter-chips";
import { sayLocationIsOff } from "./messages";
import type { PartnerRecord } from "./partner";
import { usePartner, usePartnersOnMap } from "./queries";
import { spread } from "./spread";

type Id = PartnerRecord["id"];
type Placed = PartnerRecord & { location: LatLng };

const isPlaced = (partner: PartnerRecord): partner is Placed => Boolean(partner.location);

interface Props {
  filter: PartnerFilter;
  onFilter: (filter: PartnerFilter) => void;
  onClear: () => void;
  openFilterForm: () => void;
  /** The partner that was tapped last. It is kept when the resident leaves the map and comes back. */
  chosen: Id | undefined;
  onChoose: (id: Id) => void;
}

/** The partners that match the filter, on a map. A tap on one shows it in a sheet over the map. */
export function PartnersMap({ filter, onFilter, onClear, openFilterForm, chosen, onChoose }: Props) {
  const { t } = useLang("cards");
  const { name } = useScreen();
  const { shapes } = useCurrentTheme().themeStyles;
  const controls = useMapControls();
  const { camera, map, nightStyle } = controls;
  const partners = usePartnersOnMap(filter);
  /** The chips push the map's buttons down. */
  const [chipsHeight, setChipsHeight] = useState(0);
  const category = categoryIdOf(filter);
  const all = useMemo(() => spread((partners.data ?? []).filter(isPlaced)), [partners.data]);
  const shown = useMemo(
    () => all.filter(({ categories }) => !category || categories.some((id) => isSameId(id, category))),
    [all, category],
  );
  useFound(camera, filter, partners.data && shown, grouping.locate);
  const renderMarker = useCallback(
    (partner: (typeof shown)[number]) => ({
      id: String(partner.id),
      coordinate: partner.drawnAt,
      pictures: [{ source: categoryMarker(category ?? partner.categories[0]) }],
      label: partner.name,
      onPress: () => onChoose(partner.id),
    }),
    [category, onChoose],
  );
  const renderCluster = useCallback(
    (group: Group) => groupMarker(group, camera.closeUpTo, t.text("acc_group.partners", "common")),
    [camera, t],
  );
  return (
    <View style={sharedStyles.container}>
      <ClusteredMap
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("map")}
        customMapStyle={nightStyle}
        items={shown}
        grouping={grouping}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
      />
      <MarkersPreload pictures={partnerCategories().map(({ marker }) => marker)} />
      <MapButtons
        controls={controls}
        top={chipsHeight}
        bottom={chosen === undefined ? 0 : FOLDED}
        openFilters={openFilterForm}
        onServiceOff={() => sayLocationIsOff(name)}
      />
      {partners.alert && !partners.data && (
        <View style={[styles.cover, { backgroundColor: shapes.backgroundColor }]}>
          <NothingCame text={partners.alert} onRetry={partners.refetch} />
        </View>
      )}
      <View style={[styles.chips, { backgroundColor: shapes.backgroundColorSemitransparent }]}>
        <PartnerFilterChips filter={filter} onFilter={onFilter} onClear={onClear} onHeight={setChipsHeight} />
      </View>
      {partners.data && shown.length === 0 && (
        <View style={[styles.cover, styles.reachable]}>
          <Text
            kind="strong"
            role="status"
            style={[styles.nothing, { backgroundColor: shapes.backgroundColorSemitransparent }]}
          >
            {t.text("no_matching")}
          </Text>
        </View>
      )}
      {partners.isLoading && <BusyLayer isOpen />}
      {chosen !== undefined && <ChosenPartner key={chosen} id={chosen} />}
    </View>
  );
}

const grouping = { locate: ({ location }: Placed) => location };

/** The folded sheet shows the partner's name, in up to two lines, and whether it is open. */
const FOLDED = 115;

function ChosenPartner({ id }: { id: Id }) {
  const { t, lang } = useLang("cards");
  const answer = usePartner(id, lang.title);
  const { data: partner, alert } = answer;
  const isMissing = !partner && Boolean(alert);
  return (
    <PullUp
      key={String(isMissing)}
      label={partner?.name ?? t.text("partner")}
      isAnswer
      startsOpen={isMissing}
    >
      <Awaited answer={answer} waiting={<Spinner style={styles.waiting} />}>
        {(partner) => <PartnerPanel partner={partner} />}
      </Awaited>
    </PullUp>
  );
}

const styles = StyleSheet.create({
  chips: { position: "absolute", top: 0, left: 0, right: 0 },
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  /** Lets taps through to the map and the filter. */
  reachable: { pointerEvents: "none" },
  /** Leaves room for the map's buttons. */
  nothing: {
    marginLeft: 20,
    marginRight: 80,
    padding: 16,
    borderRadius: 12,
    overflow: "hidden",
    textAlign: "center",
  },
  waiting: { height: 65 },
});
