import { pictures } from "@assets/pictures";
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useContext } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import type { AlertRequest } from "@/ui/balloon";
import { CloseButton } from "@/ui/button/round-button";
import { FormScroll } from "@/ui/form/form-scroll";
import { Icon } from "@/ui/icon";
import { InLock } from "@/ui/screen/back";
import { PageTitle } from "@/ui/screen/page-title";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

const CLEAR = ["transparent", "transparent"] as const;

interface Props {
  /** Without it the page belongs to another screen, which has a way out of its own. */
  onClose?: () => void;
  /** Drawn over the form, at the page's full width. */
  top?: ReactNode;
  noGradient?: boolean;
  noBackground?: boolean;
  /** Lifts the form, for hosts that cover the page's lower end. */
  extraBottomSpace?: boolean;
  /** The city is being asked, so the form can't be changed. */
  isAsking?: boolean;
  children: ReactNode;
}

/** The page of a short form, with the city at its lower edge. */
export function FormPage(props: Props) {
  const { theme, themeStyles } = useCurrentTheme();
  const { backgroundColor } = themeStyles.shapes;
  const width = Common.scaleWidth;
  return (
    <LinearGradient
      colors={props.noGradient ? CLEAR : themeStyles.bgGradientColors}
      style={[styles.full, !props.noBackground && { backgroundColor }]}
    >
      <FormScroll pageStyle={styles.page} isResting={props.isAsking}>
        {props.top}
        <View style={[styles.form, LayoutStyles.get().fieldsContainer]}>{props.children}</View>
        {props.extraBottomSpace && <View style={styles.lift} />}
        <Image
          source={pictures[theme === "day" ? "city/day" : "city/night"]}
          style={{ width, height: width * 0.75, marginTop: -width * 0.2, marginBottom: -width * 0.1 }}
          aria-hidden
        />
      </FormScroll>
      {props.onClose && <CloseButton onPress={props.onClose} />}
    </LinearGradient>
  );
}

interface HeadingProps {
  title: string;
  text?: string;
  /** The page is part of a screen that has a title of its own. */
  isInside?: boolean;
}

/** The title of the page, and a line of help. */
export function Heading({ title, text, isInside }: HeadingProps) {
  return (
    <View style={styles.heading}>
      <PageTitle isOnShow={!isInside} style={styles.title}>
        {title}
      </PageTitle>
      {text && (
        <Text kind="body" style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  );
}

/** A link to another way, such as for a forgotten password. */
export function ArrowLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable role="link" onPress={onPress} style={styles.link}>
      <Text colour="blueLight" style={styles.linkText}>
        {text}
      </Text>
      <Icon picture="common/arrow-right" style={styles.arrow} tintColor={fontColors.blueLight} />
    </Pressable>
  );
}

/** For the result of a request: the message shows on any screen, and over a lock if the form belongs to that. */
export function useTell() {
  const { name } = useScreen();
  const isInLock = useContext(InLock);
  return (request: AlertRequest) => Common.setAlert({ ...request, whenFocused: isInLock && name });
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { justifyContent: "space-between", overflow: "hidden" },
  form: { flexGrow: 1, justifyContent: "center", paddingTop: 56, zIndex: 1 },
  lift: { height: 120 },
  heading: { marginBottom: 16 },
  title: { fontSize: 32, lineHeight: 40, textAlign: "center" },
  text: { marginTop: 8, textAlign: "center" },
  link: { flexDirection: "row", alignSelf: "flex-end", alignItems: "center", gap: 6, minHeight: 44 },
  linkText: { flexShrink: 1, textAlign: "right", fontSize: 16 },
  arrow: { width: 14, height: 14 },
});
