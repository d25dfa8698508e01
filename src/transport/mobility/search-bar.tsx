import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

/** A button that looks like a field and opens the trip planner, and a button for the filters. */
export function SearchBar({ onSearch, onFilter }: Record<"onSearch" | "onFilter", () => void>) {
  const { t } = useLang("transport");
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.bar}>
      <Pressable
        role="button"
        onPress={onSearch}
        style={[styles.field, { borderColor: fontColors.mediumGray }]}
      >
        <Icon picture="common/search" style={styles.icon} />
        <Text kind="body" colour="gray">
          {t.text("where_drive")}
        </Text>
      </Pressable>
      <IconButton icon="common/filter" label={t.text("acc_filters")} size={30} onPress={onFilter} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 70, flexDirection: "row", alignItems: "center", gap: 12, paddingLeft: 20, paddingRight: 14 },
  field: {
    flex: 1,
    height: 45,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 15,
  },
  icon: { width: 20, height: 20 },
});
