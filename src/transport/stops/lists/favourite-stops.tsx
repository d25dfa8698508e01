import { useEffect, useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Refreshed } from "@/transport/section";
import { NothingCame } from "@/ui/answer/nothing-came";
import { useAnswer } from "@/ui/answer/use-answer";
import { EDGE, sharedStyles } from "@/ui/styles";
import { Empty } from "../empty";
import { favouriteIdOf, useFavourites } from "../favourites";
import { favouriteStops } from "../queries";
import { useReturn } from "../use-return";
import { StopCard, StopCardSkeleton } from "./stop-card";

const EVERY = 60_000;

export function FavouriteStops() {
  const kept = useFavourites();
  // A stop that was removed is still asked for, so adding it again puts it back in its place.
  const [seen, setSeen] = useState<readonly string[]>([]);
  const wanted = [...new Set([...seen, ...(kept ?? [])])];
  if (wanted.length > seen.length) setSeen(wanted);
  if (!kept) return null;
  return wanted.length > 0 ? <Favourites ids={wanted} /> : <Empty />;
}

function Favourites({ ids }: { ids: readonly string[] }) {
  const answer = useAnswer({ ...favouriteStops(ids), every: EVERY });
  const { data, dataUpdatedAt, alert, refetch } = answer;
  useReturn(answer);
  const asked = useRef(ids.length);
  useEffect(() => {
    // The favourites aren't part of the query's key, so a new one has to be asked for here.
    if (ids.length > asked.current) refetch();
    asked.current = ids.length;
  }, [ids.length, refetch]);
  if (!data) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <StopCardSkeleton />;
  return (
    <View style={sharedStyles.container}>
      <View style={styles.refreshed}>
        <Refreshed since={dataUpdatedAt} every={EVERY} />
      </View>
      <FlatList
        data={data.filter((stop) => ids.includes(favouriteIdOf(stop) ?? ""))}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <StopCard stop={item} />}
        contentContainerStyle={styles.list}
        ListEmptyComponent={Empty}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  refreshed: { height: 40, justifyContent: "center", paddingHorizontal: EDGE },
  list: { paddingBottom: 40 },
});
