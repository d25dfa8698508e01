import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Icon } from "../icon";
import { Text } from "../text";
import { RadioDot } from "./radio-dot";
import { Toggle } from "./toggle";

interface Props {
  /** Called without a value: the caller changes what `getValue` returns. */
  onPress: () => void;
  getValue: () => boolean;
  text?: string;
  /** Drawn in place of `text`, and handles its own presses. `text` still names the box for screen readers. */
  touchableText?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  centerVertical?: boolean;
  /** Only looks disabled: the row can still be pressed. */
  grayed?: boolean;
  /** Can't be changed, and looks so. */
  disabled?: boolean;
  addContent?: ReactNode;
  infoAction?: () => void;
  /** A round dot in place of the tick. */
  radio?: boolean;
}

/** A checkbox or a radio button in front of its text. `infoAction` adds a button that tells more. */
export function CheckboxRow(props: Props) {
  const { themeStyles } = useCurrentTheme();
  const { t } = useLang("common");
  const { onPress, text, touchableText, infoAction } = props;
  const checked = Boolean(props.getValue());
  const grayed = props.grayed || props.disabled;
  return (
    <View style={[styles.row, props.centerVertical && styles.centred, props.style]}>
      <Toggle
        role={props.radio ? "radio" : "checkbox"}
        checked={checked}
        disabled={props.disabled}
        label={text}
        style={styles.box}
        hitSlop={9}
        onPress={onPress}
      >
        {props.radio ? (
          <RadioDot grayed={grayed} checked={checked} />
        ) : (
          <Tick grayed={grayed} checked={checked} />
        )}
      </Toggle>
      {touchableText ?? (
        <Pressable
          style={[styles.text, !props.centerVertical && styles.besideBox, infoAction && styles.untilInfo]}
          disabled={props.disabled}
          onPress={() => onPress()}
          aria-hidden
          tabIndex={-1}
        >
          <Text colour="light" style={props.textStyle}>
            {text}
          </Text>
        </Pressable>
      )}
      {props.addContent}
      {infoAction && (
        <Pressable
          onPress={() => infoAction()}
          role="button"
          aria-label={[t.text("acc_read"), text].filter(Boolean).join(": ")}
          hitSlop={10}
        >
          <Icon
            picture="common/info"
            style={styles.info}
            tintColor={themeStyles.buttonColors.iconsSafeWhite}
          />
        </Pressable>
      )}
    </View>
  );
}

function Tick({ checked, grayed }: { checked: boolean; grayed?: boolean }) {
  const { themeStyles } = useCurrentTheme();
  return (
    <Icon
      picture={checked ? "common/checkbox-on" : "common/checkbox-off"}
      style={styles.tick}
      tintColor={grayed ? "#808080" : themeStyles.buttonColors.icons}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginBottom: 10 },
  centred: { alignItems: "center" },
  box: {
    width: 30,
    height: 30,
    marginTop: -2,
    // The drawn box begins where the text above and below it does.
    marginLeft: -4.5,
    marginRight: 10,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { flexShrink: 1 },
  // The first line stands at the middle of the box.
  besideBox: { paddingTop: 3 },
  untilInfo: { flexGrow: 1 },
  tick: { width: 25, height: 25 },
  info: { width: 25, height: 25, marginLeft: 5 },
});
