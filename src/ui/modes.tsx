import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Text } from "@/ui/text";

interface Props<Mode> {
  modes: readonly { key: Mode; title: string }[];
  chosen: Mode;
  onChoose: (mode: Mode) => void;
}

/** Two or three ways to look at the same thing, such as a map and a list. */
export function Modes<Mode extends string>({ modes, chosen, onChoose }: Props<Mode>) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View role="tablist" style={[styles.row, { backgroundColor: shapes.semitransparentBorder }]}>
      {modes.map(({ key, title }) => {
        const isChosen = key === chosen;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(key)}
            style={[styles.mode, isChosen && { backgroundColor: shapes.blueBorderColor }]}
          >
            <Text kind="body" colour={isChosen ? "dark" : "light"} style={styles.title}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** What a map shows is also there as a list. */
export function MapOrList(props: Omit<Props<"map" | "list">, "modes">) {
  const { t } = useLang("transport");
  const modes = (["map", "list"] as const).map((key) => ({ key, title: t.text(key) }));
  return <Modes modes={modes} {...props} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 4, marginBottom: 12, padding: 4, borderRadius: 12 },
  // A longer word gets more room.
  mode: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: 4,
    borderRadius: 9,
  },
  title: { fontSize: 15, lineHeight: 19, textAlign: "center" },
});
