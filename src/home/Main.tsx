import { createRef, type ReactElement } from "react";
import { AppState, FlatList, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { QuizWidget } from "@/community";
import { leaveApp } from "@/platform/back";
import { PullToRefresh } from "@/platform/pull-to-refresh";
import { withCommonContext } from "@/services/context";
import { getStartupInfoEx } from "@/services/startup-data";
import { Footer, type FooterHandle } from "@/ui/footer";
import { ScreenBase, ScreenLayout, type ScreenProps } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { Announcements } from "./dashboard/announcements";
import { Banners } from "./dashboard/banners";
import { CardHintPanel } from "./dashboard/card-hint-panel";
import { Events } from "./dashboard/events";
import { News } from "./dashboard/news";
import type { Category, Post } from "./dashboard/posts";
import { type CurrentWeather, currentWeather } from "./dashboard/weather";
import { WeatherTile } from "./dashboard/weather-tile";
import { MainSkeleton } from "./skeletons";

declare module "@/common" {
  interface CommonRecord {
    /** The dashboard, once there has been one. */
    mainThis?: { backPress: () => void };
    /** Shows these announcements on the dashboard. */
    applyMainAlerts?: (alerts: Post[]) => void;
  }
}

const PROFILE_FRESH_FOR = 600_000;

/** What a pull brings up to date; the fixed texts stay as the start loaded them. */
const renewed = ["alerts", "banners", "contents_categories", "event_categories", "events"] as const;

interface State {
  refreshing: boolean;
  weather?: CurrentWeather;
}

/** The dashboard: what residents see every morning, and where they come back to. */
class Main extends ScreenBase<object, State> {
  static componentName = "Main";
  state: State = { refreshing: false };

  private lastProfileRefreshed = Date.now();
  private readonly footer = createRef<FooterHandle>();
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

    Common.mainThis = this;
    Common.applyMainAlerts = (alerts) => {
      Common.startup_data = { ...Common.startup_data, alerts };
      this.forceUpdate();
    };
    if (this.profile && this.profile.firstname === "")
      navigation?.navigate("RegisterWithPersons", { needAddPerson: 1 });
    if (!Common.onboarded) navigation?.navigate("Onboarding");
    this.actualize();
  }

  componentDidUpdate(before: ScreenProps) {
    if (before !== this.props && !this.state.weather && !Common.weatherTools.loading) this.refresh();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    for (const end of this.subscriptions.splice(0)) end();
  }

  backPress = () => leaveApp();

  /** Whoever comes back to the dashboard finds it up to date. */
  actualize = () => {
    // The introduction may be over by now, and yesterday's events with the night.
    this.forceUpdate();
    const now = Date.now();
    if (!this.props.profileRefreshing && now - this.lastProfileRefreshed > PROFILE_FRESH_FOR) {
      this.props.reloadProfile();
      this.lastProfileRefreshed = now;
    }
    const { loading, isFresh } = Common.weatherTools;
    if (isFresh) this.applyWeather();
    else if (!loading) this.refresh();
  };

  refresh = async () => {
    const tools = Common.weatherTools;
    if (!tools.refresh) return;
    tools.loading = true;
    await tools.refresh(this.applyWeather, this.theme, this.props.setTheme, this.t);
    tools.loading = false;
  };

  applyWeather = () => {
    const weather = currentWeather(Common.weatherTools);
    if (weather) this.setState({ weather });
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

  /** From the top of the page to its end, each with a key of its own. */
  private sections(): { key: string; section: ReactElement }[] {
    const { navigation } = this.props;
    const { alerts, banners, events, contents_categories: categories = [] } = Common.startup_data;
    return [
      { key: "card_hints", section: <CardHintPanel person={this.profile} navigation={navigation} /> },
      { key: "alerts", section: <>{alerts && <Announcements posts={alerts} navigation={navigation} />}</> },
      ...categories.map((category: Category) => ({
        key: `category-${category.id}`,
        section: <News category={category} navigation={navigation} />,
      })),
      { key: "quiz", section: <QuizWidget navigation={navigation} /> },
      { key: "weather", section: <WeatherTile weather={this.state.weather} navigation={navigation} /> },
      { key: "banners", section: <>{banners && <Banners banners={banners} />}</> },
      { key: "events", section: <>{events && <Events events={events} navigation={navigation} />}</> },
    ];
  }

  render() {
    if (!Common.onboarded || !Common.startup_data.contents_categories)
      return (
        <View style={[styles.full, { backgroundColor: this.themeStyles.shapes.backgroundColor }]}>
          <MainSkeleton />
        </View>
      );
    return (
      <ScreenLayout
        isDiagonal
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            alternativeBack={() => Common.closeAlertOrExecute(this.backPress)}
          />
        }
        page={
          <>
            {!Common.hooks.hideMain && this.renderPage()}
            <Footer ref={this.footer} navigation={this.props.navigation} />
          </>
        }
      />
    );
  }

  private renderPage() {
    const { fontColors, shapes } = this.themeStyles;
    return (
      <FlatList
        role="main"
        aria-label={this.t.text("main")}
        data={this.sections()}
        renderItem={({ item }) => item.section}
        keyExtractor={({ key }) => key}
        initialNumToRender={4}
        maxToRenderPerBatch={15}
        windowSize={15}
        scrollEventThrottle={3}
        onScroll={(event) => this.footer.current?.animate(event)}
        refreshControl={
          <PullToRefresh
            refreshing={this.state.refreshing}
            onRefresh={this.refreshMain}
            color={fontColors.selectableSelected}
            backgroundColor={shapes.backgroundColor}
          />
        }
        contentContainerStyle={styles.page}
      />
    );
  }
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { paddingTop: 20, paddingBottom: 70 },
});

export default withCommonContext(Main);
