import { Dimensions } from "react-native";
import { Common } from "@/common";
import { hasValues } from "@/services/values";

declare module "@/common" {
  /** The canvas on which screens are laid out. */
  interface CommonRecord {
    isLandscape: boolean;
    scaleEnabled: boolean;
    scale: number;
    scaleWidth: number;
    scaleHeight: number;
  }
}

const LOWEST = 580;

interface Size {
  width: number;
  height: number;
}

/**
 * Screens are laid out on a canvas: at most 600 units wide, or 800 in landscape, and at least 580 high. The root scales
 * it to the window.
 */
function canvasFor(window: Size, safeArea: Size | undefined) {
  const isLandscape = window.width > window.height;
  const design = isLandscape ? 800 : 600;
  const shown = safeArea ?? window;
  const fitted = (scaleWidth: number) => {
    const scale = shown.width / scaleWidth;
    return { scaleWidth, scale, scaleHeight: shown.height / scale };
  };
  const scaleEnabled = window.width > design;
  const canvas = scaleEnabled
    ? fitted(design)
    : { scale: 1, scaleWidth: window.width, scaleHeight: window.height };
  const widened =
    canvas.scaleHeight < LOWEST ? fitted((canvas.scaleWidth / canvas.scaleHeight) * LOWEST) : canvas;
  return { isLandscape, scaleEnabled: scaleEnabled || widened !== canvas, ...widened };
}

/** Returns whether that has changed anything. */
export function setScaling(safeArea: Size | undefined) {
  const canvas = canvasFor(Dimensions.get("window"), safeArea);
  const isNew = !hasValues(Common, canvas);
  Object.assign(Common, canvas);
  return isNew;
}
