/** The weather's pages from left to right, as their names stand in the texts. */
export const tabs = ["today", "tomorrow", "5days", "pools", "info"] as const;

export type Tab = (typeof tabs)[number];
