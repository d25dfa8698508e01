import type { PictureName } from "@assets/pictures";
import { type ComponentType, Suspense, useState } from "react";
import { type Translator, translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { Busy } from "../answer/busy";
import { Pages } from "../pages";
import { ScreenLayout, useOpenedAnew } from "../screen";
import { useCaption } from "../screen/captions";
import { Back, useScreen } from "../screen/use-screen";
import { SectionGrid } from "./grid";

export interface SectionPage {
  picture?: PictureName;
  Page?: ComponentType;
  /** Called in place of opening the page. */
  open?: () => void;
}

export interface SectionParameters {
  /** One of the section's numbers, or -1 for the grid of all pages. */
  page?: number;
  page_set_time?: number;
  /** The grid doesn't lie over the page at first. */
  isPageOpen?: boolean;
}

interface Props {
  /** The section of its texts, where `title` is its name. */
  name: "transport" | "wastes";
  /** The parameters of its route. */
  asked: SectionParameters;
  /** The pages, by the numbers under which other screens open them. */
  pages: Readonly<Record<number, SectionPage>>;
  nameOf: (page: number, t: Translator) => string | undefined;
  /** The numbers of the pages, in the order of the grid. */
  offered: readonly number[];
}

/**
 * A part of the app with pages of its own, such as transport. A grid leads to them, and lies over the page that was chosen
 * last, which stays as it is. The back button leads from a page to the grid, and from there out.
 */
export function Section({ name, asked, pages, nameOf, offered }: Props) {
  const { t } = useLang();
  const wanted = Number(asked.page) > -2 ? Number(asked.page) : undefined;
  const [page, setPage] = useState(wanted ?? 0);
  const { navigation } = useScreen();
  const [isGridOpen, setGridOpen] = useState(!asked.isPageOpen);
  useOpenedAnew(asked.page_set_time, () => {
    if (wanted === undefined || wanted === page) return;
    setPage(wanted);
    setGridOpen(true);
  });
  const choose = (chosen: number) => {
    setPage(chosen);
    setGridOpen(false);
    // A form on it is found again after a restart.
    navigation?.setParams({ page: chosen, isPageOpen: true });
  };
  useCaption({ name: translateDefault.text("title", name) });
  const cells = offered.map((place) => {
    const { picture, open = () => choose(place) } = pages[place] ?? {};
    const cell = { name: nameOf(place, t) ?? "", isCurrent: place === page, onPress: open };
    return picture && { ...cell, picture };
  });
  const Page = pages[page]?.Page;
  return (
    <ScreenLayout title={nameOf(page, t) || t.text("title", name)}>
      {/* There from the start, so that a step of the form on the page is always closed first. */}
      <Back onBack={() => setGridOpen(true)} isOpen={!isGridOpen} />
      <Pages>
        <Suspense key={page} fallback={<Busy />}>
          <PageName name={nameOf(page, translateDefault)} />
          {Page && <Page />}
        </Suspense>
        {isGridOpen && <SectionGrid cells={cells} />}
      </Pages>
    </ScreenLayout>
  );
}

/** Within the `Suspense`, so that a page is reported only once it has loaded. */
function PageName(caption: { name: string | undefined }) {
  useCaption(caption);
  return null;
}
