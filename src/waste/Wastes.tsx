import { Suspense } from "react";
import { settings } from "@/common";
import type { Translator } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { openLink } from "@/services/links";
import { Busy } from "@/ui/busy";
import { SectionGrid, SectionScreen } from "@/ui/section";
import { offered, pages, SCHEDULE } from "./pages";

/** What goes where, when it is collected, and who fetches the rest. */
class Wastes extends SectionScreen {
  static componentName = "Wastes";
  protected readonly section = "wastes";

  protected nameOf(page: number, t: Translator) {
    const name = pages[page]?.name;
    return name && t.text(`menu.${name}`, "wastes");
  }

  protected renderPage(page: number) {
    const Page = pages[page]?.Page;
    return <Suspense fallback={<Busy />}>{Page && <Page key={page} />}</Suspense>;
  }

  private readonly open = (page: number) => {
    if (page === SCHEDULE) openLink(settings.waste.schedule);
    else this.choose(page);
  };

  protected renderGrid(current: number) {
    const cells = offered.map((page) => {
      const { picture } = pages[page] ?? {};
      const cell = { name: this.nameOf(page, this.t) ?? "", isCurrent: page === current };
      return picture && { ...cell, picture, onPress: () => this.open(page) };
    });
    return <SectionGrid cells={cells} />;
  }
}

export default withCommonContext(Wastes);
