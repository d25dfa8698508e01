import type { PictureName } from "@assets/pictures";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Spinner } from "../answer/busy";
import { IconButton } from "../button/icon-button";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { TextField } from "../text-field";
import { isLeftForRow } from "./option-row";

interface Props {
  icon: PictureName;
  /** The action of the icon. */
  iconAction?: { label: string; onPress: () => void };
  value: string;
  placeholder: string;
  /** The address is being looked up. Meanwhile the field is read-only, unless typing in it cancels the search. */
  isProcessing: boolean;
  mayType?: boolean;
  onFocus?: () => void;
  onType?: () => void;
  /** Called when the field is left or cleared. `isForRow`: one of the rows below is being tapped, and acts next. */
  onChange: (text: string, isForRow?: boolean) => void;
}

/** A field for an address. The address is looked up when the field is left, not at each letter. */
export function AddressField(props: Props) {
  const { icon, iconAction, value, placeholder, isProcessing, mayType, onFocus, onType, onChange } = props;
  const { t } = useLang("common");
  /** What is being typed. Once the field is left, it shows its value again. */
  const [typed, setTyped] = useState<string>();
  const focusedAt = useRef(0);
  const leave = (text: string, isForRow?: boolean) => {
    setTyped(undefined);
    onChange(text, isForRow);
  };
  return (
    <View style={styles.field}>
      <TextField
        value={typed ?? value}
        placeholder={placeholder}
        readonly={isProcessing && !mayType}
        paddingRight={value ? 24 : 0}
        icon={<FieldIcon {...{ icon, iconAction, isProcessing }} />}
        onFocus={() => {
          focusedAt.current = Date.now();
          onFocus?.();
        }}
        onChange={(text) => {
          setTyped(text);
          onType?.();
        }}
        onBlur={() => leave(typed ?? value, isLeftForRow(focusedAt.current))}
      />
      {value !== "" && (
        <IconButton
          icon="common/close"
          label={`${t.text("clear")}: ${placeholder}`}
          size={15}
          disabled={isProcessing}
          onPress={() => leave("")}
          style={styles.clear}
        />
      )}
    </View>
  );
}

function FieldIcon({ icon, iconAction, isProcessing }: Pick<Props, "icon" | "iconAction" | "isProcessing">) {
  if (isProcessing) return <Spinner size={22} />;
  const picture = <Icon picture={icon} style={styles.icon} />;
  return iconAction ? (
    <Pressable
      role="button"
      aria-label={iconAction.label}
      onPress={iconAction.onPress}
      hitSlop={14}
      style={styles.action}
    >
      {picture}
    </Pressable>
  ) : (
    picture
  );
}

const styles = StyleSheet.create({
  field: { width: "100%" },
  icon: { width: 22, height: 22 },
  // On a phone, the text field would otherwise take the touch.
  action: { zIndex: 1 },
  clear: { position: "absolute", right: 4, top: 16 },
});
