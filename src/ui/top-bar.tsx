import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { Common, isHooksEnabled } from "@/common";
import { pressBack } from "@/platform/back";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "./double-tap";
import { IconButton } from "./icon-button";
import { outOfReach } from "./out-of-reach";
import { useBeginning } from "./screen/beginning";
import { useCover } from "./screen/cover";
import { SideMenuButton, type SideMenuProps } from "./side-menu";
import { sharedStyles } from "./styles";
import { Text } from "./text";
import { Underline } from "./underline";

export interface TopBarProps extends SideMenuProps {
  /** Without one, the app's logo shows. */
  title?: string;
  needHideBack?: boolean;
  /** "cards_over" shows neither the arrow nor the menu. */
  mode?: string;
  noSideMenu?: boolean;
  onlySideMenu?: boolean;
  noBackground?: boolean;
}

export const HEADER_HEIGHT = 56;

/** The header of a screen. */
export function TopBar(props: TopBarProps) {
  const { navigation, getScreenName, onMenuOpened, onMenuWillClose } = props;
  return (
    <>
      {!props.onlySideMenu && <Bar {...props} />}
      {!props.noSideMenu && props.mode !== "cards_over" && (
        <SideMenuButton {...{ navigation, getScreenName, onMenuOpened, onMenuWillClose }} />
      )}
    </>
  );
}

function Bar(props: TopBarProps) {
  const { theme, themeStyles } = useCurrentTheme();
  const { shapes } = themeStyles;
  const isDay = theme === "day";
  const backgroundColor =
    isHooksEnabled() || Common.debugSrv > 0
      ? "#ff0000"
      : props.noBackground
        ? undefined
        : shapes.backgroundColor;
  const border = isDay && { borderBottomWidth: 1, borderColor: shapes.borderBottomColor };
  return (
    <View style={[styles.bar, border, { backgroundColor }]} {...outOfReach(useCover().isCovered)}>
      {props.needHideBack ? <View style={styles.side} /> : props.mode !== "cards_over" && <Back />}
      <Title text={props.title} />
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
  const { fontColors, buttonColors } = useCurrentTheme().themeStyles;
  const beginning = useBeginning();
  if (text === undefined)
    return (
      <View {...beginning} accessible role="heading" aria-label="Morvik" style={styles.logo}>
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
    <Text {...beginning} role="heading" numberOfLines={2} style={[styles.title, { color: fontColors.light }]}>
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
  side: { width: 44, height: 44 },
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
