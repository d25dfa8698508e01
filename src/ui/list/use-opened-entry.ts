import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import type { FlatList } from "react-native";
import { type Id, isSameId } from "@/services/values";

/** By then, the opened entry has its full height. */
const SCROLL_AFTER = 512;

/** For a list whose entries open in place, one at a time: scrolls the opened one to the top. */
export function useOpenedEntry<Entry extends { id: Id }>(entries: readonly Entry[] | undefined) {
  const list = useRef<FlatList<Entry>>(null);
  const [openedId, setOpenedId] = useState<Id>();
  const toggle = useCallback(
    (id: Id) => setOpenedId((opened) => (isSameId(opened, id) ? undefined : id)),
    [],
  );
  const scrollTo = useEffectEvent((opened: Id) => {
    const index = entries?.findIndex(({ id }) => isSameId(id, opened)) ?? -1;
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  useEffect(() => {
    if (openedId === undefined) return;
    const timer = setTimeout(() => scrollTo(openedId), SCROLL_AFTER);
    return () => clearTimeout(timer);
  }, [openedId]);
  return { list, openedId, toggle };
}
