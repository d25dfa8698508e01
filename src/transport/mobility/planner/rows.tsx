import { pictures } from "@assets/pictures";
import { pictures as signs } from "@assets/pictures/mobility";
import { type ReactNode, useEffect, useState } from "react";
import { ActivityIndicator, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import type { LocatedAddress } from "./address";
import { getPresetAddress } from "./history";

interface OptionProps {
  icon: ImageSourcePropType;
  name: string;
  /** The second line. */
  value?: string;
  isProcessing?: boolean;
  /** The row opens a page. */
  hasArrow?: boolean;
  onPress: () => void;
  /** Shown after the row. */
  children?: ReactNode;
}

let touchedAt = Number.NEGATIVE_INFINITY;
const noteTouch = () => {
  touchedAt = Date.now();
  return false;
};

/** Whether a field that got the focus at `since` lost it because one of these rows was tapped. */
export const isLeftForRow = (since: number) => touchedAt > since && Date.now() - touchedAt < 1000;

/** A row that offers one way to set a place. */
export function PlannerOptionRow({
  icon,
  name,
  value,
  isProcessing,
  hasArrow,
  onPress,
  children,
}: OptionProps) {
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  return (
    <View
      onStartShouldSetResponderCapture={noteTouch}
      style={[styles.row, { borderColor: shapes.semitransparentBorder }]}
    >
      <Pressable
        role="button"
        aria-label={[name, value].filter(Boolean).join(", ")}
        aria-busy={isProcessing}
        onPress={() => {
          noteTouch();
          onPress();
        }}
        style={styles.touch}
      >
        <View style={[styles.disc, { backgroundColor: shapes.semitransparentBorder }]}>
          {isProcessing ? (
            <ActivityIndicator color={shapes.activityColor} />
          ) : (
            <Icon picture={icon} style={styles.icon} />
          )}
        </View>
        <View style={styles.words}>
          <Text kind="body">{name}</Text>
          {value && (
            <Text kind="small" colour="gray">
              {value}
            </Text>
          )}
        </View>
        {hasArrow && <Icon picture="common/arrow-right" style={styles.arrow} tintColor={fontColors.gray} />}
      </Pressable>
      {children}
    </View>
  );
}

interface HomeWorkProps {
  isWork: boolean;
  onChoose: (place: LocatedAddress) => void;
  onEdit: () => void;
}

/** Sets the place to home or work with one tap, once the address is saved. */
export function HomeWorkAddress({ isWork, onChoose, onEdit }: HomeWorkProps) {
  const { t } = useLang("transport");
  const common = useLang("common").t;
  const [place, setPlace] = useState<LocatedAddress | false>();
  useEffect(() => {
    let isWanted = true;
    getPresetAddress(isWork).then((saved) => isWanted && setPlace(saved ?? false));
    return () => {
      isWanted = false;
    };
  }, [isWork]);
  const name = t.text(isWork ? "work" : "home");
  return (
    <PlannerOptionRow
      icon={isWork ? signs["sign/work"] : pictures["common/house"]}
      name={name}
      value={place ? place.address : place === false ? t.text("touch_to_change") : " "}
      onPress={async () => {
        // The tap may come before the storage has been read.
        const saved = place ?? (await getPresetAddress(isWork));
        if (saved) onChoose(saved);
        else onEdit();
      }}
    >
      <IconButton icon="common/edit" label={`${common.text("edit")}: ${name}`} onPress={onEdit} />
    </PlannerOptionRow>
  );
}

interface HistoryProps {
  /** Called once. The newest place comes first. */
  load: () => Promise<readonly LocatedAddress[]>;
  onChoose: (place: LocatedAddress) => void;
}

/** Places that were chosen before. */
export function History({ load, onChoose }: HistoryProps) {
  const { t } = useLang("transport");
  const [places, setPlaces] = useState<readonly LocatedAddress[]>([]);
  useEffect(() => {
    let isWanted = true;
    load().then((known) => isWanted && setPlaces(known));
    return () => {
      isWanted = false;
    };
  }, [load]);
  if (places.length === 0) return null;
  return (
    <>
      <Text kind="heading" style={styles.heading}>{`${t.text("search_history")}:`}</Text>
      {places.map((place) => (
        <PlannerOptionRow
          key={place.address}
          icon={signs["sign/history"]}
          name={place.address}
          onPress={() => onChoose(place)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingRight: 8, borderBottomWidth: 1 },
  touch: {
    flex: 1,
    minHeight: 68,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingLeft: 20,
    paddingVertical: 8,
  },
  disc: { width: 42, height: 42, borderRadius: 21, alignItems: "center", justifyContent: "center" },
  icon: { width: 22, height: 22 },
  arrow: { width: 20, height: 20 },
  words: { flex: 1, gap: 2, paddingRight: 12 },
  heading: { paddingTop: 20, paddingBottom: 6, paddingHorizontal: 20 },
});
