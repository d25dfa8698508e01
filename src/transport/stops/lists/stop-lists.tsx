import { useState } from "react";
import { View } from "react-native";
import { answers } from "@/services/answers";
import { useLang } from "@/services/context";
import { useCaption } from "@/ui/screen/captions";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { FavouriteStops } from "./favourite-stops";
import { StopNames } from "./stop-names";
import { StopsAround } from "./stops-around";

const lists = {
  names: { List: StopNames, title: "a_z", name: "A-Z" },
  around: { List: StopsAround, title: "closest1", name: "Closest", icon: "transport/walk" },
  favourites: { List: FavouriteStops, title: "favs", name: "Favorites", icon: "common/heart" },
} as const;

export type StopList = keyof typeof lists;

/** Three tabs: all stops, those nearby, and the favourites. */
export function StopLists({ first }: { first: StopList }) {
  const { t } = useLang("transport");
  const [{ tab, since }, setTab] = useState({ tab: first, since: 0 });
  const { List, name } = lists[tab];
  useCaption({ name });
  const choose = (chosen: StopList) => {
    if (chosen === tab) answers.invalidateQueries({ queryKey: ["transport", "stop list", tab] });
    setTab({ tab: chosen, since: Date.now() });
  };
  return (
    <View style={sharedStyles.container}>
      <TabStrip
        tabs={Object.entries(lists).map(([key, list]) => ({
          key: key as StopList,
          title: t.text(list.title),
          icon: "icon" in list ? list.icon : undefined,
        }))}
        chosen={tab}
        onChoose={choose}
      />
      {/* The key scrolls a list to its top when its tab is pressed again. */}
      <List key={since} />
    </View>
  );
}
