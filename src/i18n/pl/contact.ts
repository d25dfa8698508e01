export const contact = { title: "Skontaktuj się z nami" } as const;
