import { type ComponentProps, Suspense } from "react";
import { View } from "react-native";
import { SignedIn } from "@/account";
import { FamilyTab } from "@/card/holders";
import { Common } from "@/common";
import { type TextKey, translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { Busy } from "@/ui/busy";
import { Filtered } from "@/ui/filtered";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { TopBar } from "@/ui/top-bar";
import { CardTicketTab } from "./CardTicketTab";
import { DiscountsList } from "./discounts/list";
import { OwnCard } from "./own-card/own-card";
import { anything, type PartnerFilter } from "./partners/filter";
import { PartnerFilterChips } from "./partners/filter-chips";
import { PartnerFilterForm } from "./partners/filter-form";
import { PartnerList } from "./partners/list";
import { PartnersMap } from "./partners/map";
import type { PartnerRecord } from "./partners/partner";
import { CardQuestions } from "./questions";
import { SundaySubscr } from "./sunday/SundaySubscr";

const labels = {
  card: "my",
  family: "family",
  ticket: "ticket",
  sunday: "sunday_subscr.title",
  map: "map",
  list: "list",
  discounts: "discounts",
  faq: "faq",
} as const satisfies Record<string, TextKey<"cards">>;

type CardTab = keyof typeof labels;

const keys = Object.keys(labels) as CardTab[];

/** The tabs of somebody who is signed in. Others find the login form there. */
const personal: Partial<Record<CardTab, ComponentProps<typeof SignedIn>["children"]>> = {
  card: (person) => <OwnCard person={person} />,
  ticket: <CardTicketTab />,
  sunday: (person) => <SundaySubscr person={person} />,
};

interface State {
  mode?: CardTab;
  /** The family shows the person's own card first. */
  isForOwnCard: boolean;
  filter: PartnerFilter;
  /** The one that was touched on the map. */
  partner?: PartnerRecord["id"];
  /** Each increase opens or shuts the filter panel. */
  panelOpen: number;
  panelClose: number;
  /** Each increase has the form begin anew with the filter as it is. */
  form: number;
}

/** All about the resident card. The phone's back button is left to what stands in the tabs, and else to the stack. */
class Cards extends ScreenBase<object, State> {
  static componentName = "Cards";
  state: State = {
    mode: this.firstTab,
    isForOwnCard: Boolean(this.parameters<"Cards">().showOwnCard),
    filter: anything,
    panelOpen: 0,
    panelClose: 0,
    form: 0,
  };
  private wasSignedIn = Boolean(Common.key);
  /** From then on the person finds her own way to her card. */
  private hasChosen = false;
  /** What is open in the family, by the name under which it is reported. */
  private familyPage?: string;

  private get requestedTab(): CardTab | undefined {
    const name: string | undefined = this.props.route?.name;
    if (name === "CardsList") return "list";
    if (name === "CardsMap") return "map";
    return keys.find((key) => key === this.parameters<"Cards">().mode);
  }

  private get firstTab(): CardTab | undefined {
    const { mode, showOwnCard, cardsNotification } = this.parameters<"Cards">();
    if (showOwnCard || cardsNotification) return "family";
    return this.requestedTab ?? (mode ? undefined : "card");
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("mode_set_time");
    this.isNewer("showOwnCardSetTime");
  }

  componentDidUpdate() {
    const isOwnCardWanted = this.isNewer("showOwnCardSetTime") && this.parameters<"Cards">().showOwnCard;
    if (isOwnCardWanted && !this.hasChosen) this.setState({ isForOwnCard: true });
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
    const page = Common.key && mode === "family" && this.familyPage;
    return [title, translateDefault(labels[mode], "cards"), page].filter(Boolean).join(" - ");
  };

  private showFamilyPage = (name: string | undefined) => {
    if (name === this.familyPage) return;
    this.familyPage = name;
    Common.setScreenName(this.screenName());
  };

  private press = (mode: CardTab) => {
    this.hasChosen = true;
    this.setState({ isForOwnCard: false });
    this.choose(mode);
  };

  choose = (mode: CardTab | undefined) =>
    this.setState({ mode }, () => Common.setScreenName(this.screenName()));

  applyForm = (filter: PartnerFilter) =>
    this.setState(({ panelClose }) => ({ filter, panelClose: panelClose + 1 }));

  /** What was being edited ends when a chip or the cross changes the filter. */
  setFilter = (filter: PartnerFilter) => this.setState(({ form }) => ({ filter, form: form + 1 }));

  clearFilter = () =>
    this.setState(({ form, panelClose }) => ({
      filter: anything,
      form: form + 1,
      panelClose: panelClose + 1,
    }));

  showPartner = (partner: PartnerRecord["id"]) => this.setState({ partner });

  openFilterForm = () => this.setState(({ panelOpen }) => ({ panelOpen: panelOpen + 1 }));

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
              tabs={keys.map((key) => ({ key, title: this.t.text(labels[key], "cards") }))}
              chosen={mode}
              onChoose={this.press}
            />
            <View style={sharedStyles.container}>{mode && this.renderTab(mode)}</View>
          </>
        }
      />
    );
  }

  private renderFamily = (person: PersonRecord) => (
    <Suspense fallback={<Busy />}>
      <FamilyTab person={person} isForOwnCard={this.state.isForOwnCard} onPage={this.showFamilyPage} />
    </Suspense>
  );

  private renderTab(mode: CardTab) {
    const contents = mode === "family" ? this.renderFamily : personal[mode];
    return contents ? <SignedIn key={mode}>{contents}</SignedIn> : this.renderContents(mode);
  }

  private renderContents(mode: CardTab) {
    if (mode === "faq") return <CardQuestions />;
    const { filter, panelOpen, panelClose, form } = this.state;
    const isMap = mode === "map";
    const chips = { filter, onFilter: this.setFilter, onClear: this.clearFilter };
    return (
      <Filtered
        key={String(isMap)}
        formHeight={isMap ? 415 : 490}
        opened={panelOpen}
        shut={panelClose}
        form={
          <PartnerFilterForm
            key={form}
            filter={filter}
            onFilter={this.applyForm}
            onClear={this.clearFilter}
            canSort={!isMap}
          />
        }
      >
        {isMap ? (
          <PartnersMap
            {...chips}
            openFilterForm={this.openFilterForm}
            chosen={this.state.partner}
            onChoose={this.showPartner}
          />
        ) : (
          <>
            <PartnerFilterChips {...chips} />
            {mode === "list" ? <PartnerList filter={filter} /> : <DiscountsList filter={filter} />}
          </>
        )}
      </Filtered>
    );
  }
}

export default withCommonContext(Cards);
