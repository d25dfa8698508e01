import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { byQuarter, Sheet, type SheetHandle } from "@/ui/sheet";

interface Props {
  label: string;
  /** How much of it shows while it is folded. */
  lowest?: number;
  /** How much stays free above it while it is open. */
  above?: number;
  startsOpen?: boolean;
  /** It opened because of a tap, not by itself. */
  isAnswer?: boolean;
  onRest?: (height: number, isOpen: boolean) => void;
  children: ReactNode;
}

/** A sheet over a tab of the section. It is pulled up to show a code to an inspector or a shop. */
export function PullUp({ label, lowest = 69, above = 93, startsOpen, isAnswer, onRest, children }: Props) {
  const [height, setHeight] = useState(0);
  const mustOpen = useRef(startsOpen);
  const openFirst = (sheet: SheetHandle | null) => {
    if (!sheet || !mustOpen.current) return;
    mustOpen.current = false;
    sheet.open();
  };
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && (
        <Sheet
          ref={openFirst}
          label={label}
          isAnswer={isAnswer}
          lowest={lowest}
          open={height - above}
          settle={byQuarter}
          onRest={onRest}
        >
          {children}
        </Sheet>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
