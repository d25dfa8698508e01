/** What the build was given; a page was given nothing and takes the stand-in city's values. */
export const environment: Readonly<Record<string, string | undefined>> = {};

/** The city's servers share the page's address. */
export const cityOrigin = typeof location === "undefined" ? "http://localhost" : location.origin;
