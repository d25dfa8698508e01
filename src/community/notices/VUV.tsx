import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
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

function NoticeBoard() {
  const { data, alert, refetch } = useCategories();
  if (!data) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <CategoriesSkeleton />;
  return (
    <Pages>
      <Categories categories={data} />
    </Pages>
  );
}
