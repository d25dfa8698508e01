import { type Translator, translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { PageContext, PageParts } from "@/transport/section";
import { SectionGrid, SectionScreen } from "@/ui/section";
import { pages } from "./pages";

/** Everything that moves people through the city, a page for each. */
class Transport extends SectionScreen {
  static componentName = "Transport";
  protected readonly section = "transport";

  private parts = new PageParts();
  private stopListening = () => {};

  componentDidMount() {
    super.componentDidMount();
    // Several parts may change at once: only what has come of it is reported.
    this.stopListening = this.parts.subscribe(() => this.forceUpdate(this.report));
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.stopListening();
  }

  protected nameOf = (page: number, t: Translator) => t("menu", "transport")[page];

  protected namesOfPage() {
    return [this.nameOf(this.state.page, translateDefault), this.parts.screenName()];
  }

  protected get title() {
    const key = this.parts.title();
    return key ? this.t.text(key, "transport") : super.title;
  }

  protected closeInPage() {
    return this.parts.back();
  }

  protected renderPage(page: number) {
    const Page = pages[page]?.Page;
    return (
      <PageContext value={this.parts}>
        {/* Each page begins anew, also where two are the same component. */}
        {Page && <Page key={page} />}
      </PageContext>
    );
  }

  protected renderGrid(current: number) {
    const cells = pages.map(({ picture }, page) => ({
      name: this.nameOf(page, this.t) ?? "",
      picture,
      isCurrent: page === current,
      onPress: () => this.choose(page),
    }));
    return <SectionGrid cells={cells} />;
  }
}

export default withCommonContext(Transport);
