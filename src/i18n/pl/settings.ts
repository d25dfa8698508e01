export const settings = { title: "Ustawienia" } as const;
