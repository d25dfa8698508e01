import type { PictureName } from "@assets/pictures";
import { useRef } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { TextField, type TextFieldHandle } from "@/ui/text-field";
import { isLeftForRow } from "./rows";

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
  /** Called when the field is left or cleared. `isForRow`: it was left by a tap on one of the rows below. */
  onChange: (text: string, isForRow?: boolean) => void;
}

/** A field for an address. The address is looked up when the field is left, not at each letter. */
export function GeoAddress(props: Props) {
  const { icon, iconAction, value, placeholder, isProcessing, mayType, onFocus, onType, onChange } = props;
  const { t } = useLang("common");
  const field = useRef<TextFieldHandle>(null);
  const focusedAt = useRef(0);
  const clear = () => {
    field.current?.clear();
    onChange("");
  };
  return (
    <View style={styles.field}>
      <TextField
        onRef={field}
        value={value}
        placeholder={placeholder}
        readonly={isProcessing && !mayType}
        paddingRight={value ? 24 : 0}
        icon={<FieldIcon {...{ icon, iconAction, isProcessing }} />}
        onFocus={() => {
          focusedAt.current = Date.now();
          onFocus?.();
        }}
        onChange={onType}
        onBlur={() => onChange(field.current?.value() ?? "", isLeftForRow(focusedAt.current))}
      />
      {value !== "" && (
        <IconButton
          icon="common/close"
          label={`${t.text("clear")}: ${placeholder}`}
          size={15}
          disabled={isProcessing}
          onPress={clear}
          style={styles.clear}
        />
      )}
    </View>
  );
}

function FieldIcon({ icon, iconAction, isProcessing }: Pick<Props, "icon" | "iconAction" | "isProcessing">) {
  const { shapes } = useCurrentTheme().themeStyles;
  if (isProcessing) return <ActivityIndicator size={22} color={shapes.activityColor} role="progressbar" />;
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
