import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";

const PROPORTION = 604 / 1024;

/** The city's shape along the lower edge, behind a page. */
export function CityOutline() {
  const { iconsSafeWhite } = useCurrentTheme().themeStyles.buttonColors;
  const size = { width: Common.scaleWidth, height: Common.scaleWidth * PROPORTION };
  return (
    <View style={styles.behind} aria-hidden>
      <Image source={pictures["city/outline"]} style={size} tintColor={iconsSafeWhite} resizeMode="stretch" />
    </View>
  );
}

/** The city's shape, small, above a text. */
export function CityEmblem() {
  const { iconsSafeWhite } = useCurrentTheme().themeStyles.buttonColors;
  return (
    <View style={styles.emblem} aria-hidden>
      <Image
        source={pictures["city/outline"]}
        style={{ width: 60 / PROPORTION, height: 60 }}
        tintColor={iconsSafeWhite}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  behind: { position: "absolute", bottom: 0, opacity: 0.12 },
  emblem: { alignItems: "center", marginBottom: 30 },
});
