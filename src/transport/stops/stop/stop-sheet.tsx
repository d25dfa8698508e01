import { View } from "react-native";
import { Room } from "@/transport/section";
import { Sheet, SheetScroll } from "@/ui/sheet";
import type { Stop } from "../records";
import { StopBoard } from "./stop-board";

/** The handle, and as much as the map stays visible above the open sheet. */
const ABOVE = 40;

/** A stop over the map that shows where it is. */
export const StopSheet = ({ stop }: { stop: Stop }) => (
  <Room>
    {(height) => (
      <Sheet label={stop.name} lowest={85} start={305}>
        <View style={{ height: height - ABOVE }}>
          <StopBoard stop={stop} Scroll={SheetScroll} />
        </View>
      </Sheet>
    )}
  </Room>
);
