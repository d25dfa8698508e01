import { StyleSheet, View } from "react-native";
import { SignedIn } from "@/account";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { TopBar } from "@/ui/top-bar";
import { Wizard } from "./add/wizard";
import { ForPupils, OnceAllowanceIsKnown } from "./for-pupils";
import { OwnProposals } from "./own-proposals";
import { ProposalsMap } from "./proposals-map";
import { Questions } from "./questions";

const tabs = ["map", "add", "list", "faq"] as const;
type Tab = (typeof tabs)[number];

/** Pupils say where the city should plant trees, and vote for the places of others. */
class PlantTree extends ScreenBase<object, { tab: Tab }> {
  static componentName = "PlantTree";
  state = { tab: this.requested };
  backPress = this.leave;

  private get requested(): Tab {
    const { mode = "map" } = this.parameters<"PlantTree">();
    return tabs.find((tab) => tab === mode) ?? "faq";
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("mode_set_time");
  }

  componentDidUpdate() {
    if (this.isNewer("mode_set_time")) this.setState({ tab: this.requested });
  }

  private readonly choose = (tab: Tab) => this.setState({ tab });

  render() {
    const { tab } = this.state;
    const names = this.t("tabs", "trees");
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("title", "trees")} />}
        page={
          <OnceAllowanceIsKnown>
            <TabStrip
              tabs={tabs.map((key, place) => ({ key, title: names[place] ?? "" }))}
              chosen={tab}
              onChoose={this.choose}
            />
            <View style={[sharedStyles.container, styles.page]}>{this.renderTab()}</View>
          </OnceAllowanceIsKnown>
        }
      />
    );
  }

  private renderTab() {
    switch (this.state.tab) {
      case "map":
        return <ProposalsMap onAdd={() => this.choose("add")} />;
      case "add":
        return (
          <SignedIn>
            <ForPupils>
              <Wizard onEnd={() => this.choose("map")} />
            </ForPupils>
          </SignedIn>
        );
      case "list":
        return (
          <SignedIn>
            <ForPupils>
              <OwnProposals />
            </ForPupils>
          </SignedIn>
        );
      case "faq":
        return <Questions />;
    }
  }
}

const styles = StyleSheet.create({ page: { overflow: "hidden" } });

export default withCommonContext(PlantTree);
