import { Suspense, useState } from "react";
import { translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { Pages } from "@/ui/pages";
import { ScreenLayout, screen, useOpenedAnew } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { SectionGrid, SectionTitle } from "@/ui/section";
import { pages } from "./pages";

/** The section of the animal shelter: its animals, news and information. */
export default screen("Animals", (asked) => {
  const { t } = useLang("animals");
  const { leave } = useScreen();
  const wanted = pages[Number(asked.page)] && Number(asked.page);
  /** The pages in the order in which they were chosen. The last one shows while the grid is closed. */
  const [chosen, setChosen] = useState<readonly number[]>([wanted ?? 0]);
  const [isGridOpen, setGridOpen] = useState(true);
  const [page = 0, before] = [...chosen].reverse();
  const earlier = chosen.slice(0, -1);

  useOpenedAnew(asked.page_set_time, () => {
    if (wanted === undefined || wanted === page) return;
    setChosen([...earlier, wanted]);
    setGridOpen(false);
  });
  /** The back button leads from a page to the grid, then to the page before, and finally out of the section. */
  useBack(() => {
    if (!isGridOpen) return setGridOpen(true);
    if (before === undefined) return leave();
    setChosen(earlier);
    setGridOpen(before === page);
  });
  const choose = (next: number) => {
    setChosen([...(before === page ? earlier : chosen), next]);
    setGridOpen(false);
  };

  const title = translateDefault.text("title", "animals");
  useCaption({ name: isGridOpen ? title : `${title} - ${translateDefault("tabs", "animals")[page]}` });
  const names = t("tabs");
  const cells = pages.map(({ picture }, place) => ({
    name: names[place] ?? "",
    picture,
    isCurrent: place === page,
    onPress: () => choose(place),
  }));
  return (
    <ScreenLayout title={t.text("title")}>
      <SectionTitle
        label={names[page] ?? ""}
        isGridOpen={isGridOpen}
        onToggle={() => setGridOpen(!isGridOpen)}
      />
      <Pages>
        {isGridOpen ? (
          <SectionGrid key="grid" cells={cells} />
        ) : (
          <Suspense key={page} fallback={<Busy />}>
            {pages[page]?.page}
          </Suspense>
        )}
      </Pages>
    </ScreenLayout>
  );
});
