import type { edziennik as polish } from "../../pl/alerts/edziennik";
import type { SameShape } from "../../shape";

export const edziennik: SameShape<typeof polish> = {
  EDUCATION_LIST_AUTH_FAILED_ERROR: "Не вдалося підтвердити вхід до облікового запису.",
  EDUCATION_LIST_DATASET_FAILED_ERROR: "Не вдалося з'єднатися з базою даних. Спробуйте ще раз трохи пізніше.",
  EDUCATION_LIST_ACCOUNT_TYPE_ERROR:
    "Е-щоденник у додатку Морвік підтримує облікові записи учнів та їхніх батьків. Щоб увійти в обліковий запис учителя або директора, скористайтеся панеллю librus synergia.",

  EDUCATION_ANNS_NETWORK_UKNNOWN_ERROR:
    "Невідома проблема під час завантаження даних учня. Перевірте з'єднання з інтернетом або спробуйте вийти з облікового запису учня в е-щоденнику та ввійти знову.",
  EDUCATION_ABSENCES_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження пропусків учня виникла проблема. Перевірте з'єднання з інтернетом або спробуйте вийти з облікового запису учня в е-щоденнику та ввійти знову.",
  EDUCATION_JUSTIFICATION_SEND_ERROR: "Пояснення пропуску не надіслано",
  EDUCATION_STUDENT_INFO_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження профілю учня сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  EDUCATION_STUDENT_HOMEWORKS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження домашніх завдань сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження розкладу уроків сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження списку оцінок сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  EDUCATION_STUDENT_AVERAGES_NETWORK_UKNOWN_ERROR:
    "Невідома помилка мережі під час завантаження середніх балів.",
  EDUCATION_STUDENT_WARNS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження списку зауважень сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  EDUCATION_STUDENT_PLANNED_REALIZED_NETWORK_UKNOWN_ERROR:
    "Невідома помилка мережі під час завантаження запланованих і проведених уроків.",
  EDUCATION_STUDENT_CALENDAR_NETWORK_UKNOWN_ERROR:
    "Невідома помилка мережі під час завантаження календаря подій.",
  EDUCATION_STUDENT_EXAM_RESULTS_NETWORK_UKNOWN_ERROR:
    "Невідома помилка мережі під час завантаження результатів іспитів.",
  EDUCATION_STUDENT_SPECIAL_ACHIEVEMENTS_NETWORK_UKNOWN_ERROR:
    "Невідома помилка мережі під час завантаження особливих досягнень.",
  EDUCATION_STUDENT_DOCS_NETWORK_UKNOWN_ERROR: "Невідома помилка мережі під час завантаження файлів школи.",

  EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR: "Невідома помилка мережі під час завантаження повідомлень.",
  EDUCATION_MESSAGES_ATTACHEMENT_BUSY: "Наступне вкладення можна буде завантажити через NNN с",
  EDUCATION_MESSAGES_COPIED: "Текст повідомлення скопійовано в буфер обміну",
  EDUCATION_MESSAGES_DELETE_CONFIRM_TITLE: "Видалення повідомлення",
  EDUCATION_MESSAGES_DELETE_CONFIRM: "Справді видалити це повідомлення?",
  EDUCATION_MESSAGES_DELETED: "Повідомлення видалено",
  EDUCATION_MESSAGES_DELETED_ERROR: "Повідомлення не видалено",
  EDUCATION_MESSAGES_RESTORE_CONFIRM_TITLE: "Відновлення повідомлення",
  EDUCATION_MESSAGES_RESTORE_CONFIRM: "Справді відновити це повідомлення?",
  EDUCATION_MESSAGES_RESTORED: "Повідомлення відновлено",
  EDUCATION_MESSAGES_RESTORED_ERROR: "Повідомлення не відновлено",
  EDUCATION_MESSAGES_DISCARD_CONFIRM_TITLE: "Скасування надсилання повідомлення",
  EDUCATION_MESSAGES_DISCARD_CONFIRM: "Справді не надсилати повідомлення? Введений текст буде втрачено.",
  EDUCATION_MESSAGES_SEND_RESPONDENT_ERROR: "Виберіть одержувача повідомлення",
  EDUCATION_MESSAGES_SEND_SUBJECT_ERROR: "Тема повідомлення має містити щонайменше 4 символи",
  EDUCATION_MESSAGES_SEND_BODY_ERROR: "Текст повідомлення має містити щонайменше 20 символів",
  EDUCATION_MESSAGES_SENT: "Повідомлення надіслано",
  EDUCATION_MESSAGES_SEND_ERROR: "Повідомлення не надіслано",
};
