import { useState } from "react";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { useLang, useProfile } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { Filtered } from "@/ui/list/filtered";
import { ScreenLayout, screen, useOpenedAnew } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { TabStrip } from "@/ui/tab-strip";
import { atFirst, type ReportFilter } from "./filter";
import { ReportFilterForm } from "./filter-form";
import { ReportList } from "./list";
import { ReportsMapTab } from "./map-tab";

const tabs = ["map", "add", "my", "list"] as const;
export type ReportsTab = (typeof tabs)[number];

const names: Record<ReportsTab, string> = {
  map: " - Map",
  add: " - Add",
  my: " - Own",
  list: " - List",
};

/** The residents' reports, on a map and in lists, and the way to a new one. */
export const Fillings = screen("Fillings", Reports);
export const FillingsMap = screen("FillingsMap", () => <Reports mode="map" />);

function Reports({ mode, mode_set_time }: RouteParameters<"Fillings">) {
  const { t } = useLang("fillings");
  const { navigation } = useScreen();
  const [tab, setTab] = useState(tabs.find((known) => known === mode));
  const [filter, setFilter] = useState(atFirst);
  /** Each new value shuts the filter panel, and has its form made anew with the filter that holds now. */
  const [shut, setShut] = useState(0);
  const show = (next: ReportFilter) => {
    setFilter(next);
    setShut((times) => times + 1);
  };
  useOpenedAnew(mode_set_time, () => {
    setTab(mode);
    // A filter must not hide the report that the user has just sent.
    if (mode === "my") show(atFirst);
  });
  useCaption({ name: translateDefault.text("title", "fillings") + (tab ? names[tab] : "") });
  const choose = (chosen: ReportsTab) => {
    if (!Common.key && (chosen === "add" || chosen === "my")) navigation?.navigate("Login");
    else if (chosen === "add") navigation?.navigate("FillingsAdd");
    else setTab(chosen);
  };
  return (
    <ScreenLayout title={t.text("title")}>
      <TabStrip tabs={tabs.map((key) => ({ key, title: t.text(key) }))} chosen={tab} onChoose={choose} />
      {tab && tab !== "add" && <Tab key={String(tab === "map")} tab={tab} {...{ filter, show, shut }} />}
    </ScreenLayout>
  );
}

interface TabProps {
  tab: "map" | "my" | "list";
  filter: ReportFilter;
  show: (filter: ReportFilter) => void;
  shut: number;
}

/** The map or a list, below the panel with its filter. */
function Tab({ tab, filter, show, shut }: TabProps) {
  const { profile } = useProfile();
  /** Each new value opens the filter panel. */
  const [opened, setOpened] = useState(0);
  const isMap = tab === "map";
  const hasOwn = isMap && Boolean(profile);
  /** Only the map can be filtered for own reports. */
  const onFilter = (next: ReportFilter) => show({ ...next, ownOnly: isMap && next.ownOnly });
  const onClear = () => show(atFirst);
  const chips = { filter, onFilter, onClear };
  return (
    <Filtered
      opened={opened}
      shut={shut}
      form={
        <ReportFilterForm
          key={shut}
          filter={filter}
          onFilter={(next) => onFilter({ ...next, filterKeywords: next.filterKeywords.trim() })}
          onClear={onClear}
          enableSorting={!isMap}
          ownOption={hasOwn}
        />
      }
    >
      {isMap ? (
        <ReportsMapTab {...chips} openFilterForm={() => setOpened((times) => times + 1)} />
      ) : (
        <ReportList key={tab} {...chips} mode={tab === "my" ? "my" : undefined} />
      )}
    </Filtered>
  );
}
