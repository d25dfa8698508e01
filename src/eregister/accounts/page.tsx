import type { ReactNode } from "react";
import { useLang } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";

/** The page of a list on the way to a pupil's data. */
export function AccountsPage({ children }: { children: ReactNode }) {
  const { t } = useLang("edziennik");
  return <ScreenLayout title={t.text("title")}>{children}</ScreenLayout>;
}
