export type ThemeName = "day" | "night";

/** The colours of a linear gradient, from its start to its end. */
type Gradient = readonly [string, string, ...string[]];

/** The colours of one theme. Without a value, the widget uses its own. */
export interface ThemeStyles {
  bgGradientColors: Gradient;
  bgGradientColorsFilling: Gradient;
  bgGradientColorsAlert: Gradient;
  topMenuUnderlineGradientColors: Gradient;
  busStopsHorizontalGradientColors: Gradient;
  fontColors: {
    darkGray: string;
    mediumGray: string;
    pinkBlueSelectableSelected: string;
    progressUnselected: string;
    lightAlpha05: string;
    gray: string;
    light: string;
    header: string;
    blueLight: string;
    familyBlue: string;
    articleCategorySelected: string;
    articleCategory: string;
    blueSelectableSelected: string;
    blueSelectable: string;
    selectableSelected: string;
    selectable: string;
    pinkBlueSelectable: string;
    blueSemilight: string;
    blueGalleryPosition: string;
    blueTitle: string;
    inRed: string;
    green: string;
    red: string;
    redSoft: string;
    yellow: string;
    dropdownLight: string;
    onboardingLight: string;
    onboarding2Light: string;
    galleryCross: string;
    dark: string;
    progressSelected: string;
    pink: string;
  };
  buttonColors: {
    solidBlue: string;
    disabledGray: string;
    green: string;
    red: string;
    white: string;
    normal: string;
    noticeable: string;
    iconsInverted: string | undefined;
    icons: string;
    iconsSafeWhite: string;
    iconsSafeBlue: string;
    iconsSelectable: string;
    iconsSelectableSelected: string;
    pink: string | undefined;
  };
  shapes: {
    greenOpaque: string;
    greenerOpaque: string;
    redMedium: string;
    markerTintStandard: string;
    markerTintSatellite: string;
    white: string;
    black: string;
    radioGrayedColor: string;
    reservationGrayColor: string;
    reservationBlueBackgroundColor: string;
    bioDisabledIcon: string;
    bioDisabledText: string;
    plateBlue: string;
    plateWhite: string;
    plateBlack: string;
    green: string;
    redOpaque: string;
    red: string;
    onboardingBackgroundColor: string;
    activityColor: string;
    borderBottomColor: string;
    blueBorderColor: string;
    blueBorderColorSemitransparent: string;
    lightBorderColor: string;
    backgroundColor: string;
    backgroundDarker: string;
    backgroundDarkBlue: string;
    skeletonBoneBgColor: string;
    skeletonBoneBg2Color: string;
    skeletonBoneColor: string;
    skeletonTintColor: string;
    familyPanelBackgroundColor: string;
    lighterBackgroundColor: string;
    lightBackgroundColor: string;
    darkBackgroundColor: string;
    backgroundStrokeColor: string;
    subline: string;
    etoTable2BlueBackground: string;
    backgroundColorSemitransparent: string;
    backgroundColorSemitransparentDark: string;
    backgroundColorSemitransparentDarken: string;
    backgroundColorSemitransparentLighten: string;
    dingBorderColor: string;
    dingColor: string;
    separatorColor: string;
    separatorColorSafe: string;
    exitCircleColor: string;
    exitCrossColor: string | undefined;
    avatarOuterColor: string;
    radioOuterColor: string;
    radioInnerColor: string;
    calendarArrowColor: string;
    calendarBlueColor: string;
    calendarRedColor: string;
    /** The background of a group, such as an entry of a list. */
    card: string;
    semitransparentBorder: string;
    lightSemitransparentBorder: string;
    lighterSemitransparentBorder: string;
    calendarWhiteColor: string;
    calendarBlackColor: string;
    onboardingSemitransparent: string;
    switchColor: string;
    switchColorActive: string;
    settingsField: string;
    pinKeyboardBorder: string;
    reservationGreenColor: string;
    reservationRedColor: string;
    reservationBlueColor: string;
    reservationWarningBackgroundColor: string;
    bioOptionBackground: string;
    bioOptionDisabledBackground: string;
    childPaymentsBackground: string;
    childPaymentsOpenBackground: string;
    plateFrame: string;
    status_blue: string;
    status_blue_20: string;
    status_blue_10: string;
    status_red: string;
    status_red_20: string;
    status_red_10: string;
    status_green: string;
    status_orange: string;
    status_orange_20: string;
    status_orange_10: string;
  };
}

const day: ThemeStyles = {
  bgGradientColors: ["#f0f0f0", "#f0f0f0", "#f0f0f0"],
  bgGradientColorsFilling: ["#f0f0f0", "#f0f0f0"],
  bgGradientColorsAlert: ["#ffffff", "#B0B0B0"],
  topMenuUnderlineGradientColors: ["#283C5D", "#3E70C2"],
  busStopsHorizontalGradientColors: ["rgba(0,0,0,0)", "rgba(40,60,93,.25)"],
  fontColors: {
    darkGray: "#707070",
    mediumGray: "#808080",
    pinkBlueSelectableSelected: "#a83766",
    progressUnselected: "#303030",
    lightAlpha05: "rgba(20, 30, 46, .5)",
    gray: "#606060",
    light: "#141E2E",
    header: "#000000",
    blueLight: "#283C5D",
    familyBlue: "#283C5D",
    articleCategorySelected: "#a83766",
    articleCategory: "#283C5D",
    blueSelectableSelected: "#a83766",
    blueSelectable: "#283C5D",
    selectableSelected: "#1f646e",
    selectable: "#606060",
    pinkBlueSelectable: "#000000",
    blueSemilight: "#141E2E",
    blueGalleryPosition: "#283C5D",
    blueTitle: "#000000",
    inRed: "#141E2E",
    green: "#257a3c",
    red: "#b5352a",
    redSoft: "#FF6161",
    yellow: "#b88900",
    dropdownLight: "rgba(0, 0, 0, 0.87)",
    onboardingLight: "#202D5D",
    onboarding2Light: "#0e2336",
    galleryCross: "#ffffff",
    dark: "#e0e0e0",
    progressSelected: "#000000",
    pink: "rgb(114, 131, 170)",
  },
  buttonColors: {
    solidBlue: "#2998B4",
    disabledGray: "#b0b0b0",
    green: "#02C66F",
    red: "#FF3A19",
    white: "#ffffff",
    normal: "#005e6e",
    noticeable: "#000000",
    iconsInverted: "#ffffff",
    icons: "#283C5D",
    iconsSafeWhite: "#283C5D",
    iconsSafeBlue: "#283C5D",
    iconsSelectable: "#283C5D",
    iconsSelectableSelected: "#a83766",
    pink: "#a83766",
  },
  shapes: {
    greenOpaque: "rgba(12, 238, 35, 0.1)",
    greenerOpaque: "rgba(98, 189, 112, 0.19)",
    redMedium: "#F05757",
    markerTintStandard: "#0d2133",
    markerTintSatellite: "#94EFFD",
    white: "#ffffff",
    black: "#000000",
    radioGrayedColor: "#878787",
    reservationGrayColor: "#878787",
    reservationBlueBackgroundColor: "rgba(148, 241, 253, .1)",
    bioDisabledIcon: "#2E3F60",
    bioDisabledText: "#FF9292",
    plateBlue: "#14529F",
    plateWhite: "#FEFEFE",
    plateBlack: "#2E2E2E",
    green: "#0CCE23",
    redOpaque: "rgba(238, 35, 12, 0.1)",
    red: "#cc8080",
    onboardingBackgroundColor: "#ffffff",
    activityColor: "#1f646e",
    borderBottomColor: "#000000",
    blueBorderColor: "#283C5D",
    blueBorderColorSemitransparent: "rgba(40,60,93,.25)",
    lightBorderColor: "#283C5D",
    backgroundColor: "#f0f0f0",
    backgroundDarker: "#c0c0c0",
    backgroundDarkBlue: "#9090d0",
    skeletonBoneBgColor: "#c0c0c0",
    skeletonBoneBg2Color: "#b0b0b0",
    skeletonBoneColor: "#a0a0a0",
    skeletonTintColor: "#a0a0a0",
    familyPanelBackgroundColor: "#f0f0f0",
    lighterBackgroundColor: "#b0b0b0",
    lightBackgroundColor: "#c0c0c0",
    darkBackgroundColor: "#d0d0d0",
    backgroundStrokeColor: "#a0a0a0",
    subline: "#AAB4D0",
    etoTable2BlueBackground: "rgba(0,0,0,.1)",
    backgroundColorSemitransparent: "rgba(255, 255, 255, 0.9)",
    backgroundColorSemitransparentDark: "rgba(0,0,0,.125)",
    backgroundColorSemitransparentDarken: "rgba(0,0,0,.25)",
    backgroundColorSemitransparentLighten: "rgba(255, 255, 255, .5)",
    dingBorderColor: "#aaaaaa",
    dingColor: "#333333",
    separatorColor: "#000000",
    separatorColorSafe: "#000000",
    exitCircleColor: "#333333",
    exitCrossColor: "#ffffff",
    avatarOuterColor: "#1f646e",
    radioOuterColor: "#1f646e",
    radioInnerColor: "#283C5D",
    calendarArrowColor: "#283C5D",
    calendarBlueColor: "#546170",
    calendarRedColor: "#a83766",
    card: "#ffffff",
    semitransparentBorder: "rgba(0, 0, 0, 0.125)",
    lightSemitransparentBorder: "rgba(0, 0, 0, 0.25)",
    lighterSemitransparentBorder: "rgba(0, 0, 0, 0.5)",
    calendarWhiteColor: "#283C5D",
    calendarBlackColor: "#FFFFFF",
    onboardingSemitransparent: "rgba(32,45,93,.25)",
    switchColor: "#1f646e",
    switchColorActive: "#546170",
    settingsField: "rgba(0,0,0,.125)",
    pinKeyboardBorder: "#141E2E",
    reservationGreenColor: "#02C66F",
    reservationRedColor: "#FF3A19",
    reservationBlueColor: "#2998B4",
    reservationWarningBackgroundColor: "rgba(0,0,0,.25)",
    bioOptionBackground: "rgba(0, 0, 0, 0.25)",
    bioOptionDisabledBackground: "rgba(0, 0, 0, 0.1)",
    childPaymentsBackground: "rgba(0, 0, 0, .1)",
    childPaymentsOpenBackground: "rgba(0, 0, 0, .05)",
    plateFrame: "rgba(23, 23, 23, 1.0)",
    status_blue: "rgba(42, 79, 127, 1)",
    status_blue_20: "rgba(42, 79, 127, 0.2)",
    status_blue_10: "rgba(42, 79, 127, 0.1)",
    status_red: "rgba(127, 73, 73, 1)",
    status_red_20: "rgba(127, 73, 73, 0.2)",
    status_red_10: "rgba(127, 73, 73, 0.1)",
    status_green: "rgba(52, 110, 58, 1)",
    status_orange: "rgba(127, 87, 27, 1)",
    status_orange_20: "rgba(127, 87, 27, 0.2)",
    status_orange_10: "rgba(127, 87, 27, 0.1)",
  },
};

const night: ThemeStyles = {
  bgGradientColors: ["#0C203E", "#361F3E"],
  bgGradientColorsFilling: ["#0C203E", "#361F3E"],
  bgGradientColorsAlert: ["#481c3d", "#03132c"],
  topMenuUnderlineGradientColors: ["#ff0000", "#ff0000"],
  busStopsHorizontalGradientColors: ["rgba(0,0,0,0)", "rgba(148,239,253,.25)"],
  fontColors: {
    darkGray: "#707070",
    mediumGray: "#808080",
    pinkBlueSelectableSelected: "#a83766",
    progressUnselected: "#303030",
    lightAlpha05: "rgba(255, 255, 255, .5)",
    gray: "#B0B0B0",
    light: "#ffffff",
    header: "#ffffff",
    blueLight: "#94EFFD",
    familyBlue: "#45DDF3",
    articleCategorySelected: "#79e7f7",
    articleCategory: "#ffffff",
    blueSelectableSelected: "#79e7f7",
    blueSelectable: "#ffffff",
    selectableSelected: "#45DDF3",
    selectable: "#B0B0B0",
    pinkBlueSelectable: "#95f0fe",
    blueSemilight: "#41c5dc",
    blueGalleryPosition: "#80FFFF",
    blueTitle: "#95f0fe",
    inRed: "#ffffff",
    green: "#48FF79",
    red: "#EB4335",
    redSoft: "#FF9292",
    yellow: "#FBBC05",
    dropdownLight: "rgba(255, 255, 255, 0.87)",
    onboardingLight: "#ffffff",
    onboarding2Light: "#ffffff",
    galleryCross: "#000000",
    dark: "#101010",
    progressSelected: "#303030",
    pink: "rgb(171, 197, 255)",
  },
  buttonColors: {
    solidBlue: "#2998B4",
    disabledGray: "#b0b0b0",
    green: "#02C66F",
    red: "#FF3A19",
    white: "#ffffff",
    normal: "#8be1f0",
    noticeable: "#45DDF3",
    iconsInverted: undefined,
    icons: "#45DDF3",
    iconsSafeWhite: "#ffffff",
    iconsSafeBlue: "#45DDF3",
    iconsSelectable: "#ffffff",
    iconsSelectableSelected: "#94EFFD",
    pink: undefined,
  },
  shapes: {
    greenOpaque: "rgba(12, 238, 35, 0.1)",
    greenerOpaque: "rgba(98, 189, 112, 0.19)",
    redMedium: "#F05757",
    markerTintStandard: "#0d2133",
    markerTintSatellite: "#94EFFD",
    white: "#ffffff",
    black: "#000000",
    radioGrayedColor: "#878787",
    reservationGrayColor: "#878787",
    reservationBlueBackgroundColor: "rgba(148, 241, 253, .1)",
    bioDisabledIcon: "#2E3F60",
    bioDisabledText: "#FF9292",
    plateBlue: "#14529F",
    plateWhite: "#FEFEFE",
    plateBlack: "#2E2E2E",
    green: "#0CEE23",
    redOpaque: "rgba(238, 35, 12, 0.2)",
    red: "#ff0000",
    onboardingBackgroundColor: "#0d2235",
    activityColor: "#ffffff",
    borderBottomColor: "#14c8e3",
    blueBorderColor: "#94EFFD",
    blueBorderColorSemitransparent: "rgba(148,239,253,.25)",
    lightBorderColor: "#ffffff",
    backgroundColor: "#01132c",
    backgroundDarker: "rgb(4, 19, 42)",
    backgroundDarkBlue: "#142D44",
    skeletonBoneBgColor: "#0F1736",
    skeletonBoneBg2Color: "#18224A",
    skeletonBoneColor: "#202D5E",
    skeletonTintColor: "#5869a9",
    familyPanelBackgroundColor: "#04132A",
    lighterBackgroundColor: "#102C43",
    lightBackgroundColor: "#13273d",
    darkBackgroundColor: "#05132A",
    backgroundStrokeColor: "#202C3D",
    subline: "#14b9d7",
    etoTable2BlueBackground: "rgba(148,239,253,.25)",
    backgroundColorSemitransparent: "rgba(0, 20, 44, 0.9)",
    backgroundColorSemitransparentDark: "rgba(0, 20, 44, 0.45)",
    backgroundColorSemitransparentDarken: "rgba(0, 20, 44, 0.9)",
    backgroundColorSemitransparentLighten: "rgba(0, 20, 44, 0.75)",
    dingBorderColor: "#333333",
    dingColor: "#aaaaaa",
    separatorColor: "#ffffff",
    separatorColorSafe: "rgba(255, 255, 255, 0.25)",
    exitCircleColor: "#ffffff",
    exitCrossColor: undefined,
    avatarOuterColor: "#94EFFD",
    radioOuterColor: "#ffffff",
    radioInnerColor: "#95f0fe",
    calendarArrowColor: "#06D9DB",
    calendarBlueColor: "#62D6D9",
    calendarRedColor: "#A14167",
    card: "rgba(255, 255, 255, 0.125)",
    semitransparentBorder: "rgba(255, 255, 255, 0.125)",
    lightSemitransparentBorder: "rgba(255, 255, 255, 0.25)",
    lighterSemitransparentBorder: "rgba(255, 255, 255, 0.5)",
    calendarWhiteColor: "#FFFFFF",
    calendarBlackColor: "#13273d",
    onboardingSemitransparent: "rgba(255,255,255,.25)",
    switchColor: "#ffffff",
    switchColorActive: "#79e7f7",
    settingsField: "rgba(255,255,255,.125)",
    pinKeyboardBorder: "#ffffff",
    reservationGreenColor: "#7BFF66",
    reservationRedColor: "#FF8874",
    reservationBlueColor: "#94F1FD",
    reservationWarningBackgroundColor: "rgba(255, 255, 255, .25)",
    bioOptionBackground: "#132A50",
    bioOptionDisabledBackground: "#232D3F",
    childPaymentsBackground: "rgba(255, 255, 255, .1)",
    childPaymentsOpenBackground: "rgba(255, 255, 255, .05)",
    plateFrame: "rgba(255, 255, 255, 0.09)",
    status_blue: "rgba(84, 158, 255, 1)",
    status_blue_20: "rgba(84, 158, 255, 0.2)",
    status_blue_10: "rgba(84, 158, 255, 0.1)",
    status_red: "rgba(255, 146, 146, 1)",
    status_red_20: "rgba(255, 146, 146, 0.2)",
    status_red_10: "rgba(255, 146, 146, 0.1)",
    status_green: "rgba(103, 220, 117, 1)",
    status_orange: "rgba(255, 173, 54, 1)",
    status_orange_20: "rgba(255, 173, 54, 0.2)",
    status_orange_10: "rgba(255, 173, 54, 0.1)",
  },
};

export class ThemeTool {
  /** A copy of the day palette for "day", of the night palette for anything else. */
  getThemeStyles(mode?: string): ThemeStyles {
    const palette = mode === "day" ? day : night;
    return {
      ...palette,
      fontColors: { ...palette.fontColors },
      buttonColors: { ...palette.buttonColors },
      shapes: { ...palette.shapes },
    };
  }
}
