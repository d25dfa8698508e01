export const main = { main: "Strona główna", whatisnew: "Co nowego" } as const;
