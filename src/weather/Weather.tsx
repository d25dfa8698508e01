import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { WeatherPages } from "./pages";
import { type Tab, tabs } from "./tabs";

/** The weather, the air, where to swim, and what the city writes about it. */
class Weather extends ScreenBase<object, { tab: Tab }> {
  static componentName = "Weather";
  state = { tab: this.parameters<"Weather">().mode ?? tabs[0] };
  backPress = () => this.props.navigation?.navigate("Main");

  screenName = () => {
    const name = translateDefault("tabs", "weather")[tabs.indexOf(this.state.tab)];
    return `${translateDefault.text("title", "weather")} - ${name}`;
  };

  choose = (tab: Tab) => this.setState({ tab }, () => Common.setScreenName(this.screenName()));

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "weather")}
            getScreenName={this.screenName}
          />
        }
        page={<WeatherPages chosen={this.state.tab} onChoose={this.choose} />}
      />
    );
  }
}

export default withCommonContext(Weather);
