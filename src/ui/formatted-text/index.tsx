// biome-ignore-all lint/suspicious/noArrayIndexKey: the lines of a text have no names, and don't move
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { useFontSize } from "@/services/display";
import { openLink } from "@/services/links";
import { BackPill } from "../button/back-pill";
import { Icon } from "../icon";
import { leave } from "../screen/leave";
import { sharedStyles } from "../styles";
import { Text } from "../text";
import { runsOf } from "./runs";

/**
 * The city's format for long texts: a list of chapters. An item of a chapter is a subtitle or a list of lines, a line is a
 * paragraph or a list of bullet points. Anything else is skipped. A plain string is a text of one paragraph.
 */
export type TextFormatted = readonly unknown[] | string;

interface Props {
  title?: string;
  text?: TextFormatted;
  leftIcon?: ReactNode;
  navigation?: Navigation;
  /** Called in place of going back. */
  onBackPress?: () => void;
  /** The back button alone. */
  onlyBack?: boolean;
  /** No back button; the host scrolls. */
  onlyContents?: boolean;
  noTitle?: boolean;
  noTopPadding?: boolean;
}

/** Draws a text in the city's format, with a back button below it. */
export function FormattedText(props: Props) {
  const back = <BackPill onPress={props.onBackPress ?? (() => leave(props.navigation))} />;
  if (props.onlyBack) return <View style={styles.onlyBack}>{back}</View>;
  if (props.onlyContents) return <Contents {...props} />;
  return (
    <View style={sharedStyles.container}>
      <ScrollView style={styles.scroll}>
        <Contents {...props} />
      </ScrollView>
      {back}
    </View>
  );
}

function Contents({ title, text, leftIcon, noTitle, noTopPadding }: Props) {
  return (
    <View style={[styles.contents, noTopPadding && styles.noTopPadding]}>
      {!noTitle && <TitleRow title={title} leftIcon={leftIcon} />}
      {chaptersOf(text).flatMap((chapter, c) =>
        listOf(chapter).map((item, i) => <Item key={`${c}.${i}`} item={item} />),
      )}
    </View>
  );
}

const chaptersOf = (text: Props["text"]) => (typeof text === "string" ? [[[text]]] : listOf(text));
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

function TitleRow({ title, leftIcon }: Pick<Props, "title" | "leftIcon">) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const [iconWidth, setIconWidth] = useState(0);
  const larger = useFontSize() + 2;
  const width = iconWidth ? Common.scaleWidth - 40 - iconWidth : undefined;
  return (
    <View style={styles.titleRow}>
      <View onLayout={({ nativeEvent }) => setIconWidth(nativeEvent.layout.width)}>{leftIcon}</View>
      <Text
        weight="bold"
        role="heading"
        style={[styles.title, { width, color: fontColors.light, fontSize: larger, lineHeight: 1.3 * larger }]}
      >
        {title}
      </Text>
    </View>
  );
}

function Item({ item }: { item: unknown }) {
  if (typeof item === "string") return <Paragraph text={item} isSubtitle />;
  return listOf(item).map((line, i) =>
    typeof line === "string" ? <Paragraph key={i} text={line} /> : <Bullets key={i} points={listOf(line)} />,
  );
}

function Bullets({ points }: { points: readonly unknown[] }) {
  const larger = useFontSize() + 2;
  const arrow = { width: 0.8 * larger, height: 0.8 * larger, marginTop: larger / 6, marginRight: larger / 3 };
  const texts = points.filter((point) => typeof point === "string");
  if (!texts.length) return null;
  return (
    <View style={styles.bullets} role="list">
      {texts.map((text, i) => (
        <View key={i} style={styles.bullet} role="listitem">
          <Icon picture="common/arrow-right" style={arrow} />
          <Paragraph text={text} isInList />
        </View>
      ))}
    </View>
  );
}

function Paragraph({
  text,
  isSubtitle,
  isInList,
}: {
  text: string;
  isSubtitle?: boolean;
  isInList?: boolean;
}) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const normal = useFontSize();
  const style = isSubtitle
    ? { color: fontColors.blueLight, fontSize: normal }
    : { color: fontColors.light, fontSize: normal, lineHeight: 1.3 * normal };
  return (
    <Text
      style={[styles.paragraph, style, isInList && styles.inList]}
      role={isSubtitle ? "heading" : undefined}
    >
      {runsOf(text).map((run, i) => {
        if (run.kind === "plain") return run.text;
        const isLink = run.kind === "link";
        return (
          <Text
            key={i}
            style={isLink ? { color: fontColors.blueLight, textDecorationLine: "underline" } : styles.bold}
            role={isLink ? "link" : undefined}
            onPress={isLink ? () => openLink(run.address) : undefined}
          >
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
}

const styles = StyleSheet.create({
  onlyBack: { height: 100 },
  scroll: { flex: 1, marginBottom: 90 },
  contents: { padding: 20 },
  noTopPadding: { paddingTop: 0 },
  titleRow: { flexDirection: "row", alignItems: "center", marginTop: 20, marginBottom: 10 },
  title: { flexShrink: 1 },
  paragraph: { marginTop: 20 },
  inList: { flexShrink: 1, marginTop: 0 },
  bold: { fontFamily: "overpassbold" },
  bullets: { gap: 6, marginTop: 10 },
  bullet: { flexDirection: "row", marginRight: 25 },
});
