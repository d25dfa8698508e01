import { type ReactNode, useEffect, useRef, useState } from "react";
import { Keyboard, Pressable, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { useIsHeld } from "../balloon";
import { Icon } from "../icon";
import { useIsResting } from "../resting";
import { useScreen } from "../screen/use-screen";
import { useAppLocked } from "../stack-cover";
import { Text } from "../text";
import { DropdownList } from "./list";
import type { Box } from "./place";

export interface DropdownItem {
  /** The text that is shown, and handed to `onChangeText`. */
  value: string;
  icon?: ReactNode;
}

interface Props<Item extends DropdownItem> {
  data: readonly Item[];
  /** What the field shows. A choice changes it only when the host does. */
  selected?: string | number | null;
  /** Shown while nothing is selected; says to screen readers what is chosen here. */
  label?: string;
  /** How many items the open list shows at once. */
  itemCount?: number;
  onChangeText?: (value: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  accessibilityLabel?: string;
}

const NOTHING_SELECTED = "Wybierz dzielnicę";

/** A field that offers a list of texts. */
export function ThemedDropdown<Item extends DropdownItem>(props: Props<Item>) {
  return (
    <Dropdown {...props} itemCount={props.itemCount || 7} placeholder={props.label || NOTHING_SELECTED} />
  );
}

/** The same with icons: that of the chosen item stands in the field. */
export function IconDropdown<Item extends DropdownItem>(props: Props<Item>) {
  return <Dropdown {...props} itemCount={props.itemCount || 9} placeholder={NOTHING_SELECTED} hasIcon />;
}

interface DropdownProps extends Props<DropdownItem> {
  itemCount: number;
  placeholder: string;
  hasIcon?: boolean;
}

function Dropdown({ data, selected, placeholder, hasIcon, itemCount, ...props }: DropdownProps) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const isLocked = useAppLocked();
  const isResting = useIsResting();
  const { isInFront } = useScreen();
  const isCovered = useIsHeld() || isLocked || !isInFront;
  const field = useRef<View>(null);
  const [openAt, setOpenAt] = useState<Box>();
  const isSelected = ({ value }: DropdownItem) => String(value) === String(selected);
  const shown = String(selected || placeholder);
  const label = props.accessibilityLabel || props.label;

  // The open list would lie over the message, and over the screen that a notification opens.
  useEffect(() => {
    if (isCovered) setOpenAt(undefined);
  }, [isCovered]);

  const open = () => {
    Keyboard.dismiss();
    field.current?.measureInWindow((x, y, width, height) => setOpenAt({ x, y, width, height }));
    props.onFocus?.();
  };
  const close = () => {
    setOpenAt(undefined);
    props.onBlur?.();
  };
  const choose = ({ value }: DropdownItem) => {
    close();
    props.onChangeText?.(value);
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
          {hasIcon && data.find(isSelected)?.icon}
          <Text numberOfLines={2} style={[styles.text, { color: fontColors.dropdownLight }]}>
            {shown}
          </Text>
        </Pressable>
      )}
      <Icon picture="common/arrow-down" style={styles.arrow} />
      {openAt && (
        <DropdownList
          {...{ data, isSelected, itemCount, label }}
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
    marginTop: 20,
    paddingVertical: 10,
    paddingLeft: 20,
    paddingRight: 45,
    borderWidth: 1,
    borderColor: "#667686",
    borderRadius: 20,
  },
  text: { flex: 1, fontFamily: "overpassregular", fontSize: 16, lineHeight: 20 },
  arrow: { position: "absolute", top: 31, right: 20, width: 20, height: 20, pointerEvents: "none" },
});
