import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { LatLng } from "@/ui/map";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";

/** For developers, over the live map: the own position, and the highest age of a position that the app accepts. */
export function GpsToolbar({ own }: { own?: LatLng }) {
  return (
    <View style={styles.toolbar}>
      <Text style={styles.text}>{`LN: ${own?.longitude ?? ""}`}</Text>
      <Text style={styles.text}>{`LA: ${own?.latitude ?? ""}`}</Text>
      <AgeField
        of="Single"
        age={Common.GPSSingleAge}
        onChange={(age) => {
          Common.GPSSingleAge = age;
        }}
      />
      <AgeField
        of="Watch"
        age={Common.GPSWatchAge}
        onChange={(age) => {
          Common.GPSWatchAge = age;
        }}
      />
    </View>
  );
}

interface AgeProps {
  of: "Single" | "Watch";
  age: number;
  /** Gets the whole number at the start of the text. */
  onChange: (age: number) => void;
}

export function AgeField({ of, age, onChange }: AgeProps) {
  const [text, setText] = useState(String(age));
  const take = (next: string) => {
    setText(next);
    const typed = Number.parseInt(next, 10);
    if (typed >= 0) onChange(typed);
  };
  return <TextField placeholder={`maximumAge for ${of}, ms`} value={text} onChange={take} />;
}

const styles = StyleSheet.create({
  toolbar: {
    position: "absolute",
    top: 30,
    left: 0,
    width: 240,
    padding: 8,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  text: { color: "#ffffff" },
});
