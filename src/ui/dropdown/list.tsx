import { useEffect } from "react";
import { Dimensions, FlatList, Modal, Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Common } from "@/common";
import { onHardwareBack } from "@/platform/back";
import { useCurrentTheme, useLang } from "@/services/context";
import { noticesPresses } from "../double-tap";
import { Icon } from "../icon";
import { Text } from "../text";
import type { DropdownItem } from "./index";
import { type Box, placeFor } from "./place";

const ROW = 48;

interface Props {
  /** Where the closed field is, in the window. */
  field: Box;
  label?: string;
  data: readonly DropdownItem[];
  isSelected: (item: DropdownItem) => boolean;
  itemCount: number;
  onChoose: (item: DropdownItem) => void;
  onClose: () => void;
}

/** The open list, over everything else. */
export function DropdownList({ field, label, data, isSelected, itemCount, onChoose, onClose }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  const { width, height } = Dimensions.get("window");
  const { top, bottom } = useSafeAreaInsets();
  const { scale } = Common;
  const inUnits = {
    x: field.x / scale,
    y: field.y / scale,
    width: field.width / scale,
    height: field.height / scale,
  };
  const free = { top: top / scale, bottom: (height - bottom) / scale };
  const { x, y, ...size } = placeFor(inUnits, Math.min(data.length, itemCount) * ROW + 2, free);
  const selected = data.findIndex(isSelected);

  // biome-ignore lint/correctness/useExhaustiveDependencies: for as long as the list is open
  useEffect(
    () =>
      onHardwareBack(() => {
        onClose();
        return true;
      }),
    [],
  );

  return (
    <Modal
      aria-label={label}
      transparent
      visible
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View
        style={[styles.canvas, { width: width / scale, height: height / scale, transform: [{ scale }] }]}
        {...noticesPresses}
      >
        <FlatList
          {...({ role: "listbox" } as object)}
          aria-label={label}
          data={data}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: ROW, offset: index * ROW, index })}
          initialScrollIndex={Math.max(0, Math.min(selected - 1, data.length - itemCount))}
          initialNumToRender={itemCount + 2}
          style={[
            styles.list,
            { left: x, top: y, ...size },
            { backgroundColor: shapes.backgroundColor, borderColor: shapes.borderBottomColor },
          ]}
          renderItem={({ item }) => (
            <Row item={item} isSelected={isSelected(item)} onPress={() => onChoose(item)} />
          )}
        />
        <Pressable style={styles.around} onPress={onClose} aria-label={t.text("acc_close")} role="button" />
      </View>
    </Modal>
  );
}

function Row({
  item,
  isSelected,
  onPress,
}: {
  item: DropdownItem;
  isSelected: boolean;
  onPress: () => void;
}) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const highlight = { backgroundColor: shapes.semitransparentBorder };
  return (
    <Pressable
      role="option"
      aria-selected={isSelected}
      onPress={onPress}
      style={({ pressed }) => [styles.row, (pressed || isSelected) && highlight]}
    >
      {item.icon}
      <Text numberOfLines={2} style={[styles.text, { color: fontColors.dropdownLight }]}>
        {item.value}
      </Text>
      {isSelected && <Icon picture="common/check" style={styles.check} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  canvas: { transformOrigin: "top left" },
  around: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.25)" },
  list: { position: "absolute", zIndex: 1, borderWidth: 1, borderRadius: 20, overflow: "hidden" },
  row: { height: ROW, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 19 },
  text: { flex: 1, fontFamily: "overpassregular", fontSize: 16, lineHeight: 20 },
  check: { width: 20, height: 20 },
});
