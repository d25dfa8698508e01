import { SignedIn } from "@/account";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import type { Id } from "@/services/values";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Beginning } from "@/ui/screen/beginning";
import { TopBar } from "@/ui/top-bar";
import type { KindergartenChild, PageName } from "./child";
import { ChildList } from "./child-list";
import { KindergartenPage } from "./pages";

interface State {
  /** The child in the list whose pages are offered. */
  opened?: Id;
  page?: { child: KindergartenChild; name: PageName };
}

/** The children of the household that go to kindergarten, and what there is to see and say about each. */
class Children extends ScreenBase<object, State> {
  static componentName = "Children";
  state: State = {};

  backPress = () => (this.state.page ? this.show(undefined) : this.leave());

  screenName = () => {
    const { page } = this.state;
    const title = translateDefault.text("title", "children");
    return page ? `${title} - ${translateDefault.text(page.name, "children")}` : title;
  };

  private readonly show = (page: State["page"]) =>
    this.setState({ page }, () => Common.setScreenName(this.screenName()));

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "children")}
            alternativeBack={() => Common.closeAlertOrExecute(this.backPress)}
            getScreenName={this.screenName}
          />
        }
        page={
          <>
            <Beginning of={this.state.page} />
            <SignedIn login={{ extraBottomSpace: true }}>{this.renderPage()}</SignedIn>
          </>
        }
      />
    );
  }

  private renderPage() {
    const { opened, page } = this.state;
    if (!page)
      return (
        <ChildList
          opened={opened}
          onOpen={(child) => this.setState({ opened: child })}
          onPage={(child, name) => this.show({ child, name })}
        />
      );
    return <KindergartenPage {...page} onClose={() => this.show(undefined)} />;
  }
}

export default withCommonContext(Children);
