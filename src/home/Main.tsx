import { DateTime } from "luxon";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { getStartupInfoEx, keepStartupInfo } from "@/services/startup-data";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { onEachFocus } from "@/ui/screen/on-front";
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
  private drawnOn = DateTime.now().toISODate();
  private stopActualizing = () => {};

  componentDidMount() {
    super.componentDidMount();
    const { navigation, setNavigation } = this.props;
    if (navigation) setNavigation(navigation);
    if (this.profile && this.profile.firstname === "")
      navigation?.navigate("RegisterWithPersons", { needAddPerson: 1 });
    if (!Common.onboarded) navigation?.navigate("Onboarding");
    this.stopActualizing = onEachFocus(navigation, this.actualize);
  }

  componentDidUpdate(before: ScreenProps) {
    if (before !== this.props && !Common.weatherTools.weather && !Common.weatherTools.loading) this.refresh();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.stopActualizing();
  }

  backPress = () => leaveApp();

  /** Whoever comes back to the dashboard finds it up to date. */
  actualize = () => {
    const today = DateTime.now().toISODate();
    if (today !== this.drawnOn) {
      // Yesterday's events are over, and a phone keeps the app for days: nobody has asked for today's announcements yet.
      this.forceUpdate();
      this.tryGetMain(() => true);
    }
    this.drawnOn = today;
    const now = Date.now();
    if (!this.props.profileRefreshing && now - this.lastProfileRefreshed > PROFILE_FRESH_FOR) {
      this.props.reloadProfile();
      this.lastProfileRefreshed = now;
    }
    const { loading, isFresh } = Common.weatherTools;
    if (!isFresh && !loading) this.refresh();
  };

  refresh = () => Common.weatherTools.refresh?.(undefined, this.theme, this.props.setTheme, this.t, "Main");

  refreshMain = async () => {
    if (this.state.refreshing) return;
    this.setState({ refreshing: true });
    if (this.profile && !this.props.profileRefreshing) this.props.reloadProfile();
    await this.tryGetMain();
    this.setState({ refreshing: false });
  };

  private async tryGetMain(isQuiet?: () => boolean) {
    const payload = await getStartupInfoEx(isQuiet);
    if (!payload) return;
    const came = renewed.filter((field) => payload[field]);
    const news = Object.fromEntries(came.map((field) => [field, payload[field]]));
    Common.startup_data = { ...Common.startup_data, ...news };
    keepStartupInfo(Common.startup_data);
  }

  render() {
    return (
      <Dashboard
        navigation={this.props.navigation}
        refreshing={this.state.refreshing}
        onRefresh={this.refreshMain}
      />
    );
  }
}

export default withCommonContext(Main);
