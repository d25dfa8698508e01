import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { sharedStyles } from "../styles";
import { SlidingFilterPanel } from "./sliding-filter-panel";

interface Props {
  form: ReactNode;
  /** Each new value opens or shuts the panel. */
  opened?: number;
  shut?: number;
  /** The panel has opened or shut. */
  onPanel?: (isOpen: boolean) => void;
  children: ReactNode;
}

const HANDLE = 20;

/** A list or a map, and over it a panel with filters that is pulled down. It opens as far as its form needs. */
export function Filtered({ form, opened, shut, onPanel, children }: Props) {
  const [room, setRoom] = useState(0);
  const [formHeight, setFormHeight] = useState(0);
  return (
    <View style={sharedStyles.container} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      {/* Before the list, so that the keyboard reaches it: a list may have no end. */}
      {room > 0 && (
        <SlidingFilterPanel
          offsetTop={0}
          handlerHeight={HANDLE}
          containerMaximumHeight={Math.min(formHeight + HANDLE, room)}
          containerHeightReset={shut}
          containerHeightSetMax={opened}
          onDown={() => onPanel?.(true)}
          onUp={() => onPanel?.(false)}
        >
          <View
            style={[styles.form, { maxHeight: room - HANDLE }]}
            onLayout={({ nativeEvent }) => setFormHeight(nativeEvent.layout.height)}
          >
            {form}
          </View>
        </SlidingFilterPanel>
      )}
      <View style={styles.contents}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  contents: { flex: 1, paddingTop: HANDLE },
  // Comes down with the handle, whatever the panel's height is by then.
  form: { position: "absolute", bottom: 0, left: 0, right: 0 },
});
