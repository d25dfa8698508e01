import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { deliver, isDone } from "@/services/ask";
import { useLang } from "@/services/context";
import { from, number, readReply } from "@/services/replies";
import { useIsSignedIn } from "@/services/session";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { Fact } from "@/ui/fact";
import { MapInPage } from "@/ui/map/map-in-page";
import { Thumbnails } from "@/ui/picture/thumbnails";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type Proposal, placeOf } from "./proposal";
import { proposalIn, renewProposals, useProposal } from "./queries";
import { sayLocationIsOff } from "./say-location-is-off";

/** A proposal with its details, and the button to vote for it. */
export function ProposalView({ id }: { id: Id }) {
  const { t } = useLang("trees");
  const isSignedIn = useIsSignedIn();
  const { name } = useScreen();
  return (
    <Awaited answer={useProposal(id)}>
      {(proposal) => (
        <View style={[styles.page, LayoutStyles.get().fieldsContainer]}>
          <View style={styles.row}>
            <Fact label={`${t.text("number")}:`} value={proposal.id} />
            <Fact label={`${t.text("date")}:`} value={proposal.date} />
            <Fact label={`${t.text("votes")}:`} value={proposal.total_votes} />
          </View>
          <Fact label={`${t.text("descr_hint")}:`} value={proposal.text} />
          <Fact label={`${t.text("address")}:`} value={proposal.address} />
          {isSignedIn && <Vote proposal={proposal} />}
          <MapInPage
            place={placeOf(proposal)}
            name={proposal.address}
            height={Math.max(200, Common.scaleWidth / 2)}
            onServiceOff={() => sayLocationIsOff(name)}
          />
          <Thumbnails paths={proposal.thumbs} />
        </View>
      )}
    </Awaited>
  );
}

function Vote({ proposal }: { proposal: Proposal }) {
  const { t } = useLang("trees");
  if (proposal.is_mine) return <Text kind="body">{t.text("cannot_vote_own")}</Text>;
  const hasVoted = Boolean(proposal.is_voted_by_me);
  const vote = async () => {
    const { id } = proposal;
    const { problem } = await deliver(t, {
      what: `Vote ${id}`,
      send: () => api.trees.voteTree(id),
      alerts: ["PLANT_TREE_VOTE_NETWORK_FAILED_ERROR", "PLANT_TREE_VOTE_NETWORK_UKNOWN_ERROR"],
      read: from({ info: { success: number } }, ({ info }) => isDone(info.success, 1)),
      find: async (options) =>
        readReply(
          await api.trees.getTree({ id, withSession: true }, options),
          from(proposalIn, ({ is_voted_by_me }) => is_voted_by_me || null),
        ),
    });
    if (problem) Common.setAlert({ alert: problem.alert });
    // After a failure too: the vote may have been counted.
    await renewProposals();
  };
  return (
    <>
      <Text kind="body">{t.text("can_vote")}</Text>
      <AppButton
        key={String(hasVoted)}
        mode={hasVoted ? "grayed.little" : "blue.little"}
        text={t.text(hasVoted ? "voted" : "vote")}
        disabled={hasVoted}
        onPressInstant
        onPress={vote}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 20 },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 20 },
});
