import { useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { Pages } from "@/ui/pages";
import { ScreenLayout, screen } from "@/ui/screen";
import { Categories, CategoriesSkeleton } from "./categories";
import { useCategories } from "./queries";

/** The city's notice board. */
export default screen("VUV", () => (
  <ScreenLayout title={useLang("eto").t.text("title")}>
    <NoticeBoard />
  </ScreenLayout>
));

const NoticeBoard = () => (
  <Awaited answer={useCategories()} waiting={<CategoriesSkeleton />}>
    {(categories) => (
      <Pages>
        <Categories categories={categories} />
      </Pages>
    )}
  </Awaited>
);
