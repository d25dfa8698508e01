import { pictures } from "@assets/pictures/mobility";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { SwitchRow } from "@/ui/form/switch-row";
import { Toggle } from "@/ui/form/toggle";
import { CachedSvgImage, Icon } from "@/ui/icon";
import { positionOf } from "@/ui/list/grouped";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { Filters as AllFilters, FilterItem } from "./filters";
import { getMarkerImage } from "./pictures";
import type { VehicleType } from "./vehicles";

export interface FilterChanges {
  /** Applies at once, not only when the page is closed. */
  onToggle: (group: keyof AllFilters, item: FilterItem) => void;
  onClear: () => void;
}

interface Props extends FilterChanges {
  filters: AllFilters;
  onApply: () => void;
}

/** Filters vehicles by type, engine and operator. */
export function Filters({ filters, onToggle, onClear, onApply }: Props) {
  const { t } = useLang("transport");
  const clear = () => {
    onClear();
    onApply();
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.types}>
        {filters.types.map((item) => (
          <TypeToggle key={item.name} item={item} onPress={() => onToggle("types", item)} />
        ))}
      </View>
      <Separator />
      <Text kind="heading">{t.text("engine")}</Text>
      <View style={styles.chips}>
        {filters.engineFilters.map((item) => (
          <Chip
            key={item.name}
            text={capitalize(t.word("engines", item.name2))}
            isChosen={item.selected}
            onPress={() => onToggle("engineFilters", item)}
          />
        ))}
      </View>
      <Separator />
      <Text kind="heading">{t.text("operator")}</Text>
      <View>
        {filters.operatorFilters.map((item, index, { length }) => {
          const picture = getMarkerImage(item.name);
          return (
            <SwitchRow
              key={item.name}
              mode={positionOf(index, length)}
              text={item.title ?? ""}
              icon={picture && <CachedSvgImage pngSource={picture} style={styles.operator} />}
              checked={item.selected}
              onChange={() => onToggle("operatorFilters", item)}
            />
          );
        })}
      </View>
      <View>
        <AppButton text={t.text("filters_apply")} onPress={onApply} />
        <AppButton text={t.text("filters_clear")} mode="framed" onPress={clear} />
      </View>
    </ScrollView>
  );
}

interface ChoiceProps {
  onPress: () => void;
}

function TypeToggle({ item, onPress }: ChoiceProps & { item: FilterItem }) {
  const { t } = useLang("transport");
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const size = Math.min(70, (Common.scaleWidth - 90) / 6);
  const icon = size - 0.045 * Common.scaleWidth;
  const name = item.name as VehicleType;
  return (
    <Toggle
      role="checkbox"
      checked={item.selected}
      label={t.text(`acc_types.${name}`)}
      onPress={onPress}
      hitSlop={4}
      style={[
        styles.type,
        { width: size, height: size, borderRadius: size / 2, borderColor: shapes.blueBorderColor },
        item.selected && { backgroundColor: shapes.blueBorderColor },
      ]}
    >
      <Icon
        picture={pictures[`sign/${name}`]}
        style={{ width: icon, height: icon }}
        tintColor={item.selected ? shapes.backgroundColor : buttonColors.iconsSelectable}
      />
    </Toggle>
  );
}

function Chip({ text, isChosen, onPress }: ChoiceProps & { text: string; isChosen: boolean }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Toggle
      role="checkbox"
      checked={isChosen}
      label={text}
      onPress={onPress}
      style={[
        styles.chip,
        { borderColor: shapes.blueBorderColor },
        isChosen && { backgroundColor: shapes.blueBorderColor },
      ]}
    >
      <Text kind="body" colour={isChosen ? "dark" : "light"}>
        {text}
      </Text>
    </Toggle>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20 },
  types: { flexDirection: "row", justifyContent: "space-between" },
  type: { alignItems: "center", justifyContent: "center", borderWidth: 1 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  chip: { minHeight: 44, justifyContent: "center", paddingHorizontal: 18, borderWidth: 1, borderRadius: 22 },
  operator: { width: 44, height: 44 },
});
