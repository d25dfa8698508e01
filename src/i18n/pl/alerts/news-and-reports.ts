export const newsAndReports = {
  // Announcements; the waste screens show the first one too
  ALERTS_NETWORK_FAILED_ERROR:
    "Nieznany błąd podczas ładowania listy komunikatów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ALERTS_NETWORK_UKNNOWN_ERROR:
    "Nieznany błąd podczas ładowania listy komunikatów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // News
  ARTICLES_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania artykułów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ARTICLES_NETWORK_FAILED_ERROR:
    "Nie można załadować listy artykułów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ARTICLES_LISTS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas pobierania listy artykułów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ARTICLES_LISTS_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas pobierania listy artykułów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ARTICLE_NETWORK_UKNNOWN_ERROR: "Wytąpił błąd podczas ładowania artykułu, sprawdź połączenie z internetem",
  ARTICLE_NETWORK_FAILED_ERROR:
    "Nie można załadować artykułu, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // Events
  EVENTS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy wydarzeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EVENTS_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy wydarzeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EVENT_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania informacji o wydarzeniu, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EVENT_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania informacji o wydarzeniu, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  EVENT_LOCATION_UNKNOWN: "Lokalizacja wydarzenia nie została wskazana",
  EVENTS_MAP_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",

  // Residents' reports: list, map and one report
  FILLINGS_LIST_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy zgłoszeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLINGS_LIST_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy zgłoszeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLINGS_MAP_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy zgłoszeń na mapie, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  FILLINGS_MAP_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy zgłoszeń na mapie, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  FILLINGS_MAP_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  FILLING_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania zgłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_NETWORK_FAILED_ERROR:
    "Nie można wczytać zgłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_REMOVE_QUESTION_TITLE: "Jesteś pewny?",
  FILLING_REMOVE_QUESTION: "Czy na pewno chcesz usunąć to zgłoszenie?",
  FILLING_REMOVE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_REMOVE_NETWORK_FAILED_ERROR:
    "Nie można usunąć zgłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // A new report, step by step. The numbers are the city's limits and stand as written
  FILLING_ADD_LEFT_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas sprawdzania limitu zgłoszeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_ADD_LEFT_NETWORK_FAILED_ERROR:
    "Nie można sprawdzić limitu zgłoszeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_ADD_LEFT_NOTHING:
    "W ramach Asystenta każdy użytkownik może zgłaszać do 5 usterek dziennie. Możesz zgłosić jeszcze 0 usterek.",
  FILLING_ADD_CATEGORY_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania rodzajów usterek, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_ADD_CATEGORY_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas wczytywania rodzajów usterek, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_ADD_CATEGORY_ERROR: "Proszę wybrać rodzaj usterki",
  FILLING_GEOCODE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas określania Twojej lokalizacji, sprawdź uprawnienia aplikacji do lokalizacji oraz połączenie z internetem",
  FILLING_GEOCODE_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas określania Twojej lokalizacji, sprawdź uprawnienia aplikacji do lokalizacji oraz połączenie z internetem",
  ADDRESS_NOT_FOUND: "Nie znaleziono takiego adresu w mieście.",
  FILLING_LOCATION_ERROR: "Możesz zgłaszać usterki jedynie w obrębie miasta Morvik.",
  FILLING_LOCATION_TOO_OFTEN_ERROR:
    "Wygląda na to, że zbyt często próbujesz wprowadzić adres. Odczekaj 2 minuty i spróbuj ponownie.",
  FILLING_ADD_LOCATION_ERROR: "Proszę wskazać miejsce, w którym pojawiła się usterka",
  FILLING_PREADD_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_PREADD_NETWORK_FAILED_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_7TH_PICTURE_ERROR: "Nie możesz dodać więcej zdjęć.",
  FILLING_ADD_PICTURE_ERROR: "Proszę dodać przynajmniej jedno zdjęcie usterki",
  FILLING_ADD_DESCRIPTION_ERROR: "Proszę opisać usterkę",
  FILLING_ADD_AGREEMENTS_ERROR: "Aby kontynuować musisz wyrazić zgodę na przetwarzanie danych osobowych",
  FILLING_ADD_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wysyłania zgłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_ADD_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas wysyłania zgłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  FILLING_ADD_SUCCESS: "Zgłoszenie zostało wysłane",
  FILLING_ADD_SUCCESS_EXTENDED: "Zgłoszenie zostało wysłane. Osiągnąłeś dzienny limit - 5 zgłoszeń.",
} as const;
