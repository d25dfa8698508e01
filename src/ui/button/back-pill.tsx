import { pictures } from "@assets/pictures";
import { ImageBackground, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "../icon";
import { Text } from "../text";
import { Pressable } from "./pressable";

/** The back button of a long text. It floats over the lower edge, which the text has to keep free. */
export function BackPill({ onPress }: { onPress: () => void }) {
  const { t } = useLang("common");
  return (
    <View style={styles.place} pointerEvents="box-none">
      <Pressable role="button" onPress={onPress}>
        <ImageBackground source={pictures["button/blue"]} resizeMode="stretch" style={styles.pill}>
          <Icon picture="common/arrow-left" style={styles.arrow} tintColor="#ffffff" />
          <Text style={styles.label}>{t.text("back").toUpperCase()}</Text>
        </ImageBackground>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", bottom: 20, left: 0, right: 0, alignItems: "center", zIndex: 1 },
  pill: {
    width: 202,
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 26,
    overflow: "hidden",
  },
  arrow: { width: 20, height: 20, marginLeft: -20, marginRight: 12 },
  label: { color: "#ffffff", fontSize: 16 },
});
