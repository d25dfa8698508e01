/** Android's splash screen. A browser has none. */
export const keepSplash = () => {};

export const hideSplash = () => {};
