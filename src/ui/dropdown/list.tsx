import { type ReactNode, useLayoutEffect } from "react";
import { Dimensions, FlatList, Modal, Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Common } from "@/common";
import { onHardwareBack } from "@/platform/back";
import { useCurrentTheme, useLang } from "@/services/context";
import { noticesPresses } from "../button/double-tap";
import { Icon } from "../icon";
import { Text } from "../text";
import { type Box, placeFor } from "./place";

const ROW = 48;

export interface Entries<Entry> {
  entries: readonly Entry[];
  /** The text of an entry. The open list also gives its position, the closed field doesn't. */
  textOf: (entry: Entry, place?: number) => string;
  iconOf?: (entry: Entry) => ReactNode;
  /** Shown in the field. It changes only when the caller changes it. */
  chosen?: Entry;
}

interface Props<Entry> extends Entries<Entry> {
  /** Where the closed field is, in the window. */
  field: Box;
  label?: string;
  itemCount: number;
  onChoose: (entry: Entry) => void;
  onClose: () => void;
}

/** The open list, over everything else. */
export function DropdownList<Entry>({ field, label, itemCount, onChoose, onClose, ...props }: Props<Entry>) {
  const { entries, textOf, iconOf, chosen } = props;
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
  const { x, y, ...size } = placeFor(inUnits, Math.min(entries.length, itemCount) * ROW + 2, free);

  // Before the list can be seen: otherwise a quick press of the back button leaves the screen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for as long as the list is open
  useLayoutEffect(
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
          data={entries}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: ROW, offset: index * ROW, index })}
          initialScrollIndex={Math.max(
            0,
            Math.min(entries.indexOf(chosen as Entry) - 1, entries.length - itemCount),
          )}
          initialNumToRender={itemCount + 2}
          style={[
            styles.list,
            { left: x, top: y, ...size },
            { backgroundColor: shapes.backgroundColor, borderColor: shapes.borderBottomColor },
          ]}
          renderItem={({ item, index }) => (
            <Row
              text={textOf(item, index)}
              icon={iconOf?.(item)}
              isChosen={item === chosen}
              onPress={() => onChoose(item)}
            />
          )}
        />
        <Pressable style={styles.around} onPress={onClose} aria-label={t.text("acc_close")} role="button" />
      </View>
    </Modal>
  );
}

interface RowProps {
  text: string;
  icon: ReactNode;
  isChosen: boolean;
  onPress: () => void;
}

function Row({ text, icon, isChosen, onPress }: RowProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  const highlight = { backgroundColor: shapes.semitransparentBorder };
  return (
    <Pressable
      role="option"
      aria-selected={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.row, (pressed || isChosen) && highlight]}
    >
      {icon}
      <Text numberOfLines={2} colour="dropdownLight" style={styles.text}>
        {text}
      </Text>
      {isChosen && <Icon picture="common/check" style={styles.check} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  canvas: { transformOrigin: "top left" },
  around: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.25)" },
  list: { position: "absolute", zIndex: 1, borderWidth: 1, borderRadius: 20, overflow: "hidden" },
  row: { height: ROW, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 19 },
  text: { flex: 1, fontSize: 16, lineHeight: 20 },
  check: { width: 20, height: 20 },
});
