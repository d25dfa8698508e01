import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { SignedIn } from "@/account";
import { useLang } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { ScreenLayout, screen, useOpenedAnew } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { Wizard } from "./add/wizard";
import { ForPupils, OnceAllowanceIsKnown } from "./for-pupils";
import { OwnProposals } from "./own-proposals";
import { ProposalsMap } from "./proposals-map";
import { Questions } from "./questions";

const tabs = ["map", "add", "list", "faq"] as const;
type Tab = (typeof tabs)[number];

/** Pupils propose places for new trees, and vote for other pupils' proposals. */
function PlantTree({ mode = "map", mode_set_time }: RouteParameters<"PlantTree">) {
  const { t } = useLang("trees");
  const asked = tabs.find((tab) => tab === mode) ?? "faq";
  const { navigation } = useScreen();
  const [tab, setTab] = useState<Tab>(asked);
  const choose = (chosen: Tab) => {
    setTab(chosen);
    // The form is found again after a restart.
    navigation?.setParams({ mode: chosen });
  };
  useOpenedAnew(mode_set_time, () => setTab(asked));
  const names = t("tabs");
  return (
    <ScreenLayout title={t.text("title")}>
      <OnceAllowanceIsKnown>
        <TabStrip
          tabs={tabs.map((key, place) => ({ key, title: names[place] ?? "" }))}
          chosen={tab}
          onChoose={choose}
        />
        <View style={[sharedStyles.container, styles.page]}>
          {tab === "map" && <ProposalsMap onAdd={() => choose("add")} />}
          {tab === "add" && (
            <SignedIn>
              <ForPupils>
                <Wizard onEnd={() => choose("map")} />
              </ForPupils>
            </SignedIn>
          )}
          {tab === "list" && (
            <SignedIn>
              <ForPupils>
                <OwnProposals />
              </ForPupils>
            </SignedIn>
          )}
          {tab === "faq" && <Questions />}
        </View>
      </OnceAllowanceIsKnown>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ page: { overflow: "hidden" } });

export default screen("PlantTree", PlantTree);
