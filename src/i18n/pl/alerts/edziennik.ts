export const edziennik = {
  // Linking and opening an account of the e-register
  EDUCATION_LIST_AUTH_FAILED_ERROR: "Uwierzytelnianie konta nie powiodło się.",
  EDUCATION_LIST_DATASET_FAILED_ERROR:
    "Nie można połączyć się z bazą danych. Spróbuj ponownie za jakiś czas.",
  EDUCATION_LIST_ACCOUNT_TYPE_ERROR:
    "Moduł e-dziennik w aplikacji Morvik obsługuje konta uczniów oraz ich rodziców. Aby zalogować się na konto nauczyciela/dyrektora skorzystaj z panelu librus synergia.",

  // The pupil's records
  EDUCATION_ANNS_NETWORK_UKNNOWN_ERROR:
    "Nieznany problem podczas ładowania danych ucznia, sprawdź połączenie z internetem ewentualnie prosimy spróbować wylogować ucznia i zalogować ponownie do e-dziennika",
  EDUCATION_ABSENCES_NETWORK_UKNNOWN_ERROR:
    "Wystąpił problem podczas wczytywanie nieobecności ucznia, sprawdź połączenie z internetem ewentualnie prosimy spróbować wylogować ucznia i zalogować ponownie do e-dziennika",
  EDUCATION_JUSTIFICATION_SEND_ERROR: "Wniosek o usprawiedliwienie nie został wysłany",
  EDUCATION_STUDENT_INFO_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania profilu ucznia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EDUCATION_STUDENT_HOMEWORKS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania zadań domowych, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EDUCATION_STUDENT_LECTION_PLAN_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania planu zajęć, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EDUCATION_STUDENT_SCORES_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy ocen, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EDUCATION_STUDENT_AVERAGES_NETWORK_UKNOWN_ERROR: "Nieznany błąd sieci podczas ładowania średnich ocen.",
  EDUCATION_STUDENT_WARNS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy uwag, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EDUCATION_STUDENT_PLANNED_REALIZED_NETWORK_UKNOWN_ERROR:
    "Nieznany błąd sieci podczas ładowania planowanych i zrealizowanych lekcji.",
  EDUCATION_STUDENT_CALENDAR_NETWORK_UKNOWN_ERROR: "Nieznany błąd sieci podczas ładowania terminarza.",
  EDUCATION_STUDENT_EXAM_RESULTS_NETWORK_UKNOWN_ERROR:
    "Nieznany błąd sieci podczas ładowania wyników egzaminów.",
  EDUCATION_STUDENT_SPECIAL_ACHIEVEMENTS_NETWORK_UKNOWN_ERROR:
    "Nieznany błąd sieci podczas ładowania specjalnych osiągnięć.",
  EDUCATION_STUDENT_DOCS_NETWORK_UKNOWN_ERROR: "Nieznany błąd sieci podczas ładowania plików szkoły.",

  // Messages. The screen replaces NNN by the seconds
  EDUCATION_MESSAGES_NETWORK_UKNOWN_ERROR: "Nieznany błąd sieci podczas ładowania wiadomości.",
  EDUCATION_MESSAGES_ATTACHEMENT_BUSY: "Musisz poczekać NNN sekund zanim pobierzesz kolejny załącznik",
  EDUCATION_MESSAGES_COPIED: "Treść wiadomości została skopiowana do schowka",
  EDUCATION_MESSAGES_DELETE_CONFIRM_TITLE: "Usuwanie wiadomości",
  EDUCATION_MESSAGES_DELETE_CONFIRM: "Czy na pewno chcesz usunąć tę wiadomość?",
  EDUCATION_MESSAGES_DELETED: "Wiadomość została skasowana",
  EDUCATION_MESSAGES_DELETED_ERROR: "Wiadomość nie została skasowana",
  EDUCATION_MESSAGES_RESTORE_CONFIRM_TITLE: "Przywracanie wiadomości ?",
  EDUCATION_MESSAGES_RESTORE_CONFIRM: "Czy na pewno chcesz przywrócić tę wiadomość?",
  EDUCATION_MESSAGES_RESTORED: "Wiadomość została przywrócona",
  EDUCATION_MESSAGES_RESTORED_ERROR: "Wiadomość nie została przywrócona",
  EDUCATION_MESSAGES_DISCARD_CONFIRM_TITLE: "Rezygnacja z wysłania wiadomości",
  EDUCATION_MESSAGES_DISCARD_CONFIRM:
    "Czy na pewno chcesz zrezygnować z wysłania wiadomości? Wpisana treść zostanie utracona.",
  EDUCATION_MESSAGES_SEND_RESPONDENT_ERROR: "Wybierz odbiorcę wiadomości",
  EDUCATION_MESSAGES_SEND_SUBJECT_ERROR: "Temat wiadomości powinien zawierać minimum 4 znaki",
  EDUCATION_MESSAGES_SEND_BODY_ERROR: "Treść wiadomości powinna zawierać minimum 20 znaków",
  EDUCATION_MESSAGES_SENT: "Wiadomość została wysłana",
  EDUCATION_MESSAGES_SEND_ERROR: "Wiadomość nie została wysłana",
} as const;
