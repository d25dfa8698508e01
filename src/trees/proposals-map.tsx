import { pictures } from "@assets/pictures";
import { useCallback, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { useIsSignedIn } from "@/services/session";
import { BusyLayer } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { MapButtons, useMapControls } from "@/ui/map";
import { MapOrList } from "@/ui/modes";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE, LayoutStyles, sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { ProposalList } from "./proposal-list";
import { useAllowance, useProposalsOnMap } from "./queries";
import { sayLocationIsOff } from "./say-location-is-off";
import { TreeMap } from "./tree-map";

/** All proposals on a map or in a list, with a button to add one. */
export function ProposalsMap({ onAdd }: { onAdd: () => void }) {
  const { t } = useLang("common");
  const { name, setAlert } = useScreen();
  const { shapes } = useCurrentTheme().themeStyles;
  const proposals = useProposalsOnMap();
  const { data: allowance } = useAllowance();
  const isSignedIn = useIsSignedIn();
  const controls = useMapControls();
  const [mode, setMode] = useState<"map" | "list">("map");
  const left = isSignedIn && allowance?.isPupil ? allowance.left : undefined;
  const add = useCallback(() => {
    if (left !== undefined && left <= 0)
      setAlert({ alert: t.text("PLANT_TREE_IS_STUDENT_AND_CAN_ADD_CANT_ADD", "alerts") });
    else onAdd();
  }, [left, onAdd, setAlert, t]);
  return (
    <View style={sharedStyles.container}>
      <View style={[styles.modes, LayoutStyles.get().fieldsContainer]}>
        <MapOrList chosen={mode} onChoose={setMode} />
      </View>
      <View style={sharedStyles.container}>
        {mode === "list" ? (
          <ProposalList proposals={proposals.data ?? []} />
        ) : (
          <>
            <TreeMap controls={controls} proposals={proposals.data} />
            <MapButtons ownStaysOn controls={controls} onServiceOff={() => sayLocationIsOff(name)} />
          </>
        )}
        {proposals.alert && !proposals.data && (
          <View style={[styles.cover, { backgroundColor: shapes.backgroundColor }]}>
            <NothingCame text={proposals.alert} onRetry={proposals.refetch} />
          </View>
        )}
        <Pressable role="button" aria-label={t.text("acc_add")} onPress={add} style={styles.add}>
          <Image source={pictures["map/tree-add"]} style={sharedStyles.both100} accessible={false} />
        </Pressable>
        {proposals.isLoading && <BusyLayer isOpen />}
      </View>
      {left !== undefined && <Left count={left} />}
    </View>
  );
}

function Left({ count }: { count: number }) {
  const { t } = useLang("trees");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.left, { backgroundColor: shapes.backgroundColor }]}>
      <Icon picture="menu/trees" style={styles.tree} />
      <Text kind="body" style={styles.words}>
        {`${t.text("can_offer_more1")} `}
        <Text colour={count > 0 ? "light" : "red"} style={styles.count}>
          {count}
        </Text>
        {` ${t.text("can_offer_more2")}.`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  modes: { paddingTop: 12 },
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  add: { position: "absolute", left: 20, bottom: 25, width: 90, height: 90 },
  left: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingHorizontal: EDGE,
  },
  tree: { width: 35, height: 55 },
  words: { flexShrink: 1 },
  count: { fontSize: 28, lineHeight: 36 },
});
