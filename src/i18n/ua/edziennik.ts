import type { edziennik as polish } from "../pl/edziennik";
import type { SameShape } from "../shape";

export const edziennik: SameShape<typeof polish> = {
  title: "Електронний щоденник",
  list_family: "Список учнів",
  menu: {
    home: "Головна",
    profile: "Профіль",
    scores: "Оцінки",
    lections: "Розклад уроків",
    schedule: "Календар подій",
    homework: "Домашні завдання",
    planned: "Теми уроків",
    absences: "Відсутності",
    announcements: "Оголошення",
    achievements: "Особливі досягнення",
    exams: "Іспити",
    warnings: "Зауваження",
    messages: "Повідомлення",
  },
};
