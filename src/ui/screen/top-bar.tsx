import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { Common, isHooksEnabled } from "@/common";
import { pressBack } from "@/platform/back";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "../button/double-tap";
import { IconButton } from "../button/icon-button";
import { SideMenuButton } from "../side-menu";
import { sharedStyles } from "../styles";
import { Text } from "../text";
import { Underline } from "../underline";
import { useCover } from "./cover";
import { useTitleFocus } from "./focus";
import { outOfReach } from "./out-of-reach";

interface Props {
  navigation: Navigation | undefined;
  /** Without one, the app's logo shows. */
  title?: string;
  noSideMenu?: boolean;
}

export const HEADER_HEIGHT = 56;

/** The header of a screen. */
export const TopBar = ({ navigation, title, noSideMenu }: Props) => (
  <>
    <Bar title={title} />
    {!noSideMenu && <SideMenuButton navigation={navigation} />}
  </>
);

function Bar({ title }: { title?: string }) {
  const { theme, themeStyles } = useCurrentTheme();
  const { shapes } = themeStyles;
  const backgroundColor = isHooksEnabled() || Common.debugSrv > 0 ? "#ff0000" : shapes.backgroundColor;
  const border = theme === "day" && { borderBottomWidth: 1, borderColor: shapes.borderBottomColor };
  return (
    <View style={[styles.bar, border, { backgroundColor }]} {...outOfReach(useCover().isCovered)}>
      <Back />
      <Title text={title} />
      <View style={styles.menu} />
      <Underline />
    </View>
  );
}

function Back() {
  const { t } = useLang("common");
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <IconButton
      icon="header/back"
      label={t.text("back")}
      size={37}
      tintColor={buttonColors.noticeable}
      hitSlop={6}
      onPress={() => {
        pressBack();
        catchDoubleTap();
      }}
    />
  );
}

function Title({ text }: { text?: string }) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  const focus = useTitleFocus();
  if (text === undefined)
    return (
      <View {...focus} accessible role="heading" aria-label="Morvik" style={styles.logo}>
        <Image
          source={pictures["header/logo"]}
          style={sharedStyles.both100}
          tintColor={buttonColors.noticeable}
          resizeMode="contain"
          accessible={false}
        />
      </View>
    );
  // The title stands in the page, where there is room for it.
  if (text === "") return <View style={styles.title} />;
  return (
    <Text {...focus} role="heading" numberOfLines={2} colour="light" style={styles.title}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    minHeight: HEADER_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingLeft: 12,
    paddingRight: 16,
    zIndex: 9899,
  },
  menu: { width: 50 },
  title: {
    flex: 1,
    marginVertical: 6,
    paddingHorizontal: 10,
    fontFamily: "overpassthin",
    fontSize: 16,
    lineHeight: 20,
    textAlign: "center",
    outlineStyle: "none",
  } as object,
  logo: { width: 106, height: 33, outlineStyle: "none" } as object,
});
