import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { useIsSignedIn } from "@/services/session";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Text } from "@/ui/text";
import { useAllowance } from "./queries";

/** Waits until the city has said whether the signed-in person is a pupil. Guests don't wait. */
export function OnceAllowanceIsKnown({ children }: { children: ReactNode }) {
  const { t } = useLang("trees");
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const isSignedIn = useIsSignedIn();
  const { data, alert, refetch } = useAllowance();
  if (!isSignedIn || data) return children;
  if (alert) return <NothingCame text={alert} onRetry={refetch} />;
  return (
    <View style={styles.checking}>
      <Text kind="body">{t.text("checking_status")}</Text>
      <ActivityIndicator size="large" color={activityColor} />
    </View>
  );
}

/** Shows its content to pupils. Others read that they can't take part, and leave. */
export function ForPupils({ children }: { children: ReactNode }) {
  const { t } = useLang("alerts");
  const { data, refetch } = useAllowance();
  if (!data) return null;
  if (data.isPupil) return children;
  return <NothingCame text={t.text("PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NOT_A_STUDENT")} onRetry={refetch} />;
}

const styles = StyleSheet.create({ checking: { paddingTop: 56, alignItems: "center", gap: 30 } });
