import { Suspense, useRef, useState } from "react";
import { View } from "react-native";
import { FavouritePartners } from "@/card/benefits";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { Pager, type PagerHandle } from "@/ui/pager";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { StarredAnnouncements } from "./articles/announcements";
import { StarredArticles } from "./articles/articles-list";
import { StarredEvents } from "./events/events-list";

/** By their positions among the names of the tabs, with the name under which each is reported. */
const lists = [
  { tab: 0, name: translateDefault.text("title", "articles"), List: StarredArticles },
  { tab: 1, name: translateDefault.text("title", "events"), List: StarredEvents },
  { tab: 2, name: "Partners", List: FavouritePartners },
  { tab: 3, name: translateDefault.text("alerts", "articles"), List: StarredAnnouncements },
];

/** Everything that the user has given a star, by kind. */
export default screen("Favorites", () => {
  const { t } = useLang("articles");
  const pager = useRef<PagerHandle>(null);
  const [shown, show] = useState(0);
  useCaption({ name: `${translateDefault.text("favs", "articles")} - ${lists[shown]?.name}` });
  const choose = (place: number) => {
    show(place);
    pager.current?.scrollTo(place);
  };
  const titles = t("fav_tabs");
  return (
    <ScreenLayout title={t.text("favs")}>
      <TabStrip
        tabs={lists.map(({ tab }, key) => ({ key, title: `${titles[tab]}`.toUpperCase() }))}
        chosen={shown}
        onChoose={choose}
      />
      <Pager ref={pager} pageWidth={Common.scaleWidth} onPage={show}>
        {lists.map(({ tab, List }, place) => (
          <View key={tab} style={sharedStyles.container} {...outOfReach(place !== shown)}>
            <Suspense>
              <List />
            </Suspense>
          </View>
        ))}
      </Pager>
    </ScreenLayout>
  );
});
