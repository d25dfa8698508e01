/*
 * Draws what the dashboard and the onboarding show while they load. Both are made of nested
 * `Block`s, whose level picks the shade and which may carry a band of light. The sizes follow from
 * the scaled measures in `Common`; these are read plainly during a render, so something else has
 * to cause a new drawing when they change.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { SkeletonBone, useWaited } from "@/ui/answer/skeleton";
import { Icon } from "@/ui/icon";
import { LayoutStyles, sharedStyles } from "@/ui/styles";
import { slideLayout } from "./onboarding/layout";

/** The shade of a block. Blocks lie on each other, with the deepest first. */
type Level = 0 | 1 | 2;

interface BlockProps {
  level: Level;
  style: StyleProp<ViewStyle>;
  /** A band of light crosses it. */
  shimmers?: boolean;
  children?: ReactNode;
}

/**
 * The colour comes last in the styles, so a caller's `style` can't replace the shade. The light is
 * drawn after the children and thus passes over them, so one on an outer block serves all the
 * blocks within it.
 */
function Block({ level, style, shimmers, children }: BlockProps) {
  const { skeletonBoneBgColor, skeletonBoneBg2Color, skeletonBoneColor } =
    useCurrentTheme().themeStyles.shapes;
  // The level is the index, so the order of the colours must match that of the levels.
  const backgroundColor = [skeletonBoneBgColor, skeletonBoneBg2Color, skeletonBoneColor][level];
  return (
    <View style={[sharedStyles.skeletonRadius, styles.block, style, { backgroundColor }]}>
      {children}
      {shimmers && <SkeletonBone containerStyle={[StyleSheet.absoluteFill, sharedStyles.skeletonOver]} />}
    </View>
  );
}

/**
 * Tinted in the colour of level 2, like the bars, so it stands out from blocks of level 0 and 1.
 */
function Picture({ width, height }: { width: number; height: number }) {
  const { skeletonBoneColor } = useCurrentTheme().themeStyles.shapes;
  return <Icon picture="placeholder/picture" style={{ width, height }} tintColor={skeletonBoneColor} />;
}

/**
 * The width serves as the key, so the widths within one call must differ. Separate calls may
 * repeat them, since keys count among siblings only.
 */
const bars = (sizes: [width: number, height: number][]) =>
  sizes.map(([width, height]) => <Block key={`${width}`} level={2} style={{ width, height }} />);

/** The dashboard while it loads. It is a `memo`, since the start draws much around it anew. */
export const MainSkeleton = memo(function MainSkeleton() {
  // Draws it anew when sizes or colours change.
  useCurrentTheme();
  // While it is false the blocks are plain; once it is true, those that take it begin to shimmer
  // together.
  const isLong = useWaited();
  // The cards are 60 narrower than this, which makes a row fill it exactly. With a width of 360, a
  // card of 300 starts at 30 and ends at 330, the gap of 12 leads to 342, and the edge of 18 ends
  // at 360.
  const width = Common.scaleWidth;
  // An element is only a description, so this one can stand in three places, and `news` in two;
  // React mounts each of them separately.
  const header = <Block level={0} shimmers={isLong} style={styles.title} />;
  const announcement = (
    <Block level={0} shimmers={isLong} style={[styles.announcement, { width: width - 60 }]}>
      <View style={styles.bars}>
        {bars([
          [30, 10],
          [40, 10],
          [35, 10],
          [50, 15],
        ])}
      </View>
      <View style={styles.bars}>
        {bars([
          [130, 10],
          [140, 10],
          [120, 10],
          [60, 10],
        ])}
      </View>
    </Block>
  );
  // At a scale of 1 the card is 235 high, so its band starts at 179, well below the picture, which
  // ends at 125. The picture doesn't scale along, so the two would meet at a scale of about 0.77.
  const news = (
    <Block
      level={0}
      shimmers={isLong}
      style={{ width: width - 60, height: 235 * Common.scale, alignItems: "center" }}
    >
      <View style={{ marginTop: 65 }}>
        <Picture width={80} height={60} />
      </View>
      <Block level={1} style={styles.band}>
        <Block level={2} style={{ width: width - 100, height: 25 }} />
      </Block>
    </Block>
  );
  // Only the edge of the next tile shows.
  const edge = <Block level={0} style={{ width: 18 }} />;
  return (
    <View style={styles.page} aria-busy>
      <Block level={2} shimmers={isLong} style={{ width, height: 60 }} />
      <View style={styles.row}>
        {announcement}
        <Block level={0} style={{ width: 18, marginTop: 20 }} />
      </View>
      {header}
      <View style={styles.row}>
        {news}
        {edge}
      </View>
      {header}
      <View style={styles.row}>
        {news}
        {edge}
      </View>
      {header}
      <Block level={2} shimmers={isLong} style={[styles.bottom, { width }]} />
    </View>
  );
});

/** A slide of the onboarding while it loads. */
export function OnboardingSkeleton() {
  // The light runs from the start here, without the wait that the dashboard has.
  const { themeStyles } = useCurrentTheme();
  const { scaleWidth: width, scaleHeight: height } = Common;
  // Taken from the onboarding's own layout, so that the blocks follow its measures. The picture
  // ends 15 above `textTop`, and the title starts 5 below it.
  const { textTop, pictureHeight } = slideLayout(width);
  // Tall screens get more room between the lines: with a width of 360 the limit is 648, so a
  // height of 800 gives 25 and one of 640 gives 22.
  const line = height > 1.8 * width ? 25 : 22;
  // The widths of the lines of text, which are also their keys and so must differ. With a step of
  // 22 they start 45, 67, 89 and 111 below `textTop`.
  const lines = [210, 300, 270, 90];
  return (
    <LinearGradient colors={themeStyles.bgGradientColors} style={styles.page} aria-busy>
      <Block level={0} shimmers style={{ width, height }}>
        <Block
          level={1}
          style={[styles.slide, { width, height: pictureHeight, top: textTop - 15 - pictureHeight }]}
        >
          <Picture width={100} height={80} />
        </Block>
        <Block level={2} style={[styles.centred, { top: textTop + 5, width: 200, height: 25 }]} />
        {lines.map((length, index) => (
          <Block
            key={length}
            level={2}
            style={[styles.centred, { top: textTop + 45 + index * line, width: length, height: 13 }]}
          />
        ))}
        <View style={[styles.centred, styles.dots]}>
          {Array.from({ length: 11 }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the dots are all alike
            <Block key={index} level={2} style={styles.dot} />
          ))}
        </View>
        <Block
          level={2}
          style={[
            styles.centred,
            styles.button,
            { width: width * LayoutStyles.get().landscape5Multipler - 80 },
          ]}
        />
      </Block>
    </LinearGradient>
  );
}

/**
 * `bottom` reaches 100 below the page, which clips it, so 60 of its 160 show: as much as the bar
 * at the top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  block: { overflow: "hidden" },
  title: { width: 100, height: 35, marginLeft: 30, marginVertical: 20 },
  row: { flexDirection: "row", gap: 12, marginLeft: 30 },
  announcement: {
    height: 105,
    marginTop: 20,
    padding: 15,
    flexDirection: "row",
    alignItems: "center",
    gap: 20,
  },
  bars: { gap: 8, width: 60 },
  band: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    height: 56,
    alignItems: "center",
    justifyContent: "center",
  },
  bottom: { position: "absolute", bottom: -100, height: 160 },
  slide: { position: "absolute", alignItems: "center", justifyContent: "center" },
  centred: { position: "absolute", alignSelf: "center" },
  dots: { top: 40, flexDirection: "row" },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 3.5 },
  button: { bottom: 30, height: 52 },
});
