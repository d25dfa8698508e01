import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { PageContext, PageParts } from "@/transport/section";
import { outOfReach } from "@/ui/out-of-reach";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";
import { pages } from "./pages";
import { SectionMenu } from "./section-menu";

interface State {
  /** A row of `pages`; -1 before one is chosen. */
  page: number;
  isMenuOpen: boolean;
}

/** Everything that moves people through the city, a page for each. */
class Transport extends ScreenBase<object, State> {
  static componentName = "Transport";
  state: State = { page: this.requestedPage ?? 0, isMenuOpen: true };

  private parts = new PageParts();
  private stopListening = () => {};

  private get requestedPage(): number | undefined {
    const { page } = (this.props.route?.params ?? {}) as { page?: number | string };
    return Number(page) > -2 ? Number(page) : undefined;
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("page_set_time");
    this.stopListening = this.parts.subscribe(() => this.onPartsChange());
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.stopListening();
  }

  componentDidUpdate() {
    const page = this.requestedPage;
    if (page !== undefined && this.isNewer("page_set_time") && page !== this.state.page)
      this.setState({ page, isMenuOpen: true }, this.report);
  }

  private onPartsChange() {
    this.forceUpdate();
    this.report();
  }

  private report = () => {
    if (this.props.navigation?.isFocused()) Common.setScreenName(this.screenName());
  };

  screenName = () => {
    const { page, isMenuOpen } = this.state;
    const t = translateDefault;
    const parts: string[] = [t.text("title", "transport")];
    if (!isMenuOpen) parts.push(t("menu", "transport")[page] ?? "", this.parts.screenName() ?? "");
    return parts.filter(Boolean).join(" - ");
  };

  backPress = () => {
    if (this.parts.back()) return;
    if (this.state.isMenuOpen) this.leave();
    else this.setState({ isMenuOpen: true }, this.report);
  };

  choose = (page: number) => this.setState({ page, isMenuOpen: false }, this.report);

  render() {
    const { page, isMenuOpen } = this.state;
    const names = this.t("menu", "transport");
    const key = this.parts.title();
    const title = key ? this.t.text(key, "transport") : (names[page] ?? this.t.text("title", "transport"));
    const Page = pages[page]?.Page;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={title}
            getScreenName={this.screenName}
            alternativeBack={() => Common.closeAlertOrExecute(this.backPress)}
          />
        }
        page={
          <View style={sharedStyles.container}>
            {Page && (
              <View style={[styles.content, isMenuOpen && styles.hidden]} {...outOfReach(isMenuOpen)}>
                <PageContext value={{ parts: this.parts, isShown: !isMenuOpen }}>
                  {/* Each page begins anew, also where two are the same component. */}
                  <Page key={page} />
                </PageContext>
              </View>
            )}
            {isMenuOpen && <SectionMenu names={names} current={page} onChoose={this.choose} />}
          </View>
        }
      />
    );
  }
}

const styles = StyleSheet.create({
  content: StyleSheet.absoluteFill,
  hidden: { opacity: 0 },
});

export default withCommonContext(Transport);
