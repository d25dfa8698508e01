import { createRef, Suspense } from "react";
import { View } from "react-native";
import { FavouritePartners } from "@/card/benefits";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { outOfReach } from "@/ui/out-of-reach";
import { Pager, type PagerHandle } from "@/ui/pager";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { TopBar } from "@/ui/top-bar";
import { StarredAnnouncements } from "./articles/announcements";
import { StarredArticles } from "./articles/articles-list";
import { StarredEvents } from "./events/events-list";

/** By their place among the names of the tabs, with the name under which each is reported. */
const lists = [
  { tab: 0, name: translateDefault.text("title", "articles"), List: StarredArticles },
  { tab: 1, name: translateDefault.text("title", "events"), List: StarredEvents },
  { tab: 2, name: "Partners", List: FavouritePartners },
  { tab: 3, name: translateDefault.text("alerts", "articles"), List: StarredAnnouncements },
];

/** All that got a star, by kind. */
class Favorites extends ScreenBase<object, { shown: number }> {
  static componentName = "Favorites";
  state = { shown: 0 };
  backPress = this.leave;
  private readonly pager = createRef<PagerHandle>();

  screenName = () => `${translateDefault.text("favs", "articles")} - ${lists[this.state.shown]?.name}`;

  private show = (shown: number) => this.setState({ shown }, () => Common.setScreenName(this.screenName()));

  private choose = (shown: number) => {
    this.show(shown);
    this.pager.current?.scrollTo(shown);
  };

  render() {
    const { navigation } = this.props;
    const { shown } = this.state;
    const titles = this.t("fav_tabs", "articles");
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={navigation}
            title={this.t.text("favs", "articles")}
            getScreenName={this.screenName}
          />
        }
        page={
          <>
            <TabStrip
              tabs={lists.map(({ tab }, key) => ({ key, title: `${titles[tab]}`.toUpperCase() }))}
              chosen={shown}
              onChoose={this.choose}
            />
            <Pager
              ref={this.pager}
              pageWidth={Common.scaleWidth}
              onPage={(page) => page !== shown && this.show(page)}
            >
              {lists.map(({ tab, List }, place) => (
                <View key={tab} style={sharedStyles.container} {...outOfReach(place !== shown)}>
                  <Suspense>
                    <List />
                  </Suspense>
                </View>
              ))}
            </Pager>
          </>
        }
      />
    );
  }
}

export default withCommonContext(Favorites);
