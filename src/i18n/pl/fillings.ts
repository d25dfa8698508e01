export const fillings = { title: "Asystent" } as const;
