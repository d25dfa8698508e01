export const about = {
  about: {
    title: "O aplikacji",
    regulations: "Regulaminy",
    submit_report: "Zgłoś problem\nlub sugestię",
    intro: "Wprowadzenie",
    update: "Sprawdź aktualizację",
  },
} as const;
