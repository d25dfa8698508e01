import { pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { type Navigation, type Route, useCurrentTheme } from "@/services/context";
import { CachedSvgImage } from "./icon";
import { ScreenLayout } from "./screen";
import { sharedStyles } from "./styles";
import { TopBar } from "./top-bar";

export function Placeholder({ navigation, route }: { navigation: Navigation; route: Route }) {
  const { themeStyles } = useCurrentTheme();
  return (
    <ScreenLayout
      topMenu={<TopBar navigation={navigation} title={route.name} />}
      page={
        <View style={[sharedStyles.container, sharedStyles.center]}>
          <CachedSvgImage
            pngSource={pictures["header/logo"]}
            style={styles.sign}
            tintColor={themeStyles.shapes.semitransparentBorder}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ sign: { width: 212, height: 66 } });
