import { useState } from "react";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { newsCategoryName } from "@/services/news-categories";
import { type Id, isSameId } from "@/services/values";
import { ScreenLayout, screen, useOpenedAnew } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { NewsPages } from "./articles/news-pages";

/** The city's news, by category. */
export default screen("Articles", ({ category_id, category_set_time }) => {
  const { t } = useLang("articles");
  const categories = Common.startup_data.contents_categories ?? [];
  const wanted = category_id ?? categories[0]?.id;
  const [chosen, choose] = useState<Id | undefined>(wanted);
  useOpenedAnew(category_set_time, () => choose(wanted));
  const category = categories.find(({ id }) => isSameId(id, chosen));
  const name = category ? newsCategoryName(translateDefault, category) : "";
  useCaption({ name: `${translateDefault.text("title", "articles")} - ${name}` });
  return (
    <ScreenLayout title={t.text("title")}>
      <NewsPages categories={categories} chosen={chosen} onChoose={choose} />
    </ScreenLayout>
  );
});
