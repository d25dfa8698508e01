export const wastes = {
  // Sorting waste
  WASTES_TYPES_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania listy odpadów. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_TYPES_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy odpadów. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_SEARCH_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wyszukiwania. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_SEARCH_NETWORK_FAILED_ERROR:
    "Nie można wyszukać rodzaju odpadu. Sprawdź połączenie z internetem i spróbuj ponownie.",

  // The resident's district and kind of property, which choose the schedule
  WASTES_USER_AREA_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania harmonogramu dla wybranej dzielnicy. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_USER_AREA_NETWORK_FAILED_ERROR:
    "Nie można wczytać harmonogramu dla wybranej dzielnicy. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_AREAS_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania listy dzielnic. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_AREAS_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy dzielnic. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_SET_USER_AREA_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas ustawiania harmonogramu dla dzielnicy. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_SET_USER_AREA_NETWORK_FAILED_ERROR:
    "Nie można ustawić harmonogramu dla dzielnicy. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_USER_SCHEDULE_BUILDING_TYPE_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania wybranego rodzaju nieruchomości. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_USER_SCHEDULE_BUILDING_TYPE_NETWORK_FAILED_ERROR:
    "Nie można wczytać wybranego rodzaju nieruchomości. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_SCHEDULE_BUILDING_TYPES_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania rodzaju nieruchomości. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_SCHEDULE_BUILDING_TYPES_NETWORK_FAILED_ERROR:
    "Nie można wczytać rodzaju nieruchomości. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_SET_USER_SCHEDULE_BUILDING_TYPE_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wyboru rodzaju nieruchomości. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_SET_USER_SCHEDULE_BUILDING_TYPE_NETWORK_FAILED_ERROR:
    "Nie można ustawić rodzaju nieruchomości. Sprawdź połączenie z internetem i spróbuj ponownie.",

  // Schedule and announcements
  WASTES_SCHEDULE_TYPES_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania rodzajów odpadów z harmonogramu. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_SCHEDULE_TYPES_NETWORK_FAILED_ERROR:
    "Nie można wczytać rodzajów odpadów z harmonogramu. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_SCHEDULE_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania harmonogramu odbioru odpadów. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_SCHEDULE_NETWORK_FAILED_ERROR:
    "Nie można wczytać harmonogramu odbioru odpadów. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_ALERTS_NETWORK_UKNNOWN_ERROR:
    "Nieznany błąd podczas pobierania komunikatów dla wybranej dzielnicy. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_ALERTS_NETWORK_FAILED_ERROR:
    "Nie można wczytać komunikatów dla wybranej dzielnicy. Sprawdź połączenie z internetem i spróbuj ponownie.",

  // Collection points and the status of a request
  WASTES_PSZOK_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas ładowania zawartości strony PSZOK. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_PSZOK_NETWORK_FAILED_ERROR:
    "Nie można pobrać zawartości strony PSZOK. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_STATUS_NOT_FOUND_ERROR: "Nie znaleziono zgłoszenia pod podanym numerem.",
  WASTES_STATUS_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas wczytywania statusu zgłoszenia. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_STATUS_NETWORK_FAILED_ERROR:
    "Nie można uzyskać statusu przesyłania odpadów. Sprawdź połączenie sieciowe.",

  // Ordering a pickup
  WASTES_FORM_SELECT_RODZAJ: "Musisz wybrać co najmniej jeden rodzaj odpadu.",
  WASTES_FORM_RODZAJ_AMOUNT_LIMIT: "Przekroczono limit ilości odpadów dla wybranego typu.",
  WASTES_FORM_SELECT_DATE: "Wybierz datę odbioru odpadów.",
  WASTES_FUTURE_ONLY_ALLOWED: "Możesz wybrać tylko nadchodzące dni.",
  WASTES_SATURDAYS_ONLY_ALLOWED: "Możesz wybrać tylko soboty.",
  WASTES_FORM_ACCEPT_AGREEMENT:
    "Aby kontynuować musisz zaakceptować regulamin oraz wyrazić zgodę na przetwarzanie danych osobowych.",
  WASTES_SUBMIT_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas wysyłania zgłoszenia odbioru odpadów. Sprawdź połączenie połączenie z internetem i spróbuj ponownie.",

  // Contact and the container for clothes
  WASTES_CONTACT_SUCCESS: "Twoja wiadomość została wysłana.",
  WASTES_CONTACT_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas wysyłania wiadomości. Sprawdź połączenie z internetem i spróbuj ponownie.",
  WASTES_CLOTHES_QR_NETWORK_UNKNOWN_ERROR:
    "Nieznany błąd podczas uzyskiwania kodu QR. Jesteśmy tego świadomi i pracujemy nad tym.",
  WASTES_CLOTHES_QR_NETWORK_FAILED_ERROR:
    "Nie można uzyskać kodu QR. Sprawdź połączenie z internetem i spróbuj ponownie.",
} as const;
