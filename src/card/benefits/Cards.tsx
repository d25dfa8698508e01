import { View } from "react-native";
import { SignedIn } from "@/account";
import { Common } from "@/common";
import { type TextKey, translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { PagePlaceholder } from "@/ui/placeholder";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { TopBar } from "@/ui/top-bar";

interface Tab {
  label: TextKey<"cards">;
  /** Only for somebody who is signed in; others find the login form there. */
  isPersonal?: boolean;
}

const tabs = {
  card: { label: "my", isPersonal: true },
  family: { label: "family", isPersonal: true },
  ticket: { label: "ticket", isPersonal: true },
  sunday: { label: "sunday_subscr.title", isPersonal: true },
  map: { label: "map" },
  list: { label: "list" },
  discounts: { label: "discounts" },
  faq: { label: "faq" },
} as const satisfies Record<string, Tab>;

export type CardTab = keyof typeof tabs;

const keys = Object.keys(tabs) as CardTab[];

interface State {
  mode?: CardTab;
}

/** All about the resident card. The phone's back button is left to what stands in the tabs, and else to the stack. */
class Cards extends ScreenBase<object, State> {
  static componentName = "Cards";
  state: State = { mode: this.firstTab };
  private wasSignedIn = Boolean(Common.key);

  private get requestedTab(): CardTab | undefined {
    return keys.find((key) => key === this.parameters<"Cards">().mode);
  }

  private get firstTab(): CardTab | undefined {
    const { mode, showOwnCard, cardsNotification } = this.parameters<"Cards">();
    if (showOwnCard || cardsNotification) return "family";
    return mode ? this.requestedTab : "card";
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("mode_set_time");
    this.isNewer("showOwnCardSetTime");
  }

  componentDidUpdate() {
    const isOwnCardWanted = this.isNewer("showOwnCardSetTime") && this.parameters<"Cards">().showOwnCard;
    if (this.isNewer("mode_set_time")) this.choose(this.requestedTab);
    else if (isOwnCardWanted) this.choose("family");
    if (this.wasSignedIn === Boolean(Common.key)) return;
    this.wasSignedIn = Boolean(Common.key);
    Common.setScreenName(this.screenName());
  }

  screenName = () => {
    const { mode } = this.state;
    const title = translateDefault("title", "cards");
    if (!mode) return title;
    if (!Common.key && ["card", "family", "ticket"].includes(mode)) return translateDefault("login", "auth");
    return `${title} - ${translateDefault(tabs[mode].label, "cards")}`;
  };

  choose = (mode: CardTab | undefined) =>
    this.setState({ mode }, () => Common.setScreenName(this.screenName()));

  render() {
    const { mode } = this.state;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "cards")}
            getScreenName={this.screenName}
          />
        }
        page={
          <>
            <TabStrip
              tabs={keys.map((key) => ({ key, title: this.t.text(tabs[key].label, "cards") }))}
              chosen={mode}
              onChoose={this.choose}
            />
            <View style={sharedStyles.container}>{mode && this.renderTab(mode)}</View>
          </>
        }
      />
    );
  }

  private renderTab(mode: CardTab) {
    const { isPersonal }: Tab = tabs[mode];
    return isPersonal ? (
      <SignedIn key={mode}>{this.renderContents(mode)}</SignedIn>
    ) : (
      this.renderContents(mode)
    );
  }

  private renderContents(mode: CardTab) {
    switch (mode) {
      default:
        return <PagePlaceholder />;
    }
  }
}

export default withCommonContext(Cards);
