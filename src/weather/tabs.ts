/** The pages of the weather from left to right, in the order of their names in the texts. */
export const tabs = ["today", "tomorrow", "5days", "pools", "info"] as const;

export type Tab = (typeof tabs)[number];
