/** The picture with which Android covers an app that is starting. A browser has none. */
export const keepSplash = () => {};

export const hideSplash = () => {};
