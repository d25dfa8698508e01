import { AppState } from "react-native";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { getStartupInfoEx } from "@/services/startup-data";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { Dashboard } from "./dashboard/dashboard";

const PROFILE_FRESH_FOR = 600_000;

/** What a pull brings up to date; the fixed texts stay as the start loaded them. */
const renewed = ["alerts", "banners", "contents_categories", "event_categories", "events"] as const;

interface State {
  refreshing: boolean;
}

/** The dashboard: what residents see every morning, and where they come back to. */
class Main extends ScreenBase<object, State> {
  static componentName = "Main";
  state: State = { refreshing: false };

  private lastProfileRefreshed = Date.now();
  private readonly subscriptions: (() => void)[] = [];

  componentDidMount() {
    super.componentDidMount();
    const { navigation, setNavigation } = this.props;
    if (navigation) {
      setNavigation(navigation);
      this.subscriptions.push(navigation.addListener("focus", this.actualize));
    }
    const appState = AppState.addEventListener("change", (state) => state === "active" && this.actualize());
    this.subscriptions.push(() => appState.remove());

    if (this.profile && this.profile.firstname === "")
      navigation?.navigate("RegisterWithPersons", { needAddPerson: 1 });
    if (!Common.onboarded) navigation?.navigate("Onboarding");
    this.actualize();
  }

  componentDidUpdate(before: ScreenProps) {
    if (before !== this.props && !Common.weatherTools.weather && !Common.weatherTools.loading) this.refresh();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    for (const end of this.subscriptions.splice(0)) end();
  }

  backPress = () => leaveApp();

  /** Whoever comes back to the dashboard finds it up to date. */
  actualize = () => {
    // Yesterday's events may be over with the night.
    this.forceUpdate();
    const now = Date.now();
    if (!this.props.profileRefreshing && now - this.lastProfileRefreshed > PROFILE_FRESH_FOR) {
      this.props.reloadProfile();
      this.lastProfileRefreshed = now;
    }
    const { loading, isFresh } = Common.weatherTools;
    if (!isFresh && !loading) this.refresh();
  };

  refresh = async () => {
    const tools = Common.weatherTools;
    if (!tools.refresh) return;
    tools.loading = true;
    await tools.refresh(undefined, this.theme, this.props.setTheme, this.t);
    tools.loading = false;
  };

  refreshMain = async () => {
    if (this.state.refreshing) return;
    this.setState({ refreshing: true });
    if (this.profile && !this.props.profileRefreshing) this.props.reloadProfile();
    await this.tryGetMain();
    this.setState({ refreshing: false });
  };

  private async tryGetMain() {
    const payload = await getStartupInfoEx();
    if (!payload) return;
    const news = Object.fromEntries(renewed.map((field) => [field, payload[field]]));
    Common.startup_data = { ...Common.startup_data, ...news };
  }

  render() {
    return (
      <Dashboard
        navigation={this.props.navigation}
        refreshing={this.state.refreshing}
        onRefresh={this.refreshMain}
        onBack={this.backPress}
      />
    );
  }
}

export default withCommonContext(Main);
