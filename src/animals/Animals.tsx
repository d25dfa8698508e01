import { type ReactNode, Suspense } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { type Translator, translateDefault } from "@/i18n";
import { pressBack } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import { Busy } from "@/ui/busy";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Beginning } from "@/ui/screen/beginning";
import { SectionGrid, SectionTitle } from "@/ui/section";
import { sharedStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";
import { pages } from "./pages";

interface State {
  page: number;
  isGridOpen: boolean;
  /** The pages chosen before, to which the way back leads. */
  before: readonly number[];
}

const nameOf = (page: number, t: Translator) => t("tabs", "animals")[page] ?? "";

/** The shelter: who waits there for a home, and all about it. */
class Animals extends ScreenBase<object, State> {
  static componentName = "Animals";
  state: State = { page: this.requestedPage ?? 0, isGridOpen: true, before: [] };

  private get requestedPage(): number | undefined {
    const page = Number(this.parameters<"Animals">().page ?? Number.NaN);
    return pages[page] && page;
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("page_set_time");
  }

  componentDidUpdate() {
    const page = this.requestedPage;
    if (page !== undefined && this.isNewer("page_set_time") && page !== this.state.page)
      this.setState({ page, isGridOpen: false }, this.report);
  }

  private readonly report = () => {
    if (this.props.navigation?.isFocused()) Common.setScreenName(this.screenName());
  };

  screenName = () => {
    const { page, isGridOpen } = this.state;
    const title = translateDefault.text("title", "animals");
    return isGridOpen ? title : `${title} - ${nameOf(page, translateDefault)}`;
  };

  /** From a page to the grid, from there to the page before, and at last out. */
  backPress = () => {
    const { isGridOpen, before } = this.state;
    const last = before.at(-1);
    if (!isGridOpen) this.toggleGrid();
    else if (last === undefined) this.leave();
    else
      this.setState(
        ({ page }) => ({ page: last, before: before.slice(0, -1), isGridOpen: page === last }),
        this.report,
      );
  };

  private readonly toggleGrid = () =>
    this.setState(({ isGridOpen }) => ({ isGridOpen: !isGridOpen }), this.report);

  private readonly choose = (chosen: number) =>
    this.setState(
      ({ page, before }) => ({
        page: chosen,
        isGridOpen: false,
        before: before.at(-1) === page ? before : [...before, page],
      }),
      this.report,
    );

  private renderContents(): ReactNode {
    const { page, isGridOpen } = this.state;
    if (!isGridOpen) return <Suspense fallback={<Busy />}>{pages[page]?.page}</Suspense>;
    const cells = pages.map(({ picture }, place) => ({
      name: nameOf(place, this.t),
      picture,
      isCurrent: place === page,
      onPress: () => this.choose(place),
    }));
    return <SectionGrid cells={cells} />;
  }

  render() {
    const { page, isGridOpen } = this.state;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "animals")}
            getScreenName={this.screenName}
            alternativeBack={pressBack}
          />
        }
        page={
          <View style={sharedStyles.container}>
            <SectionTitle label={nameOf(page, this.t)} isGridOpen={isGridOpen} onToggle={this.toggleGrid} />
            <Beginning of={isGridOpen || page} />
            <View key={isGridOpen ? "grid" : page} style={sharedStyles.container}>
              {this.renderContents()}
            </View>
          </View>
        }
      />
    );
  }
}

export default withCommonContext(Animals);
