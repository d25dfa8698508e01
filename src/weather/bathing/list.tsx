import { pictures } from "@assets/pictures/weather";
import { FlatList, Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { Spinner } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { CardTitle, PictureCard, PictureCardSkeleton } from "@/ui/list/picture-card";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { useDistances } from "./position";
import { useBathingSites } from "./queries";
import { type BathingSite, isClosed, isGood, pictureOf } from "./site";

/** The bathing sites, with their distances and whether swimming is good there today. */
export function BathingSites() {
  const { t } = useLang("weather");
  const { navigation } = useScreen();
  const sites = useBathingSites();
  const { data, alert, refetch } = sites;
  const distanceTo = useDistances();
  if (!data && alert) return <NothingCame text={alert} onRetry={refetch} />;
  if (!data || Common.forceSkeletons)
    return (
      <View style={styles.list}>
        <PictureCardSkeleton />
        <PictureCardSkeleton />
        <PictureCardSkeleton />
      </View>
    );
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <SiteCard
          site={item}
          distance={distanceTo(item)}
          onPress={() => navigation?.navigate("Pool", { pool: item })}
        />
      )}
      initialNumToRender={3}
      contentContainerStyle={styles.list}
      ListEmptyComponent={
        <Text kind="entry" style={styles.empty}>
          {t.text("no_pools")}
        </Text>
      }
      refreshControl={<PullToRefresh answer={sites} />}
    />
  );
}

interface CardProps {
  site: BathingSite;
  distance: number | undefined;
  onPress: () => void;
}

function SiteCard({ site, distance, onPress }: CardProps) {
  const { t } = useLang("weather");
  const closed = isClosed(site) && t.text("pool_closed");
  const away = distance ? `${distance}${t.text("km")}` : "";
  return (
    <PictureCard
      image={pictureOf(site)}
      label={[site.title, closed || `${t.text("flag")}: ${site.flag}`, away].filter(Boolean).join(", ")}
      onPress={onPress}
      corner={
        <>
          {distance !== 0 && (
            <View style={styles.badge}>
              {distance === undefined ? (
                <Spinner size="small" color="#ffffff" />
              ) : (
                <Text kind="small" style={styles.light}>
                  {away}
                </Text>
              )}
            </View>
          )}
          <Image source={pictures[isGood(site) ? "bathing/good" : "bathing/bad"]} style={styles.sign} />
        </>
      }
    >
      {closed && (
        <View style={styles.closed}>
          <Text kind="strong" style={styles.closedText}>
            {closed}
          </Text>
        </View>
      )}
      <CardTitle lines={2}>{site.title}</CardTitle>
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: 30 },
  empty: { marginTop: 40, textAlign: "center" },
  light: { color: "#ffffff" },
  badge: {
    position: "absolute",
    minWidth: 70,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    borderBottomRightRadius: 14,
    backgroundColor: "rgba(12, 32, 62, 0.78)",
  },
  sign: { position: "absolute", top: 15, right: 15, width: 60, height: 60 },
  closed: {
    position: "absolute",
    bottom: "100%",
    left: 0,
    right: 0,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(42, 5, 5, 0.7)",
  },
  closedText: { color: "#FFB0B0" },
});
