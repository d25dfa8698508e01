import type { ReactNode } from "react";
import { type DimensionValue, StyleSheet, View, type ViewStyle } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Icon } from "@/ui/icon";
import { LayoutStyles, sharedStyles } from "@/ui/styles";

// Reports while they load, in the shape that they will have.

/** One report of the list. */
export function RowSkeleton() {
  return (
    <Frame style={{ ...styles.row, width: contentWidth(), height: 210 }}>
      <Picture width={110} height={210} icon={[40, 40]}>
        <Bar width={55} height={10} />
      </Picture>
      <View style={styles.lines}>
        <Bars widths={[60, 90, 110]} />
        <View style={styles.gap} />
        <Bars widths={[50, 130, 95]} />
      </View>
    </Frame>
  );
}

/** A report that is opened within the list. */
export function OpenedRowSkeleton() {
  const { scale } = Common;
  return (
    <Frame style={{ width: contentWidth(), height: 450 * scale, marginBottom: -35 }}>
      <Picture width="100%" height={200 * scale} icon={[100, 80 * scale]} />
      <FirstLines />
    </Frame>
  );
}

/** A report on a screen of its own. */
export function ReportSkeleton() {
  return (
    <Frame style={{ width: Common.scaleWidth, paddingBottom: 30 }}>
      <FirstLines />
      <View style={styles.map}>
        <Picture width="100%" height={200} icon={[100, 80]} />
      </View>
      <Block title={60} lines={[150]} />
      <Block title={100} lines={[180, 120]} />
      <Block title={100} lines={[180, 120]} />
      <Block title={100} lines={[180, 120]} />
    </Frame>
  );
}

const contentWidth = () => LayoutStyles.get().fieldsContainer.width;

/** The number and the date beside the state, the description, the address. */
function FirstLines() {
  return (
    <>
      <View style={styles.columns}>
        <View>
          <Bars widths={[120, 80]} />
        </View>
        <View>
          <Bars widths={[100, 70]} />
        </View>
      </View>
      <Block title={60} lines={[150]} />
      <Block title={100} lines={[180, 120]} />
    </>
  );
}

function Frame({ style, children }: { style: ViewStyle; children: ReactNode }) {
  const { skeletonBoneBgColor } = useCurrentTheme().themeStyles.shapes;
  return (
    <View
      aria-busy
      style={[sharedStyles.skeletonRadius, styles.frame, style, { backgroundColor: skeletonBoneBgColor }]}
    >
      {children}
      <View style={[StyleSheet.absoluteFill, sharedStyles.skeletonOver]}>
        <SkeletonBone containerStyle={sharedStyles.both100} boneColor={skeletonBoneBgColor} />
      </View>
    </View>
  );
}

interface PictureProps {
  width: DimensionValue;
  height: number;
  icon: [width: number, height: number];
  children?: ReactNode;
}

function Picture({ width, height, icon: [iconWidth, iconHeight], children }: PictureProps) {
  const { skeletonBoneBg2Color, skeletonBoneColor } = useCurrentTheme().themeStyles.shapes;
  return (
    <View
      style={[
        sharedStyles.skeletonRadius,
        sharedStyles.center,
        { width, height, gap: 5, backgroundColor: skeletonBoneBg2Color },
      ]}
    >
      <Icon
        picture="placeholder/picture"
        style={{ width: iconWidth, height: iconHeight }}
        tintColor={skeletonBoneColor}
      />
      {children}
    </View>
  );
}

function Bar({ width, height = 15 }: { width: number; height?: number }) {
  const { skeletonBoneColor } = useCurrentTheme().themeStyles.shapes;
  return (
    <View style={[sharedStyles.skeletonRadius, { width, height, backgroundColor: skeletonBoneColor }]} />
  );
}

const Bars = ({ widths }: { widths: readonly number[] }) => (
  <View style={styles.bars}>
    {widths.map((width) => (
      <Bar key={width} width={width} />
    ))}
  </View>
);

/** A label with its icon, and the lines below it. */
const Block = ({ title, lines }: { title: number; lines: readonly number[] }) => (
  <View style={styles.block}>
    <View style={styles.label}>
      <Bar width={15} />
      <Bar width={title} />
    </View>
    <View style={styles.indented}>
      <Bars widths={lines} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  row: { flexDirection: "row", alignSelf: "center", marginBottom: 20 },
  lines: { marginLeft: 30, marginTop: 30 },
  gap: { height: 30 },
  bars: { gap: 5 },
  columns: { flexDirection: "row", gap: 20, marginLeft: 30, marginTop: 30 },
  block: { marginLeft: 30, marginTop: 25 },
  label: { flexDirection: "row", gap: 5 },
  indented: { marginLeft: 20, marginTop: 5 },
  map: { marginTop: 30 },
});
