import { useQuery } from "@tanstack/react-query";
import { useLang } from "@/services/context";
import { translateList } from "@/services/translation";
import type { GalleryItem } from "./host";

/** A gallery with captions in the app's language. Until they are translated, they are in Polish. */
export function useTranslated(gallery: readonly GalleryItem[]): readonly GalleryItem[] {
  const { lang } = useLang();
  const isPolish = lang.title === "pl";
  const titles = gallery.map(({ title }) => title ?? "");
  const { data: translations } = useQuery({
    queryKey: ["captions", lang.title, titles],
    queryFn: () => translateList(lang.title, titles),
    enabled: !isPolish,
  });
  if (isPolish) return gallery;
  return gallery.map((item, place) => ({
    ...item,
    title: translations?.[place] ?? item.title,
  }));
}
