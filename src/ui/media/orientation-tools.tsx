import { useCallback, useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { orientation } from "@/services/display";
import { Text } from "../text";

const orientations = ["Default", "Portrait_UP", "Portrait_DOWN", "Landscape_LEFT", "Landscape_RIGHT"];
const locks = [
  "Default",
  "All",
  "Portrait",
  "Portrait_UP",
  "Portrait_DOWN",
  "Landscape",
  "Landscape_LEFT",
  "Landscape_RIGHT",
  "Other",
  "Unknown",
];

/** For developers: how the phone thinks it is held, and ways to tell it. */
export function OrientationTools() {
  const [current, setCurrent] = useState<{ orientation: number; lock: number }>();
  const read = useCallback(async () => {
    const { getOrientation, getOrientationLock } = orientation;
    setCurrent({ orientation: await getOrientation(), lock: await getOrientationLock() });
  }, []);
  useEffect(() => void read(), [read]);
  const force = (tell: () => Promise<void>) => () => tell().then(read, read);
  const { orientationLockToPortrait, orientationLockToLandscape, orientationUnlock } = orientation;
  const buttons: [text: string, act: () => void][] = [
    ["Set Portrait", force(orientationLockToPortrait)],
    ["Set Landscape", force(orientationLockToLandscape)],
    ["Set Unlock", force(orientationUnlock)],
    [`Current: ${current ? (orientations[current.orientation] ?? "") : ""}`, read],
    [`Lock: ${current ? (locks[current.lock] ?? "") : ""}`, read],
  ];
  return (
    <View style={styles.buttons}>
      {buttons.map(([text, act]) => (
        <Pressable key={text} role="button" onPress={act} style={styles.button}>
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { position: "absolute", top: 80, left: 0, gap: 4 },
  button: { padding: 8, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  text: { color: "#ffffff", fontSize: 12 },
});
