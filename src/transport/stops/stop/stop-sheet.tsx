import { useRef } from "react";
import { View } from "react-native";
import { Room } from "@/transport/section";
import { Sheet, type SheetHandle, SheetScroll } from "@/ui/sheet";
import type { Stop } from "../records";
import { StopBoard } from "./stop-board";

/** The handle, and as much as the map stays visible above the open sheet. */
const ABOVE = 40;

/** A stop over the map that shows where it is. */
export function StopSheet({ stop }: { stop: Stop }) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Room>
      {(height) => (
        <Sheet ref={sheet} label={stop.name} lowest={85} start={305}>
          <View style={{ height: height - ABOVE }}>
            {/* Half open, it would show the timetable's filters and no timetable. */}
            <StopBoard stop={stop} Scroll={SheetScroll} onSchedule={() => sheet.current?.open()} />
          </View>
        </Sheet>
      )}
    </Room>
  );
}
