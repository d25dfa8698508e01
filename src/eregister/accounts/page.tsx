import type { ReactNode } from "react";
import { useLang } from "@/services/context";
import { Private } from "@/ui/private";
import { ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";

/** The page around the lists of accounts. */
export function AccountsPage({ children }: { children: ReactNode }) {
  const { t } = useLang("edziennik");
  return (
    <ScreenLayout title={t.text("title")}>
      <Private style={sharedStyles.container}>{children}</Private>
    </ScreenLayout>
  );
}
