import { Suspense } from "react";
import { StyleSheet, View } from "react-native";
import { DateBox } from "@/news";
import { useCurrentTheme, useLang } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/list/paged-list";
import { useOpenedEntry } from "@/ui/list/use-opened-entry";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { dayOf, type Proposal } from "./proposal";
import { ProposalView } from "./proposal-view";
import { useOwnProposals } from "./queries";

/** The pupil's own proposals. One at a time is open. */
export function OwnProposals() {
  const { t } = useLang("fillings");
  const proposals = useOwnProposals();
  const { list, openedId, toggle } = useOpenedEntry(proposals.data);
  return (
    <PagedList
      ref={list}
      pages={proposals}
      renderItem={({ item }) => (
        <>
          {item.id === openedId ? (
            <ProposalView id={item.id} />
          ) : (
            <Row proposal={item} onPress={() => toggle(item.id)} />
          )}
          <Separator />
        </>
      )}
      extraData={openedId}
      skeleton={<RowSkeleton />}
      empty={t.text("no_fillings")}
    />
  );
}

function Row({ proposal, onPress }: { proposal: Proposal; onPress: () => void }) {
  const { t } = useLang("trees");
  const { shapes } = useCurrentTheme().themeStyles;
  const { address, total_votes: votes = 0 } = proposal;
  return (
    <Pressable
      role="button"
      aria-label={[address, dayOf(proposal), `${t.text("votes")}: ${votes}`].filter(Boolean).join(", ")}
      onPress={onPress}
      style={[styles.row, LayoutStyles.get().fieldsContainer]}
    >
      <View style={[styles.tree, { borderColor: shapes.blueBorderColor }]}>
        <Icon picture="menu/trees" style={styles.icon} />
        <View style={styles.votes}>
          <Text style={styles.count}>{votes}</Text>
        </View>
      </View>
      <View style={styles.date}>
        <Suspense>
          <DateBox day={dayOf(proposal)} />
        </Suspense>
      </View>
      <Text kind="body" style={styles.address}>
        {address}
      </Text>
    </Pressable>
  );
}

const RowSkeleton = () => (
  <SkeletonBone containerStyle={[styles.bone, { width: LayoutStyles.get().fieldsContainer.width }]} />
);

const styles = StyleSheet.create({
  row: { minHeight: 90, flexDirection: "row", alignItems: "center", gap: 16 },
  tree: {
    width: 60,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 30,
  },
  icon: { width: 34, height: 34 },
  votes: {
    position: "absolute",
    top: -6,
    right: -6,
    minWidth: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: "#a83766",
  },
  count: { fontSize: 13, lineHeight: 17, color: "#ffffff" },
  date: { width: 56, height: 65 },
  address: { flex: 1 },
  bone: { alignSelf: "center", height: 80, marginVertical: 6 },
});
