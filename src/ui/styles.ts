import { Dimensions, Platform, StyleSheet } from "react-native";
import { Common } from "@/common";

/** Styles with a name that many screens mix into their own. */
export const sharedStyles = StyleSheet.create({
  /** Hides what lies over its edge. A browser scrolls what is merely hidden to whatever the keyboard reaches there. */
  clipped: { overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden" },
  skeletonRadius: { borderRadius: 4 },
  skeletonOver: { opacity: 0.25, zIndex: 100 },
  both100: { width: "100%", height: "100%" },
  center: { alignItems: "center", justifyContent: "center" },
  container: { flex: 1 },
  dingWrapper: {
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: "#FFFFFF14",
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    marginTop: -2,
    backgroundColor: "#01132c",
    zIndex: 99999,
  },
  ding: { width: 40, height: 3, backgroundColor: "#aaaaaa" },
  gray: { color: "#D3D3D3" },
  white: { color: "#fff" },
  button: {
    width: 335,
    height: 65,
    maxWidth: "95%",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#1da0f1",
    borderRadius: 50,
  },
  radioOuter: {
    width: 26,
    height: 26,
    borderRadius: 25,
    borderWidth: 2,
    borderColor: "#ffffff",
    marginHorizontal: 15,
  },
  radioInner: {
    position: "absolute",
    top: 6,
    left: 6,
    width: 10,
    height: 10,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: "#95f0fe",
    backgroundColor: "#95f0fe",
  },
  swiperDotImage: { width: 15, height: 15, marginBottom: 10, marginHorizontal: 5 },
  swiperPaginationStyle: { bottom: 0 },
  alertsItem: { width: "100%", marginBottom: 15, backgroundColor: "#01132C" },
  articlesItem: { width: "100%", marginBottom: 15 },
  articlesTextWrapper: {
    paddingTop: 33,
    paddingRight: 22,
    paddingBottom: 20,
    paddingLeft: 22,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
  },
});

/** Sizes that depend on how the phone is held: lying, screens use only a part of the width. */
export const LayoutStyles = {
  get() {
    const share = Common.isLandscape ? 0.66 : 1;
    return {
      landscape66Multipler: share,
      landscape5Multipler: Common.isLandscape ? 0.5 : 1,
      landscapeWidth66: { alignSelf: "center", width: Common.isLandscape ? "66%" : "100%" },
      landscapeWidth66Out: { alignSelf: "center", width: Common.scaleWidth },
      separator: { width: Dimensions.get("window").width / Common.scale, height: 1 },
      fieldsContainer: { alignSelf: "center", width: Common.scaleWidth * share - 40, marginHorizontal: 20 },
    } as const;
  },
};
