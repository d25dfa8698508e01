import { StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";

/** Stays in its corner while the list scrolls. */
export function WriteButton({ onPress }: { onPress: () => void }) {
  const { t } = useLang("edziennik");
  const { theme, themeStyles } = useCurrentTheme();
  return (
    <IconButton
      icon="common/edit"
      label={t.text("acc_write")}
      size={28}
      tintColor={theme === "day" ? "#FFFFFF" : "#000000"}
      onPress={onPress}
      style={[styles.button, { backgroundColor: themeStyles.buttonColors.icons }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: "absolute", right: 20, bottom: 20, width: 60, height: 60, borderRadius: 30 },
});
