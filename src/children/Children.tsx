import { useState } from "react";
import { SignedIn } from "@/account";
import { translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { Pages } from "@/ui/pages";
import { ScreenLayout, screen, useOpenedAnew } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { Back } from "@/ui/screen/use-screen";
import type { KindergartenChild, PageName } from "./child";
import { ChildList } from "./child-list";
import { KindergartenPage } from "./pages";

/** The children of the household who go to kindergarten, with the pages about each of them. */
export default screen("Children", ({ set_time }) => {
  const { t } = useLang("children");
  const [page, setPage] = useState<{ child: KindergartenChild; name: PageName }>();
  const close = () => setPage(undefined);
  // The menu leads to all children: the page of one of them may have been left open days ago.
  useOpenedAnew(set_time, close);
  const names = ["title" as const, ...(page ? [page.name] : [])];
  useCaption({ name: names.map((name) => translateDefault.text(name, "children")).join(" - ") });
  return (
    <ScreenLayout title={t.text("title")}>
      {page && <Back onBack={close} />}
      <SignedIn login={{ extraBottomSpace: true }}>
        <Pages>
          <ChildList onPage={(child, name) => setPage({ child, name })} />
          {page && <KindergartenPage {...page} />}
        </Pages>
      </SignedIn>
    </ScreenLayout>
  );
});
