import { useRef } from "react";
import { View } from "react-native";
import { Room } from "@/transport/section";
import { Sheet, type SheetHandle, SheetScroll } from "@/ui/sheet";
import type { Stop } from "../records";
import { StopBoard } from "./stop-board";

/** The height of the handle, and of the part of the map that stays visible above the open sheet. */
const ABOVE = 40;

/** A stop in a sheet over the map. */
export function StopSheet({ stop }: { stop: Stop }) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Room>
      {(height) => (
        <Sheet ref={sheet} label={stop.name} isAnswer lowest={85} start={305}>
          <View style={{ height: height - ABOVE }}>
            {/* The timetable opens the sheet fully: half open, it would show only the filters. */}
            <StopBoard stop={stop} Scroll={SheetScroll} onSchedule={() => sheet.current?.open()} />
          </View>
        </Sheet>
      )}
    </Room>
  );
}
