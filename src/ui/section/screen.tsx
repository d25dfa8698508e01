import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Translator, translateDefault } from "@/i18n";
import { pressBack } from "@/platform/back";
import { outOfReach } from "../out-of-reach";
import { ScreenBase, ScreenLayout } from "../screen";
import { Beginning } from "../screen/beginning";
import { sharedStyles } from "../styles";
import { TopBar } from "../top-bar";
import { PageShown } from "./shown";

interface State {
  /** -1 before one is chosen. */
  page: number;
  isGridOpen: boolean;
}

/**
 * A part of the app with pages of its own, and a grid that leads to them. The back button leads from a page to the grid,
 * and from there out. What is in a page stays while the grid lies over it. Whoever opens the route says which page, and in
 * `page_set_time` when.
 */
export abstract class SectionScreen extends ScreenBase<object, State> {
  state: State = { page: this.requestedPage ?? 0, isGridOpen: true };

  /** Where its texts are; `title` there is its name. */
  protected abstract readonly section: "transport" | "wastes";
  protected abstract nameOf(page: number, t: Translator): string | undefined;
  protected abstract renderPage(page: number): ReactNode;
  protected abstract renderGrid(current: number): ReactNode;

  private get requestedPage(): number | undefined {
    const { page } = (this.props.route?.params ?? {}) as { page?: number | string };
    return Number(page) > -2 ? Number(page) : undefined;
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("page_set_time");
  }

  componentDidUpdate() {
    const page = this.requestedPage;
    if (page !== undefined && this.isNewer("page_set_time") && page !== this.state.page)
      this.setState({ page, isGridOpen: true }, this.report);
  }

  protected report = () => {
    if (this.props.navigation?.isFocused()) Common.setScreenName(this.screenName());
  };

  /** What is reported of the page in front. */
  protected namesOfPage(): (string | undefined)[] {
    return [this.nameOf(this.state.page, translateDefault)];
  }

  screenName = () => {
    const names = this.state.isGridOpen ? [] : this.namesOfPage();
    return [translateDefault.text("title", this.section), ...names].filter(Boolean).join(" - ");
  };

  protected get title() {
    return this.nameOf(this.state.page, this.t) || this.t.text("title", this.section);
  }

  /** Closes what was opened last in the page; false when there was nothing. */
  protected closeInPage() {
    return false;
  }

  backPress = () => {
    if (this.state.isGridOpen) this.leave();
    else if (!this.closeInPage()) this.setState({ isGridOpen: true }, this.report);
  };

  protected choose = (page: number) => this.setState({ page, isGridOpen: false }, this.report);

  render() {
    const { page, isGridOpen } = this.state;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.title}
            getScreenName={this.screenName}
            alternativeBack={pressBack}
          />
        }
        page={
          <View style={sharedStyles.container}>
            <Beginning of={isGridOpen || this.title} />
            <View style={[StyleSheet.absoluteFill, isGridOpen && styles.hidden]} {...outOfReach(isGridOpen)}>
              <PageShown value={!isGridOpen}>{this.renderPage(page)}</PageShown>
            </View>
            {isGridOpen && this.renderGrid(page)}
          </View>
        }
      />
    );
  }
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
