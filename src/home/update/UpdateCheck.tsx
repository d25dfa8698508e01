import { ActivityIndicator, StyleSheet, View } from "react-native";
import { type StoreCheck, store } from "@/platform/store";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TopBar } from "@/ui/top-bar";
import { UpdateOffer } from "./UpdateOffer";

interface State {
  /** What the store has answered, or false when it can't be asked. */
  check?: StoreCheck | false;
}

/** Asks the store once, whenever the screen is opened. */
class UpdateCheck extends ScreenBase<object, State> {
  static componentName = "UpdateCheck";
  state: State = {};

  componentDidMount() {
    super.componentDidMount();
    this.checkStoreVersion();
  }

  private async checkStoreVersion() {
    this.setState({ check: await store.check().catch(() => false as const) });
  }

  render() {
    const { check } = this.state;
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("update.title", "about")} />}
        page={
          check ? (
            <UpdateOffer url={check.url} isUpdateAvailable={check.updateNeeded} onBack={this.leave} />
          ) : (
            <View style={[sharedStyles.container, sharedStyles.center]}>
              {check === undefined ? this.renderWait() : this.renderFailure()}
            </View>
          )
        }
      />
    );
  }

  private renderWait() {
    return <ActivityIndicator size="large" color={this.themeStyles.shapes.activityColor} />;
  }

  private renderFailure() {
    return (
      <Text style={[styles.failure, { color: this.themeStyles.fontColors.light }]}>
        {this.t.text("NETWORK_RETRY_TITLE", "alerts")}
      </Text>
    );
  }
}

export { UpdateOffer };
export default withCommonContext(UpdateCheck);

const styles = StyleSheet.create({
  failure: { paddingHorizontal: 20, fontFamily: "overpassregular", fontSize: 16, textAlign: "center" },
});
