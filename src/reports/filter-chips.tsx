import { pictures } from "@assets/pictures";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "@/ui/double-tap";
import { CachedSvgImage } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { categoryOf, districtOf, isFiltering, type ReportFilter } from "./filter";

export interface FilterProps {
  filter: ReportFilter;
  onFilter: (filter: ReportFilter) => void;
  onClear: () => void;
}

interface Props extends FilterProps {
  /** The map can show the person's own reports alone. */
  withOwn?: boolean;
  /** Gets the height of the bar, 0 without one. */
  onHeight?: (height: number) => void;
}

/**
 * What is being filtered for: a press on a chip takes one condition away, the cross at the end all of them. Many chips
 * scroll sideways: on a small phone, a second line of them would push the map's buttons out of sight.
 */
export function FilterChips({ filter, onFilter, onClear, withOwn, onHeight }: Props) {
  const { t } = useLang("fillings");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const category = categoryOf(filter);
  const { filterDateFrom: from, filterDateTo: to } = filter;
  const chips: [text: string | false | undefined, without: Partial<ReportFilter>][] = [
    [withOwn && filter.ownFillings && t.text("my"), { ownFillings: false }],
    [from && `${t.text("from")}: ${from}`, { filterDateFrom: "" }],
    [to && `${t.text("to")}: ${to}`, { filterDateTo: "" }],
    [filter.filterKeywords, { filterKeywords: "" }],
    [filter.filterDistrict > 0 && districtOf(filter)?.name, { filterDistrict: 0 }],
    [category && t.word("categories", category.title), { filterCategoryId: "" }],
  ];
  const isShown = isFiltering(filter) || (withOwn && filter.ownFillings);
  const chip = [styles.chip, { backgroundColor: shapes.semitransparentBorder }];
  return (
    <View onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}>
      {isShown && (
        <>
          <View style={styles.row}>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={styles.scroll}
              contentContainerStyle={styles.chips}
            >
              {chips.map(
                ([text, without]) =>
                  text && (
                    <Pressable
                      key={Object.keys(without)[0]}
                      role="button"
                      aria-label={text}
                      onPress={() => {
                        onFilter({ ...filter, ...without });
                        catchDoubleTap();
                      }}
                      hitSlop={4}
                      style={chip}
                    >
                      <Text numberOfLines={1} style={[styles.text, { color: fontColors.light }]}>
                        {text}
                      </Text>
                      <CachedSvgImage
                        pngSource={pictures["common/close"]}
                        style={styles.cross}
                        tintColor={fontColors.light}
                      />
                    </Pressable>
                  ),
              )}
            </ScrollView>
            <Pressable
              role="button"
              aria-label={t.text("clear", "common")}
              onPress={onClear}
              hitSlop={4}
              style={[chip, styles.clear]}
            >
              <Text style={[styles.text, { color: fontColors.light }]}>X</Text>
            </Pressable>
          </View>
          <Separator />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingRight: 20 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  chips: { gap: 8, paddingLeft: 20, paddingRight: 8, paddingVertical: 8 },
  chip: {
    minHeight: 36,
    maxWidth: 220,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  clear: { width: 36, paddingHorizontal: 0, justifyContent: "center" },
  text: { flexShrink: 1, fontFamily: "overpassregular", fontSize: 14, lineHeight: 18 },
  cross: { width: 12, height: 12 },
});
