import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Icon } from "../icon";
import { type GroupPosition, groupedFrame } from "../list/grouped";
import { Text } from "../text";
import { Toggle } from "./toggle";

interface Props {
  text: string;
  checked: boolean;
  /** Called without a value: the caller changes `checked`. */
  onChange?: () => void;
  /** Opens the text of the agreement. */
  eye?: () => void;
  mode?: GroupPosition;
  style?: StyleProp<ViewStyle>;
}

/** A checkbox for an agreement, as a row of a framed list. */
export function AgreementRow({ text, checked, onChange, eye, mode, style }: Props) {
  const { themeStyles } = useCurrentTheme();
  const { t } = useLang("common");
  const { buttonColors, shapes } = themeStyles;
  const line = { borderColor: shapes.lighterSemitransparentBorder };
  return (
    <View style={[styles.row, groupedFrame(mode, themeStyles), style]}>
      <View style={[styles.info, line]}>
        {eye && (
          <Pressable
            role="button"
            aria-label={`${t.text("acc_open")}: ${text}`}
            onPress={eye}
            style={styles.eye}
          >
            <Icon picture="common/info" style={styles.icon} tintColor={buttonColors.iconsSafeWhite} />
          </Pressable>
        )}
      </View>
      <Toggle role="checkbox" checked={checked} label={text} onPress={onChange} style={styles.agreement}>
        <Text colour="light" style={styles.text}>
          {text}
        </Text>
        <View style={[styles.check, line]}>
          <View style={[styles.box, { borderColor: shapes.radioOuterColor }]}>
            {checked && <View style={[styles.tick, { backgroundColor: shapes.radioInnerColor }]} />}
          </View>
        </View>
      </Toggle>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: "row" },
  info: { width: 60, borderRightWidth: 1 },
  eye: { flex: 1, alignItems: "center", justifyContent: "center" },
  icon: { width: 25, height: 25 },
  agreement: { flex: 1, flexDirection: "row" },
  text: {
    flex: 1,
    alignSelf: "center",
    paddingVertical: 8,
    paddingHorizontal: 10,
    fontSize: 15,
    lineHeight: 19,
  },
  check: { width: 60, alignItems: "center", justifyContent: "center", borderLeftWidth: 1 },
  box: { width: 20, height: 20, alignItems: "center", justifyContent: "center", borderWidth: 1 },
  tick: { width: 10, height: 10 },
});
