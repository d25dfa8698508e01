import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { Filtered } from "@/ui/filtered";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TabStrip } from "@/ui/tab-strip";
import { TopBar } from "@/ui/top-bar";
import { FillingsList } from "./FillingsList";
import { FillingsMapTab } from "./FillingsMapTab";
import { atFirst, cleared, type ReportFilter } from "./filter";
import { FillingsFilterForm } from "./filter-form";

const tabs = ["map", "add", "my", "list"] as const;
export type ReportsTab = (typeof tabs)[number];

const screenNames: Record<ReportsTab, string> = {
  map: " - Map",
  add: " - Add",
  my: " - Own",
  list: " - List",
};

interface State {
  mode?: ReportsTab;
  filter: ReportFilter;
  /** Each increase opens or shuts the filter panel. */
  slidePanelOpen: number;
  slidePanelClose: number;
}

/** The residents' reports: on a map, in a list, one's own; and the way to a new one. */
class Fillings extends ScreenBase<object, State> {
  static componentName = "Fillings";
  state: State = {
    mode: this.requestedMode,
    filter: atFirst,
    slidePanelOpen: 0,
    slidePanelClose: 0,
  };

  backPress = this.leave;

  private get requestedMode(): ReportsTab | undefined {
    const { route } = this.props;
    if (route?.name === "FillingsMap") return "map";
    const { mode } = this.parameters<"Fillings">();
    return tabs.find((tab) => tab === mode);
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("mode_set_time");
  }

  componentDidUpdate() {
    if (this.isNewer("mode_set_time")) this.open(this.requestedMode);
    if (this.state.filter.ownFillings && !Common.key) this.setFilter(this.state.filter);
  }

  /** Whoever comes from a report of her own mustn't look for it behind an old filter. */
  private open(mode: ReportsTab | undefined) {
    this.setState({ mode });
    if (mode === "my") this.show(atFirst);
  }

  screenName = () => {
    const { mode } = this.state;
    return translateDefault.text("title", "fillings") + (mode ? screenNames[mode] : "");
  };

  choose = (tab: ReportsTab) => {
    const { navigation } = this.props;
    if (!Common.key && (tab === "add" || tab === "my")) navigation?.navigate("Login");
    else if (tab === "add") navigation?.navigate("FillingsAdd");
    else this.setState({ mode: tab }, () => Common.setScreenName(this.screenName()));
  };

  /** An emptied search changes nothing: only its chip, or clearing, ends it. Lists know no "own only". */
  applyForm = (filter: ReportFilter) =>
    this.setFilter({
      ...filter,
      filterKeywords: filter.filterKeywords.trim() || this.state.filter.filterKeywords,
    });

  setFilter = (filter: ReportFilter) => {
    const ownFillings = filter.ownFillings && this.state.mode === "map" && Boolean(Common.key);
    this.show({ ...filter, ownFillings });
  };

  clearFilters = () => this.show({ ...cleared });

  private show(filter: ReportFilter) {
    this.setState(({ slidePanelClose }) => ({ filter, slidePanelClose: slidePanelClose + 1 }));
  }

  openFilterForm = () => this.setState(({ slidePanelOpen }) => ({ slidePanelOpen: slidePanelOpen + 1 }));

  render() {
    const { navigation } = this.props;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={navigation}
            title={this.t.text("title", "fillings")}
            getScreenName={this.screenName}
          />
        }
        page={
          <>
            <TabStrip
              tabs={tabs.map((tab) => ({ key: tab, title: this.t.text(tab, "fillings") }))}
              chosen={this.state.mode}
              onChoose={this.choose}
            />
            {this.renderContents()}
          </>
        }
      />
    );
  }

  private renderContents() {
    const { mode, filter, slidePanelOpen, slidePanelClose } = this.state;
    if (!mode || mode === "add") return null;
    const chips = { filter, onFilter: this.setFilter, onClear: this.clearFilters };
    const isMap = mode === "map";
    const hasOwn = isMap && Boolean(this.profile);
    return (
      <Filtered
        key={String(isMap)}
        formHeight={isMap ? (hasOwn ? 475 : 425) : 500}
        opened={slidePanelOpen}
        shut={slidePanelClose}
        form={
          <FillingsFilterForm
            filter={filter}
            onFilter={this.applyForm}
            onClear={this.clearFilters}
            enableSorting={!isMap}
            ownFillingsOption={hasOwn}
          />
        }
      >
        {isMap ? (
          <FillingsMapTab {...chips} openFilterForm={this.openFilterForm} />
        ) : (
          <FillingsList key={mode} {...chips} mode={mode === "my" ? "my" : undefined} />
        )}
      </Filtered>
    );
  }
}

export default withCommonContext(Fillings);
