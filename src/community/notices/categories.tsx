import type { PictureName } from "@assets/pictures";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { getElevationShadowStyle } from "@/services/display";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useOpened } from "@/ui/pages";
import { Text } from "@/ui/text";
import { type Category, countWord } from "./notice";
import { NoticeList } from "./notice-list";
import { useCategory } from "./queries";

/** By the city's number of the icon. */
const icons: readonly PictureName[] = [
  "eto/cat-auction",
  "eto/cat-buildings",
  "eto/cat-job",
  "eto/cat-board",
  "eto/cat-construction",
  "eto/cat-target",
  "eto/cat-courts",
  "eto/cat-architecture",
  "eto/cat-paper",
  "eto/cat-gov",
  "eto/cat-nature",
  "eto/cat-election",
];

export function Categories({ categories }: { categories: readonly Category[] }) {
  const { t } = useLang("eto");
  const { open } = useOpened();
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {categories.map((category) => {
        const icon = icons[Number(category.icon) - 1];
        const count = category.subcategories.length;
        return (
          <Pressable
            key={category.id}
            role="button"
            style={[styles.card, { backgroundColor: shapes.backgroundColor }, getElevationShadowStyle(10)]}
            onPress={() => open(<CategoryPage id={category.id} />)}
          >
            {icon && <Icon picture={icon} style={styles.icon} />}
            <View style={styles.texts}>
              <Text kind="entry">{category.name}</Text>
              {count > 0 && (
                <Text kind="small" style={styles.count}>{`${count} ${t.text(countWord(count))}`}</Text>
              )}
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/** The subcategories or the notices of a category. */
function CategoryPage({ id }: { id: string }) {
  const category = useCategory(id);
  if (!category) return null;
  const { subcategories } = category;
  return subcategories.length > 0 ? (
    <Categories categories={subcategories} />
  ) : (
    <NoticeList category={category} />
  );
}

export function CategoriesSkeleton() {
  return (
    <View style={styles.page} aria-busy>
      <SkeletonBones count={5} style={styles.bone} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 30, padding: 20, paddingBottom: 30 },
  card: { flexDirection: "row", alignItems: "center", gap: 30, padding: 30, borderRadius: 10 },
  icon: { width: 50, height: 50 },
  texts: { flex: 1 },
  count: { opacity: 0.75 },
  bone: { height: 120, borderRadius: 10 },
});
