import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import { type FlatList, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { PagedList } from "@/ui/paged-list";
import type { Filling } from "./filling";
import { FilterChips, type FilterProps } from "./filter-chips";
import { useReportList } from "./queries";
import { FillingRow } from "./row";
import { FillingRowSkeleton } from "./skeletons";

interface Props extends FilterProps {
  /** The person's own reports alone. */
  mode?: "my";
}

/** An opened report has its height by then. */
const SCROLL_AFTER = 512;

/** The reports that the filter lets through. One at a time is open. */
export function FillingsList({ mode, ...chips }: Props) {
  const { t } = useLang("fillings");
  const reports = useReportList(chips.filter, mode === "my");
  const list = useRef<FlatList<Filling>>(null);
  const [openedId, setOpenedId] = useState<Filling["id"]>();
  const toggle = useCallback(
    (id: Filling["id"]) => setOpenedId((opened) => (opened === id ? undefined : id)),
    [],
  );
  const scrollTo = useEffectEvent((opened: Filling["id"]) => {
    const index = reports.data?.findIndex(({ id }) => id === opened) ?? -1;
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  useEffect(() => {
    if (openedId === undefined) return;
    const timer = setTimeout(() => scrollTo(openedId), SCROLL_AFTER);
    return () => clearTimeout(timer);
  }, [openedId]);
  return (
    <View style={styles.page}>
      <FilterChips {...chips} />
      <PagedList
        ref={list}
        pages={reports}
        renderItem={({ item }) => (
          <FillingRow filling={item} isOpen={item.id === openedId} onToggle={toggle} />
        )}
        extraData={openedId}
        skeleton={<FillingRowSkeleton />}
        empty={t.text("no_fillings")}
        leadsOut
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
