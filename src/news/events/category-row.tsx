import { ScrollView, StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { eventCategories } from "./categories";

interface Props {
  chosen: number;
  onChoose: (category: number) => void;
}

/** The categories of events, each with its icon. */
export function CategoryRow({ chosen, onChoose }: Props) {
  const { t } = useLang("events");
  const { buttonColors, fontColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ backgroundColor: shapes.backgroundColor }}
      contentContainerStyle={styles.categories}
    >
      {eventCategories.map(({ id, icon }) => {
        const isChosen = id === chosen;
        return (
          <Pressable
            key={id}
            role="button"
            {...marked("aria-pressed", isChosen)}
            onPress={() => onChoose(id)}
            style={styles.category}
          >
            <Icon
              picture={icon}
              style={styles.icon}
              tintColor={isChosen ? buttonColors.iconsSelectableSelected : buttonColors.iconsSelectable}
            />
            <Text
              kind="small"
              style={{ color: isChosen ? fontColors.articleCategorySelected : fontColors.articleCategory }}
            >
              {t.text(`categories.${id}`)}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  categories: { paddingHorizontal: 10 },
  category: { height: 80, alignItems: "center", justifyContent: "center", gap: 6, paddingHorizontal: 12 },
  icon: { width: 28, height: 28 },
});
