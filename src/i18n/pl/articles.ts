export const articles = { title: "Wiadomości", alerts: "Komunikaty", favs: "Ulubione" } as const;
