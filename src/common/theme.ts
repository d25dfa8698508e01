export type ThemeName = "day" | "night";

/** A colour by day and by night. Without a value, the widget uses its own. */
type Pair = readonly [day: string | undefined, night: string | undefined];

/** The colours of a linear gradient, from its start to its end. */
type Gradient = readonly [string, string, ...string[]];

const gradients = {
  bgGradientColors: [
    ["#f0f0f0", "#f0f0f0", "#f0f0f0"],
    ["#0C203E", "#361F3E"],
  ],
  bgGradientColorsFilling: [
    ["#f0f0f0", "#f0f0f0"],
    ["#0C203E", "#361F3E"],
  ],
  bgGradientColorsAlert: [
    ["#ffffff", "#B0B0B0"],
    ["#481c3d", "#03132c"],
  ],
  topMenuUnderlineGradientColors: [
    ["#283C5D", "#3E70C2"],
    ["#ff0000", "#ff0000"],
  ],
  busStopsHorizontalGradientColors: [
    ["rgba(0,0,0,0)", "rgba(40,60,93,.25)"],
    ["rgba(0,0,0,0)", "rgba(148,239,253,.25)"],
  ],
} satisfies Record<string, readonly [day: Gradient, night: Gradient]>;

const fontColors = {
  mediumGray: ["#808080", "#808080"],
  progressUnselected: ["#303030", "#303030"],
  lightAlpha05: ["rgba(20, 30, 46, .5)", "rgba(255, 255, 255, .5)"],
  gray: ["#606060", "#B0B0B0"],
  light: ["#141E2E", "#ffffff"],
  header: ["#000000", "#ffffff"],
  blueLight: ["#283C5D", "#94EFFD"],
  familyBlue: ["#283C5D", "#45DDF3"],
  articleCategorySelected: ["#a83766", "#79e7f7"],
  articleCategory: ["#283C5D", "#ffffff"],
  selectableSelected: ["#1f646e", "#45DDF3"],
  pinkBlueSelectable: ["#000000", "#95f0fe"],
  inRed: ["#141E2E", "#ffffff"],
  green: ["#257a3c", "#48FF79"],
  red: ["#b5352a", "#EB4335"],
  redSoft: ["#FF6161", "#FF9292"],
  yellow: ["#b88900", "#FBBC05"],
  yellowDark: ["#7d5800", "#7d5800"],
  dropdownLight: ["rgba(0, 0, 0, 0.87)", "rgba(255, 255, 255, 0.87)"],
  onboarding2Light: ["#0e2336", "#ffffff"],
  galleryCross: ["#ffffff", "#000000"],
  pink: ["rgb(114, 131, 170)", "rgb(171, 197, 255)"],

  // Part of the palette, but not used by any screen now.
  darkGray: ["#707070", "#707070"],
  pinkBlueSelectableSelected: ["#a83766", "#a83766"],
  blueSelectableSelected: ["#a83766", "#79e7f7"],
  blueSelectable: ["#283C5D", "#ffffff"],
  selectable: ["#606060", "#B0B0B0"],
  blueSemilight: ["#141E2E", "#41c5dc"],
  blueGalleryPosition: ["#283C5D", "#80FFFF"],
  blueTitle: ["#000000", "#95f0fe"],
  onboardingLight: ["#202D5D", "#ffffff"],
  dark: ["#e0e0e0", "#101010"],
  progressSelected: ["#000000", "#303030"],
} satisfies Record<string, Pair>;

const buttonColors = {
  solidBlue: ["#2998B4", "#2998B4"],
  disabledGray: ["#b0b0b0", "#b0b0b0"],
  green: ["#02C66F", "#02C66F"],
  red: ["#FF3A19", "#FF3A19"],
  noticeable: ["#000000", "#45DDF3"],
  icons: ["#283C5D", "#45DDF3"],
  iconsSafeWhite: ["#283C5D", "#ffffff"],
  iconsSafeBlue: ["#283C5D", "#45DDF3"],
  iconsSelectable: ["#283C5D", "#ffffff"],
  iconsSelectableSelected: ["#a83766", "#94EFFD"],
  pink: ["#a83766", undefined],

  // Part of the palette, but not used by any screen now.
  white: ["#ffffff", "#ffffff"],
  normal: ["#005e6e", "#8be1f0"],
  iconsInverted: ["#ffffff", undefined],
} satisfies Record<string, Pair>;

const shapes = {
  greenOpaque: ["rgba(12, 238, 35, 0.1)", "rgba(12, 238, 35, 0.1)"],
  white: ["#ffffff", "#ffffff"],
  black: ["#000000", "#000000"],
  radioGrayedColor: ["#878787", "#878787"],
  reservationGrayColor: ["#878787", "#878787"],
  plateBlue: ["#14529F", "#14529F"],
  plateWhite: ["#FEFEFE", "#FEFEFE"],
  plateBlack: ["#2E2E2E", "#2E2E2E"],
  green: ["#0CCE23", "#0CEE23"],
  redOpaque: ["rgba(238, 35, 12, 0.1)", "rgba(238, 35, 12, 0.2)"],
  red: ["#cc8080", "#ff0000"],
  onboardingBackgroundColor: ["#ffffff", "#0d2235"],
  activityColor: ["#1f646e", "#ffffff"],
  borderBottomColor: ["#000000", "#14c8e3"],
  blueBorderColor: ["#283C5D", "#94EFFD"],
  blueBorderColorSemitransparent: ["rgba(40,60,93,.25)", "rgba(148,239,253,.25)"],
  backgroundColor: ["#f0f0f0", "#01132c"],
  backgroundDarker: ["#c0c0c0", "rgb(4, 19, 42)"],
  skeletonBoneBgColor: ["#c0c0c0", "#0F1736"],
  skeletonBoneBg2Color: ["#b0b0b0", "#18224A"],
  skeletonBoneColor: ["#a0a0a0", "#202D5E"],
  skeletonTintColor: ["#a0a0a0", "#5869a9"],
  familyPanelBackgroundColor: ["#f0f0f0", "#04132A"],
  lighterBackgroundColor: ["#b0b0b0", "#102C43"],
  subline: ["#AAB4D0", "#14b9d7"],
  etoTable2BlueBackground: ["rgba(0,0,0,.1)", "rgba(148,239,253,.25)"],
  backgroundColorSemitransparent: ["rgba(255, 255, 255, 0.9)", "rgba(0, 20, 44, 0.9)"],
  backgroundColorSemitransparentDark: ["rgba(0,0,0,.125)", "rgba(0, 20, 44, 0.45)"],
  backgroundColorSemitransparentDarken: ["rgba(0,0,0,.25)", "rgba(0, 20, 44, 0.9)"],
  backgroundColorSemitransparentLighten: ["rgba(255, 255, 255, .5)", "rgba(0, 20, 44, 0.75)"],
  dingBorderColor: ["#aaaaaa", "#333333"],
  dingColor: ["#333333", "#aaaaaa"],
  separatorColor: ["#000000", "#ffffff"],
  separatorColorSafe: ["#000000", "rgba(255, 255, 255, 0.25)"],
  exitCircleColor: ["#333333", "#ffffff"],
  exitCrossColor: ["#ffffff", undefined],
  avatarOuterColor: ["#1f646e", "#94EFFD"],
  radioOuterColor: ["#1f646e", "#ffffff"],
  radioInnerColor: ["#283C5D", "#95f0fe"],
  calendarArrowColor: ["#283C5D", "#06D9DB"],
  calendarBlueColor: ["#546170", "#62D6D9"],
  calendarRedColor: ["#a83766", "#A14167"],
  /** The background of a group, such as an entry of a list. */
  card: ["#ffffff", "rgba(255, 255, 255, 0.125)"],
  semitransparentBorder: ["rgba(0, 0, 0, 0.125)", "rgba(255, 255, 255, 0.125)"],
  lightSemitransparentBorder: ["rgba(0, 0, 0, 0.25)", "rgba(255, 255, 255, 0.25)"],
  lighterSemitransparentBorder: ["rgba(0, 0, 0, 0.5)", "rgba(255, 255, 255, 0.5)"],
  calendarWhiteColor: ["#283C5D", "#FFFFFF"],
  switchColor: ["#1f646e", "#ffffff"],
  switchColorActive: ["#546170", "#79e7f7"],
  pinKeyboardBorder: ["#141E2E", "#ffffff"],
  reservationGreenColor: ["#02C66F", "#7BFF66"],
  reservationRedColor: ["#FF3A19", "#FF8874"],
  reservationBlueColor: ["#2998B4", "#94F1FD"],
  bioOptionBackground: ["rgba(0, 0, 0, 0.25)", "#132A50"],
  childPaymentsBackground: ["rgba(0, 0, 0, .1)", "rgba(255, 255, 255, .1)"],
  childPaymentsOpenBackground: ["rgba(0, 0, 0, .05)", "rgba(255, 255, 255, .05)"],
  plateFrame: ["rgba(23, 23, 23, 1.0)", "rgba(255, 255, 255, 0.09)"],
  status_blue: ["rgba(42, 79, 127, 1)", "rgba(84, 158, 255, 1)"],
  status_blue_20: ["rgba(42, 79, 127, 0.2)", "rgba(84, 158, 255, 0.2)"],
  status_red: ["rgba(127, 73, 73, 1)", "rgba(255, 146, 146, 1)"],
  status_red_20: ["rgba(127, 73, 73, 0.2)", "rgba(255, 146, 146, 0.2)"],
  status_orange: ["rgba(127, 87, 27, 1)", "rgba(255, 173, 54, 1)"],
  status_orange_20: ["rgba(127, 87, 27, 0.2)", "rgba(255, 173, 54, 0.2)"],

  // Part of the palette, but not used by any screen now.
  greenerOpaque: ["rgba(98, 189, 112, 0.19)", "rgba(98, 189, 112, 0.19)"],
  redMedium: ["#F05757", "#F05757"],
  markerTintStandard: ["#0d2133", "#0d2133"],
  markerTintSatellite: ["#94EFFD", "#94EFFD"],
  reservationBlueBackgroundColor: ["rgba(148, 241, 253, .1)", "rgba(148, 241, 253, .1)"],
  bioDisabledIcon: ["#2E3F60", "#2E3F60"],
  bioDisabledText: ["#FF9292", "#FF9292"],
  lightBorderColor: ["#283C5D", "#ffffff"],
  backgroundDarkBlue: ["#9090d0", "#142D44"],
  lightBackgroundColor: ["#c0c0c0", "#13273d"],
  darkBackgroundColor: ["#d0d0d0", "#05132A"],
  backgroundStrokeColor: ["#a0a0a0", "#202C3D"],
  calendarBlackColor: ["#FFFFFF", "#13273d"],
  onboardingSemitransparent: ["rgba(32,45,93,.25)", "rgba(255,255,255,.25)"],
  settingsField: ["rgba(0,0,0,.125)", "rgba(255,255,255,.125)"],
  reservationWarningBackgroundColor: ["rgba(0,0,0,.25)", "rgba(255, 255, 255, .25)"],
  bioOptionDisabledBackground: ["rgba(0, 0, 0, 0.1)", "#232D3F"],
  status_blue_10: ["rgba(42, 79, 127, 0.1)", "rgba(84, 158, 255, 0.1)"],
  status_red_10: ["rgba(127, 73, 73, 0.1)", "rgba(255, 146, 146, 0.1)"],
  status_green: ["rgba(52, 110, 58, 1)", "rgba(103, 220, 117, 1)"],
  status_orange_10: ["rgba(127, 87, 27, 0.1)", "rgba(255, 173, 54, 0.1)"],
} satisfies Record<string, Pair>;

type Colors<Table extends Record<string, Pair>> = {
  [Name in keyof Table]: undefined extends Table[Name][number] ? string | undefined : string;
};

/** The colours of one theme. */
export type ThemeStyles = Record<keyof typeof gradients, Gradient> & {
  fontColors: Colors<typeof fontColors>;
  buttonColors: Colors<typeof buttonColors>;
  shapes: Colors<typeof shapes>;
};

export class ThemeTool {
  /** A new copy of the day palette for "day", of the night palette for anything else. */
  getThemeStyles(mode?: string) {
    const column = mode === "day" ? 0 : 1;
    const pick = (table: Record<string, readonly unknown[]>) =>
      Object.fromEntries(Object.entries(table).map(([name, pair]) => [name, pair[column]]));
    return {
      ...pick(gradients),
      fontColors: pick(fontColors),
      buttonColors: pick(buttonColors),
      shapes: pick(shapes),
    } as ThemeStyles;
  }
}
