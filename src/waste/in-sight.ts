import { useEffect } from "react";
import { Common } from "@/common";
import { useScreen } from "@/ui/screen/use-screen";
import { usePageShown } from "@/ui/section";

/** The pages that the person is looking at. */
const inSight = new Set<string>();

/** Whether the person looks at the page that this is in. */
export function useIsInSight() {
  const { isInFront } = useScreen();
  const isShown = usePageShown();
  return isInFront && isShown;
}

export function useInSight(page: string) {
  const isInSight = useIsInSight();
  useEffect(() => {
    if (isInSight) inSight.add(page);
    return () => void inSight.delete(page);
  }, [isInSight, page]);
}

/** What a page says of something that was sent; whoever looks elsewhere by then hears of it there. */
export function tellElsewhere(page: string, text: string) {
  if (!inSight.has(page)) Common.setAlert({ alert: text });
}
