import type { ReactNode } from "react";
import { View } from "react-native";
import { useLang } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";

/** The page around the lists of accounts. */
export function AccountsPage({ children }: { children: ReactNode }) {
  const { t } = useLang("edziennik");
  return (
    <ScreenLayout title={t.text("title")}>
      <View style={sharedStyles.container}>{children}</View>
    </ScreenLayout>
  );
}
