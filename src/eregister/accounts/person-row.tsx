import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";

interface Props {
  picture: ReactNode;
  title: string;
  lines?: (string | undefined)[];
  /** It was tapped, and is being opened. */
  isBusy?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A row for a person whose school data can be opened, or for a list of more accounts. */
export function PersonRow({ picture, title, lines = [], isBusy, onPress, children }: Props) {
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  return (
    <>
      <Pressable
        role="button"
        aria-label={[title, ...lines].filter(Boolean).join(", ")}
        aria-busy={isBusy}
        onPress={onPress}
        style={styles.row}
      >
        <View style={styles.picture}>{picture}</View>
        <View style={styles.texts}>
          <Text kind="entry">{title}</Text>
          {lines.filter(Boolean).map((line) => (
            <Text key={line} kind="small">
              {line}
            </Text>
          ))}
        </View>
        {isBusy && <ActivityIndicator size="large" color={activityColor} />}
      </Pressable>
      {children}
      <Separator />
    </>
  );
}

export function ListTitle({ text }: { text: string }) {
  return (
    <>
      <Separator />
      <Text kind="heading" style={styles.heading}>
        {text}
      </Text>
      <Separator />
    </>
  );
}

export function PersonSkeletons() {
  return [1, 2, 3, 4].map((row) => (
    <View key={row} style={styles.row}>
      <SkeletonBone containerStyle={styles.face} />
      <View style={styles.bones}>
        <SkeletonBone containerStyle={styles.name} />
        <SkeletonBone containerStyle={styles.kind} />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    minHeight: 84,
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  picture: { width: 54, alignItems: "center", marginRight: 16 },
  texts: { flex: 1 },
  heading: { paddingVertical: 12, paddingHorizontal: 20, textAlign: "center" },
  face: { width: 54, height: 54, borderRadius: 27 },
  bones: { marginLeft: 16, gap: 8 },
  name: { width: 175, height: 16 },
  kind: { width: 60, height: 16 },
});
