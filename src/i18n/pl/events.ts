export const events = { title: "Wydarzenia" } as const;
