import { useRef } from "react";
import { withCommonContext } from "@/services/context";
import { Footer, type FooterHandle } from "@/ui/footer";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { TopBar } from "@/ui/top-bar";
import { Announcements } from "./articles/announcements";

/** The city's announcements. */
class Alerts extends ScreenBase {
  static componentName = "Alerts";
  backPress = this.leave;

  render() {
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("alerts", "articles")} />}
        page={<Page />}
      />
    );
  }
}

function Page() {
  const { navigation } = useScreen();
  const footer = useRef<FooterHandle>(null);
  return (
    <>
      <Announcements onScroll={(event) => footer.current?.animate(event)} />
      <Footer ref={footer} navigation={navigation} />
    </>
  );
}

export default withCommonContext(Alerts);
