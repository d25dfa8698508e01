// biome-ignore-all lint/suspicious/noArrayIndexKey: the lines of a text have no names, and don't move
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "@/ui/text";
import type { Kind } from "./kinds";

/** The bin for a kind of waste, what belongs to it and what doesn't. */
export function Rules({ kind }: { kind: Kind }) {
  const { buttonColors, shapes, fontColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.rules}>
      {kind.throw_to.length > 0 && (
        <Block
          title={kind.throw_to_title}
          lines={kind.throw_to}
          colour={shapes.lightSemitransparentBorder}
          titleColour={fontColors.light}
        />
      )}
      <Block
        title={kind.allowed_title}
        lines={kind.allowed}
        colour={buttonColors.green}
        titleColour={shapes.black}
      />
      <Block
        title={kind.disallowed_title}
        lines={kind.disallowed}
        colour={buttonColors.red}
        titleColour={shapes.black}
      />
    </View>
  );
}

interface BlockProps {
  title?: string | null;
  lines: readonly string[];
  colour: string;
  titleColour: string;
}

function Block({ title, lines, colour, titleColour }: BlockProps) {
  return (
    <View style={styles.block}>
      {title && (
        <View style={[styles.title, { backgroundColor: colour }]}>
          <Text kind="strong" style={{ color: titleColour }}>{`${title}:`}</Text>
        </View>
      )}
      {lines.map((line, place) => (
        <View key={place} style={styles.line}>
          {line && !isPartOfLineAbove(line) ? (
            <View style={[styles.bullet, { backgroundColor: colour }]} />
          ) : (
            <View style={styles.bullet} />
          )}
          <Text kind="body" style={styles.text}>
            {line}
          </Text>
        </View>
      ))}
    </View>
  );
}

const isPartOfLineAbove = (line: string) => line.startsWith("-");

const styles = StyleSheet.create({
  rules: { gap: 16, paddingTop: 6, paddingBottom: 16, paddingHorizontal: 16 },
  block: { gap: 6 },
  title: {
    alignSelf: "flex-start",
    marginBottom: 2,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  line: { flexDirection: "row", gap: 10 },
  bullet: { width: 8, height: 8, marginTop: 7, borderRadius: 4 },
  text: { flex: 1 },
});
