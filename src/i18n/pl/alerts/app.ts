export const app = {
  // The balloon's own titles
  TITLE_DEFAULT: "Uwaga!",
  TITLE_ERROR: "Błąd!",

  // Connection
  NO_NETWORK_ERROR: "Brak połączenia z internetem",
  NETWORK_RETRY_TITLE: "Nie udało się pobrać danych.",
  NETWORK_RETRY: "Czy spróbować ponownie?",
  NETWORK_MAY_HAVE_ARRIVED:
    "Serwer nie potwierdził odbioru. Wysłane dane mogły mimo to dotrzeć. Sprawdź to, zanim wyślesz je ponownie.",
  NETWORK_IN_DOUBT:
    "Nie wiadomo jeszcze, czy te dane dotarły, dlatego nie można ich teraz zmienić. Aby to sprawdzić, naciśnij przycisk na dole.",
  NETWORK_UNLOCK: "ZMIEŃ I WYŚLIJ PONOWNIE",
  NETWORK_HAS_NOT_ARRIVED: "Wysłane wcześniej dane nie dotarły. Możesz je zmienić i wysłać ponownie.",

  // Start
  APP_STARTUP_NETWORK_FAILED_ERROR: "Nie można wczytać danych aplikacji, sprawdź połączenie z internetem",
  UPDATE_AVAILABLE_QUESTION_TITLE: "Aktualizacja",
  UPDATE_AVAILABLE_QUESTION:
    "W sklepie dostępna jest nowa wersja aplikacji. Zaktualizuj ją, aby korzystać z najnowszych funkcji.",

  // Permissions of the phone
  SERVICE_LOCATION_ERROR: "Usługa lokalizacyjna jest wyłączona",
  PERMISSIONS_LOCATION_ERROR: "Nie wyraziłeś/aś zgody na udostępnienie lokalizacji",
  PERMISSIONS_CAMERA_ERROR_TITLE: "Błąd uprawnień",
  PERMISSIONS_CAMERA_ERROR: "Nie wyraziłeś/aś zgody na dostęp aplikacji do aparatu",
  PERMISSIONS_PHOTOS_ERROR: "Nie wyraziłeś/aś zgody na dostęp aplikacji do zdjęć",
  UNREADABLE_PHOTO_ERROR: "Nie można odczytać tego zdjęcia. Wybierz inne.",
  PERMISSIONS_NOTIFICATIONS_ERROR: "Nie udało się uzyskać identyfikatora urządzenia do powiadomień push",

  // Push notifications
  NOTIFICATIONS_EMULATOR_ERROR: "Powiadomienia push nie będą przychodzić na emulatorze",
  NOTIFICATIONS_TOKEN_ERROR: "Nie można skonfigurować powiadomień push",

  // Logging out
  LOGOUT_QUESTION_TITLE: "Na pewno?",
  LOGOUT_QUESTION: "Czy chcesz się wylogować?",
  LOGOUT_SUCCESS: "Wylogowano",
  LOGOUT_NETWORK_UKNNOWN_ERROR: "Nieznany błąd sieci podczas wylogowywania",
  LOGOUT_NETWORK_FAILED_ERROR: "Wylogowanie nie powiodło się, sprawdź połączenie z internetem",
  LOGOUT_WAITS: "Trwa wysyłanie: %SENT%. Potem nastąpi wylogowanie.",
  LOGOUT_UNCONFIRMED_QUESTION: "Miasto nie potwierdziło odbioru: %SENT%. Czy mimo to chcesz się wylogować?",
  LOGOUT_UNCONFIRMED: "Miasto nie potwierdziło odbioru: %SENT%. Zaloguj się, aby to sprawdzić.",

  // Onboarding
  ONBOARDING_CLOSE_APP_QUESTION_TITLE: "Na pewno?",
  ONBOARDING_CLOSE_APP_QUESTION: "Zamknąć aplikację?",

  // The user's consents, which many forms load
  AGREEMENTS_NETWORK_UKNNOWN_ERROR:
    "Nieznany błąd sieci podczas ładowania zgód, sprawdź połączenie z internetem",
  AGREEMENTS_NETWORK_FAILED_ERROR: "Nie można wczytać udzielonych zgód, sprawdź połączenie z internetem",

  // Contact form
  CONTACT_SUCCESS_TITLE: "Sukces",
  CONTACT_SUCCESS: "Twoja wiadomość została wysłana",
  CONTACT_NETWORK_FAILED_ERROR_TITLE: "Błąd",
  CONTACT_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas wysyłania wiadomości, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  CONTACT_AGREEMENTS_ERROR: "Aby kontynuować musisz wyrazić zgodę na przetwarzanie danych osobowych",

  // Bug report
  BUGREPORT_WATCH_ERRORS_IN_FORM: "Formularz zawiera błędy, popraw je i spróbuj ponownie ",
  BUGREPORT_CANT_SEND: "Błąd w trakcie wysyłania zgłoszenia, sprawdź połączenie z internetem",

  // Links and videos inside articles. The video question says all in its title, so its text is a blank
  HTML_RENDERER_LINK_OPEN_QUESTION_TITLE: "Otworzyć link?",
  HTML_RENDERER_VIDEO_OPEN_QUESTION_TITLE: "Odtworzyć film w aplikacji YouTube?",
  HTML_RENDERER_VIDEO_OPEN_QUESTION: " ",
  NO_VIDEO: "Wideo niedostępne",
} as const;
