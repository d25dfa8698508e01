import { pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { type Navigation, type Route, useCurrentTheme } from "@/services/context";
import { CachedSvgImage } from "./icon";
import { ScreenLayout } from "./screen";
import { sharedStyles } from "./styles";
import { TopBar } from "./top-bar";

export const Placeholder = ({ navigation, route }: { navigation: Navigation; route: Route }) => (
  <ScreenLayout topMenu={<TopBar navigation={navigation} title={route.name} />} page={<PagePlaceholder />} />
);

/** Stands in for a part of a screen that isn't built yet. */
export function PagePlaceholder() {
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
