import { useEffect, useRef, useState } from "react";
import { Keyboard, Pressable, StyleSheet, View } from "react-native";
import { useIsHeld } from "../balloon";
import { useIsResting } from "../form/resting";
import { Icon } from "../icon";
import { useAppLocked } from "../screen/in-front";
import { useIsInFront } from "../screen/use-screen";
import { Text } from "../text";
import { DropdownList, type Entries } from "./list";
import type { Box } from "./place";

interface Props<Entry> extends Entries<Entry> {
  /** Shown while nothing is chosen, and the field's name for screen readers. */
  label?: string;
  /** How many entries the open list shows at once. */
  itemCount?: number;
  onChoose: (entry: Entry) => void;
}

const NOTHING_CHOSEN = "Wybierz dzielnicę";

/**
 * A field that offers a list.
 *
 *     <Dropdown entries={points} textOf={({ name }) => name} chosen={point} onChoose={setPoint} />
 */
export function Dropdown<Entry>({ label, itemCount, onChoose, ...entries }: Props<Entry>) {
  const { chosen, textOf, iconOf } = entries;
  const isLocked = useAppLocked();
  const isResting = useIsResting();
  const isInFront = useIsInFront();
  const isCovered = useIsHeld() || isLocked || !isInFront;
  const field = useRef<View>(null);
  const [openAt, setOpenAt] = useState<Box>();
  const shown = (chosen !== undefined && textOf(chosen)) || label || NOTHING_CHOSEN;

  // Otherwise the open list would cover a message, or the screen that a notification opens.
  useEffect(() => {
    if (isCovered) setOpenAt(undefined);
  }, [isCovered]);

  const open = () => {
    Keyboard.dismiss();
    field.current?.measureInWindow((x, y, width, height) => setOpenAt({ x, y, width, height }));
  };
  const close = () => setOpenAt(undefined);
  const choose = (entry: Entry) => {
    close();
    onChoose(entry);
  };
  return (
    <View>
      {!isLocked && (
        <Pressable
          ref={field}
          role="combobox"
          disabled={isResting}
          aria-expanded={Boolean(openAt)}
          aria-label={label && label !== shown ? `${label}: ${shown}` : shown}
          onPress={open}
          hitSlop={4}
          style={styles.field}
        >
          {chosen !== undefined && iconOf?.(chosen)}
          <Text numberOfLines={2} colour="dropdownLight" style={styles.text}>
            {shown}
          </Text>
        </Pressable>
      )}
      <Icon picture="common/arrow-down" style={styles.arrow} />
      {openAt && (
        <DropdownList
          {...entries}
          label={label}
          itemCount={itemCount ?? (iconOf ? 9 : 7)}
          field={openAt}
          onChoose={choose}
          onClose={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginTop: 8,
    marginBottom: 14,
    paddingVertical: 10,
    paddingLeft: 20,
    paddingRight: 45,
    borderWidth: 1,
    borderColor: "#667686",
    borderRadius: 20,
  },
  text: { flex: 1, fontSize: 16, lineHeight: 20 },
  arrow: { position: "absolute", top: 19, right: 20, width: 20, height: 20, pointerEvents: "none" },
});
