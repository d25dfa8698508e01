import type { ReactNode } from "react";
import { useLang } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { TopBar } from "@/ui/top-bar";

/** The page of a list on the way to a pupil's data. */
export function AccountsPage({ children }: { children: ReactNode }) {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  return (
    <ScreenLayout topMenu={<TopBar navigation={navigation} title={t.text("title")} />} page={children} />
  );
}
