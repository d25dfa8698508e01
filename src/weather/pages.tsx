import { type ReactNode, Suspense, useCallback, useDeferredValue, useRef, useState } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { ArticlesList } from "@/news";
import { useLang } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { Pager, type PagerHandle } from "@/ui/pager";
import { PageShown } from "@/ui/pages/shown";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { BathingSites } from "./bathing/list";
import { Today } from "./day/today";
import { Tomorrow } from "./day/tomorrow";
import { FiveDays } from "./five-days";
import { type Hold, HoldContext } from "./hold";
import { useFreshForecast } from "./queries";
import { type Tab, tabs } from "./tabs";

/** The category of the city's articles about weather and air. */
const ARTICLES = 8367;

const pages: Record<Tab, ReactNode> = {
  today: <Today />,
  tomorrow: <Tomorrow />,
  "5days": <FiveDays />,
  pools: <BathingSites />,
  info: (
    <Suspense fallback={<Busy />}>
      <ArticlesList categoryId={ARTICLES} />
    </Suspense>
  ),
};

interface Props {
  chosen: Tab;
  onChoose: (tab: Tab) => void;
}

/** The pages of the weather side by side, under a row with their names. */
export function WeatherPages({ chosen, onChoose }: Props) {
  const { t } = useLang("weather");
  const pager = useRef<PagerHandle>(null);
  const { locked, hold } = useHolds(chosen);
  useFreshForecast();
  // On a slow phone, the page on show is drawn before the others.
  const hasOthers = useDeferredValue(true, false);
  // The articles load only when their page is opened.
  const [hasArticles, setHasArticles] = useState(false);
  if (chosen === "info" && !hasArticles) setHasArticles(true);
  const isThere = (tab: Tab) => tab === chosen || (tab === "info" ? hasArticles : hasOthers);
  const mark = (page: number) => {
    const tab = tabs[page];
    if (tab && tab !== chosen) onChoose(tab);
  };
  return (
    <HoldContext value={hold}>
      <TabStrip
        tabs={tabs.map((key, place) => ({ key, title: t("tabs")[place] ?? "" }))}
        chosen={chosen}
        onChoose={(tab) => {
          onChoose(tab);
          pager.current?.scrollTo(tabs.indexOf(tab));
        }}
      />
      <Pager
        ref={pager}
        pageWidth={Common.scaleWidth}
        firstPage={tabs.indexOf(chosen)}
        locked={locked}
        onPage={mark}
        onSwipe={mark}
      >
        {tabs.map((tab) => (
          <View key={tab} style={sharedStyles.container} {...outOfReach(tab !== chosen)}>
            <PageShown value={tab === chosen}>{isThere(tab) && pages[tab]}</PageShown>
          </View>
        ))}
      </Pager>
    </HoldContext>
  );
}

/** Whether the pages may be swiped, as the panel and the strips on them say. */
function useHolds(chosen: Tab) {
  const [held, setHeld] = useState<Partial<Record<Hold, boolean>>>({});
  const hold = useCallback((why: Hold, isHeld: boolean) => {
    setHeld((before) => (Boolean(before[why]) === isHeld ? before : { ...before, [why]: isHeld }));
  }, []);
  // The panel lies on the page of today only.
  return { hold, locked: Boolean(held.strip || (held.panel && chosen === "today")) };
}
