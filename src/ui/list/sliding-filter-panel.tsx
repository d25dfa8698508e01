import { Component, type ReactNode } from "react";
import { PanResponder, Platform, StyleSheet, View, type ViewProps } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { catchDoubleTap } from "../button/double-tap";
import { outOfReach } from "../screen/out-of-reach";
import { Back } from "../screen/use-screen";
import { sharedStyles } from "../styles";

interface Props {
  /** From the top of the host's area to the panel's. */
  offsetTop: number;
  /** The height of the panel when it is shut. */
  handlerHeight: number;
  containerMaximumHeight: number;
  /** Each new value shuts the panel; the first one doesn't. */
  containerHeightReset?: unknown;
  /** Each new value opens the panel; the first one doesn't. */
  containerHeightSetMax?: unknown;
  onUp?: () => void;
  onDown?: () => void;
  children?: ReactNode;
}

/** A shorter drag counts as a tap. */
const DEAD_ZONE = 10;

/**
 * A panel under a header, pulled down by its handle or opened by a tap on it. Its contents should fill it, align to its
 * bottom and clip: then they come down with the handle.
 */
export class SlidingFilterPanel extends Component<Props, { height: number }> {
  state = { height: this.props.handlerHeight };

  /** The panel's height when the current drag began. */
  private heightBefore = 0;

  private readonly drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => {
      this.heightBefore = this.height;
    },
    onPanResponderMove: (_, { dy }) => this.setHeight(this.heightAt(inLayoutUnits(dy))),
    onPanResponderRelease: (_, { dx, dy }) => {
      if (Math.hypot(inLayoutUnits(dx), inLayoutUnits(dy)) < DEAD_ZONE) this.tap();
      else this.settle(inLayoutUnits(dy));
    },
    onPanResponderTerminate: (_, { dy }) => this.settle(inLayoutUnits(dy)),
  });

  private get lowest() {
    return this.props.handlerHeight;
  }

  /** The keyboard may leave less room. */
  private get height() {
    return Math.min(this.state.height, this.props.containerMaximumHeight);
  }

  private heightAt(dy: number) {
    if (Math.abs(dy) < DEAD_ZONE) return this.heightBefore;
    return Math.min(Math.max(this.heightBefore + dy, this.lowest), this.props.containerMaximumHeight);
  }

  private settle(dy: number) {
    if (Math.abs(dy) < DEAD_ZONE) return;
    this.snap(this.heightAt(dy) + dy > this.props.containerMaximumHeight / 4);
  }

  private tap() {
    this.toggle();
    // The handle has moved away from under the finger.
    catchDoubleTap();
  }

  private snap(open: boolean) {
    const { onDown, onUp } = this.props;
    // An open panel stays fully open when its greatest height changes.
    this.setHeight(open ? Number.POSITIVE_INFINITY : this.lowest, open ? onDown : onUp);
  }

  private toggle = () => this.snap(this.height <= this.lowest);

  private setHeight(height: number, done?: () => void) {
    if (height === this.state.height && !done) return;
    this.setState({ height }, done);
  }

  componentDidUpdate(before: Props) {
    const { containerHeightReset, containerHeightSetMax } = this.props;
    if ((containerHeightReset ?? null) !== (before.containerHeightReset ?? null)) this.snap(false);
    if ((containerHeightSetMax ?? null) !== (before.containerHeightSetMax ?? null)) this.snap(true);
  }

  render() {
    const { offsetTop, children } = this.props;
    const { height } = this;
    const isOpen = height > this.lowest;
    return (
      <View style={[styles.panel, { top: offsetTop, height }]}>
        {isOpen && <Back onBack={() => this.snap(false)} />}
        <View style={styles.contents} {...outOfReach(!isOpen)}>
          {children}
        </View>
        <Handle
          {...this.drag.panHandlers}
          isOpen={isOpen}
          onToggle={this.toggle}
          style={[styles.handle, { height: this.lowest, width: Common.scaleWidth }]}
        >
          <Grip />
        </Handle>
      </View>
    );
  }
}

/** Drags are measured in the window, the panel in the canvas that the root scales to it. */
const inLayoutUnits = (length: number) => length / Common.scale;

interface HandleProps extends ViewProps {
  isOpen: boolean;
  /** For keyboards and screen readers. */
  onToggle: () => void;
}

function Handle({ isOpen, onToggle, ...view }: HandleProps) {
  const { t } = useLang("common");
  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== "Enter" && event.key !== " ") return;
    event.preventDefault();
    onToggle();
  };
  return (
    <View
      {...view}
      accessible
      role="button"
      aria-label={t.text("acc_filters")}
      aria-expanded={isOpen}
      hitSlop={{ top: 8, bottom: 16 }}
      // Android reports a click only from a key or a screen reader, a browser also at the end of each drag.
      {...((Platform.OS === "android" ? { tabIndex: 0, onClick: onToggle } : { onKeyDown }) as object)}
    />
  );
}

/** The tab with a short bar by which these panels are pulled. */
function Grip() {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View
      style={[
        styles.tab,
        { backgroundColor: shapes.backgroundColor, borderColor: shapes.semitransparentBorder },
      ]}
    >
      <View style={[sharedStyles.ding, styles.bar, { backgroundColor: shapes.dingColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: "absolute", left: 0, right: 0, zIndex: 1 },
  contents: { flex: 1, overflow: "hidden" },
  handle: { justifyContent: "center", ...({ touchAction: "none", userSelect: "none" } as object) },
  tab: {
    alignSelf: "center",
    height: "100%",
    justifyContent: "center",
    paddingHorizontal: 14,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  bar: { borderRadius: 2 },
});
