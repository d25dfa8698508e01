import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Text } from "@/ui/text";

interface Props {
  country: string | undefined;
  /** The text on the plate, or the field in which it is typed. */
  number: string | undefined | ((look: object) => ReactNode);
  width: number;
}

/** Drawn like a plate on a car. Recordings of the session hide it. */
export function Plate({ country, number, width }: Props) {
  const { plateFrame, plateBlue, plateWhite, plateBlack } = useCurrentTheme().themeStyles.shapes;
  const letters = { ...styles.letters, fontSize: width * 0.12, lineHeight: width * 0.16 };
  const look = [letters, styles.number, { color: plateBlack }];
  return (
    <View style={[styles.plate, { width, borderWidth: width * 0.01, borderColor: plateFrame }]}>
      <View style={[styles.country, { backgroundColor: plateBlue, minWidth: width * 0.17 }]}>
        <Text style={[letters, { color: plateWhite }]}>{country?.toUpperCase() || " "}</Text>
      </View>
      <View style={[styles.ground, { backgroundColor: plateWhite }]}>
        {typeof number === "function" ? (
          number(look)
        ) : (
          <Text style={look} numberOfLines={1} adjustsFontSizeToFit>
            {number?.toUpperCase() || " "}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { alignSelf: "center", flexDirection: "row", borderRadius: 12, overflow: "hidden" },
  country: { alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
  ground: { flex: 1, justifyContent: "center" },
  letters: { fontFamily: "overpasssemibold", textAlign: "center" },
  number: { paddingVertical: 8, paddingHorizontal: 10, letterSpacing: 2 },
});
