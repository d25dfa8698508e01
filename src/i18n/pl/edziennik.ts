export const edziennik = {
  title: "E-dziennik",
  list_family: "Lista uczniów",
  menu: {
    home: "Home",
    profile: "Profil",
    scores: "Oceny",
    lections: "Plan zajęć",
    schedule: "Terminarz",
    homework: "Prace domowe",
    planned: "Realizacje zajęć",
    absences: "Nieobecności",
    announcements: "Ogłoszenia",
    achievements: "Szczególne osiągnięcia",
    exams: "Egzaminy",
    warnings: "Uwagi",
    messages: "Wiadomości",
  },
};
