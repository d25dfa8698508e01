import { pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { sharedStyles } from "@/ui/styles";

/** Stands in for a part of the section that isn't built yet. */
export function Soon() {
  const { themeStyles } = useCurrentTheme();
  return (
    <View style={[sharedStyles.container, sharedStyles.center]}>
      <CachedSvgImage
        pngSource={pictures["header/logo"]}
        style={styles.sign}
        tintColor={themeStyles.shapes.semitransparentBorder}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sign: { width: 212, height: 66 } });
