import { Dimensions, Platform, StyleSheet } from "react-native";
import { Common } from "@/common";

/** The margin at the sides of a screen. */
export const EDGE = 20;

/** Styles that many screens use. */
export const sharedStyles = StyleSheet.create({
  /** Hides what lies over its edge. With "hidden", a browser would still scroll to what the keyboard reaches there. */
  clipped: { overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden" },
  /** For a date within a text. Browsers would break it at a hyphen; phones don't. */
  unbroken: { whiteSpace: "nowrap" } as object,
  skeletonRadius: { borderRadius: 4 },
  skeletonOver: { opacity: 0.25, zIndex: 100 },
  both100: { width: "100%", height: "100%" },
  center: { alignItems: "center", justifyContent: "center" },
  container: { flex: 1 },
  /** The scrolling part below a header. */
  page: { paddingTop: 16, paddingHorizontal: EDGE },
  ding: { width: 40, height: 3, backgroundColor: "#aaaaaa" },
});

/** Sizes that depend on how the phone is held: on its side, screens use only a part of the width. */
export const LayoutStyles = {
  get() {
    const share = Common.isLandscape ? 0.66 : 1;
    return {
      landscape66Multipler: share,
      landscape5Multipler: Common.isLandscape ? 0.5 : 1,
      landscapeWidth66: { alignSelf: "center", width: Common.isLandscape ? "66%" : "100%" },
      landscapeWidth66Out: { alignSelf: "center", width: Common.scaleWidth },
      separator: { width: Dimensions.get("window").width / Common.scale, height: 1 },
      fieldsContainer: {
        alignSelf: "center",
        width: Common.scaleWidth * share - 2 * EDGE,
        marginHorizontal: EDGE,
      },
    } as const;
  },
};
