import type { ReactNode } from "react";
import { useLang } from "@/services/context";
import { Private } from "@/ui/private";
import { ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";

/** The page of a list on the way to a pupil's data. */
export function AccountsPage({ children }: { children: ReactNode }) {
  const { t } = useLang("edziennik");
  return (
    <ScreenLayout title={t.text("title")}>
      <Private style={sharedStyles.container}>{children}</Private>
    </ScreenLayout>
  );
}
