import { type PictureName, pictures } from "@assets/pictures/mobility";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { byDirection, Sheet } from "@/ui/sheet";
import { Text } from "@/ui/text";
import { openOperatorApp } from "./operator-app";
import type { Provider } from "./vehicles";

interface Props {
  label: string;
  /** How much of it shows at first. */
  start: number;
  /** How far its content sticks out over the upper edge. */
  above?: number;
  /** Called when it has been pushed down out of sight. */
  onHide: () => void;
  children: ReactNode;
}

/** A sheet over the map, about the vehicle or place that was tapped. Its `SheetHead` always shows. */
export const Panel = ({ label, start, above = 0, onHide, children }: Props) => (
  <Sheet
    label={label}
    isAnswer
    lowest={-above}
    start={start}
    settle={byDirection}
    onRest={(height) => height === -above && onHide()}
  >
    <View style={styles.content}>{children}</View>
  </Sheet>
);

/** The address of a vehicle, and the number written on it. */
export const PlaceRow = ({ place, sign }: { place?: string; sign?: string }) =>
  (place || sign) && (
    <View style={styles.place}>
      <Text kind="body" style={styles.placeName}>
        {place}
      </Text>
      {sign && <Framed text={sign} />}
    </View>
  );

export function Framed({ text }: { text: string }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.framed, { borderColor: shapes.blueBorderColor }]}>
      <Text kind="strong">{text}</Text>
    </View>
  );
}

export interface Fact {
  icon: Extract<PictureName, `sign/${string}`>;
  text: string;
  /** What the icon means, for screen readers. Leave it out where the text says it already. */
  name?: string;
}

/** Short facts, each with an icon. */
export function Facts({ facts }: { facts: readonly Fact[] }) {
  if (facts.length === 0) return null;
  return (
    <>
      <View style={styles.facts}>
        {facts.map(({ icon, text, name }, i) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: two prices may have the same sign, and none changes places
            key={i}
            accessible
            role={name ? "img" : undefined}
            aria-label={name && `${name}: ${text}`}
            style={styles.fact}
          >
            <Icon picture={pictures[icon]} style={styles.icon} />
            <Text kind="body">{text}</Text>
          </View>
        ))}
      </View>
      <Separator />
    </>
  );
}

export function AppLink({ provider }: { provider?: Provider }) {
  const { t } = useLang("transport");
  return (
    <>
      <AppButton text={t.text("open_app")} onPress={() => openOperatorApp(provider)} />
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  place: {
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingBottom: 8,
  },
  placeName: { flexShrink: 1 },
  framed: { minHeight: 25, justifyContent: "center", paddingHorizontal: 8, borderWidth: 1, borderRadius: 6 },
  facts: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    columnGap: 20,
    rowGap: 8,
    paddingVertical: 10,
  },
  fact: { flexDirection: "row", alignItems: "center", gap: 6 },
  icon: { width: 24, height: 24 },
});
