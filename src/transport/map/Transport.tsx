import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { screen } from "@/ui/screen";
import { Section } from "@/ui/section";
import { SharedLook } from "./look";
import { gpsTest, pages } from "./pages";

const nameOf = (page: number, t: Translator) =>
  page === pages.length ? "gps test" : t("menu", "transport")[page];

/** The transport section: a grid that leads to its pages. */
export default screen("Transport", (asked) => {
  const all = Common.hooks.transportGPStest ? [...pages, gpsTest] : pages;
  return (
    <SharedLook>
      <Section
        name="transport"
        asked={asked}
        pages={all}
        nameOf={nameOf}
        offered={all.map((_, page) => page)}
      />
    </SharedLook>
  );
});
