export const account = {
  // The signed-in person's profile
  PROFILE_NETWORK_UKNNOWN_ERROR:
    "Nieznany błąd sieci podczas ładowania profilu, sprawdź połączenie z internetem",
  PROFILE_NETWORK_FAILED_ERROR: "Nie można wczytać profilu, sprawdź połączenie z internetem",

  // Changing the profile
  PROFILE_CHANGE_SUCCESS: "Dane osobowe zostały zmodyfikowane",
  PROFILE_CHANGE_NETWORK_FAILED_ERROR: "Nie można zapisać danych osobowych, sprawdź połączenie z internetem",
  PROFILE_PASSWORD_CHANGE_SUCCESS: "Hasło zostało zaktualizowane",
  PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR:
    "Nie można zaktualizować hasła, sprawdź połączenie z internetem",
  PROFILE_INTERESTS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywanie zainteresowań, sprawdź połączenie z internetem",
  PROFILE_INTERESTS_NETWORK_FAILED_ERROR:
    "Nie można wczytać danych zainteresowań, sprawdź połączenie z internetem",
  PROFILE_INTERESTS_SAVE_AGREEMENTS_ERROR: "Musisz zaakceptować warunki.",
  PROFILE_INTERESTS_SAVE_SUCCESS: "Twoje zainteresowania zostały zaktualizowane",
  PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas zapisywania zainteresowań, sprawdź połączenie z internetem",
  PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_FAILED_ERROR:
    "Nie można zapisać zainteresowań, sprawdź połączenie z internetem",

  // Signing in
  LOGIN_NETWORK_UKNOWN_ERROR_TITLE: "Błąd logowania",
  LOGIN_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas próby logowania, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  LOGIN_NETWORK_FAILED_ERROR_TITLE: "Błąd logowania",
  LOGIN_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas próby logowania, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // A forgotten password. When the app was locked, the success and the logout text are shown as one message
  PASSWORD_RESET_REQUEST_SUCCESS:
    "Na Twój adres e-mail wysłaliśmy wiadomość z dalszymi instrukcjami, wiadomość może znajdować się w folderze SPAM",
  PASSWORD_RESET_SUCCESS_TITLE: "Informacja",
  PASSWORD_RESET_SUCCESS: "Twoje hasło zostało pomyślnie zresetowane.",
  PASSWORD_RESET_SUCCESS_LOGOUT: "Teraz zostaniesz wylogowany.",
  PASSWORD_RESET_ERROR_TITLE: "Błąd",
  PASSWORD_RESET_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas resetowania hasła, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PASSWORD_RESET_NETWORK_FAILED_ERROR: "Nie można zresetować hasła, sprawdź połączenie z internetem",

  // The lock of the app: PIN, fingerprint or face
  BIOMETRICS_SCAN_MESSAGE: "Wykonaj uwierzytelnianie biometryczne",
  BIOMETRICS_LOGOUT_QUESTION_TITLE: "Na pewno?",
  BIOMETRICS_LOGOUT_QUESTION:
    "Nie można korzystać z aplikacji bez sprawdzania danych biometrycznych. Czy chcesz się wylogować?",
  PIN_REFUSED_TITLE: "Nie można zapisać nowego kodu PIN",
  PIN_SAVE_NETWORK_FAILED_ERROR: "Nie można zapisać nowego kodu PIN, sprawdź połączenie z internetem",
  PIN_LOGOUT_QUESTION_TITLE: "Na pewno?",
  PIN_LOGOUT_QUESTION: "Nie można korzystać z aplikacji bez sprawdzania PIN. Czy chcesz się wylogować?",
  PIN_MORE_OPTIONS_AVAILABLE:
    "Aby korzystać z logowania biometrycznego, dodaj odcisk palca lub skan twarzy w ustawieniach telefonu",
  BIOMETRICS_NOT_SUPPORTED_TITLE: "Komunikat",
  BIOMETRICS_NOT_SUPPORTED: "Twoje urządzenie nie obsługuje uwierzytelniania biometrycznego",
  PIN_MORE_OPTIONS_SKIP_WARN_TITLE: "Komunikat",
  PIN_MORE_OPTIONS_SKIP_WARN:
    "Jesteś pewien, że nie chcesz korzystać z dodatkowych/szybszych opcji logowania?",
  PIN_BIO_PASSWORD_RESET_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas resetowania hasła, sprawdź połączenie z internetem",
  PIN_BIO_PASSWORD_RESET_NETWORK_FAILED_ERROR: "Nie można zresetować hasła, sprawdź połączenie z internetem",

  // Registration, step by step
  PASSWORD_MAY_HAVE_CHANGED:
    "Serwer nie potwierdził zmiany hasła. Jeśli dotychczasowe hasło nie działa, użyj nowego.",
  REGISTRATION_MODE_ERROR_TITLE: "Błąd",
  REGISTRATION_MODE_ERROR: "Aby kontynuować, wybierz typ konta",
  REGISTRATION_PESEL_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji numeru PESEL, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_PESEL_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować numeru PESEL, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_EMAIL_PASSWORD_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji adresu e-mail i hasła, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_EMAIL_PASSWORD_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować adresu e-mail i hasła, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_PHONE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji numeru telefonu, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_PHONE_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować numeru telefonu, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_MAY_EXIST_TITLE: "Możesz już mieć konto",
  REGISTRATION_MAY_EXIST:
    "Serwer nie potwierdził poprzedniej rejestracji, ale konto mogło już powstać. Czy chcesz spróbować się zalogować?",
  REGISTRATION_AGREEMENTS_ERROR_TITLE: "Błąd",
  REGISTRATION_AGREEMENTS_ERROR:
    "Aby kontynuować musisz zaakceptować treść regulamin oraz wyrazić zgodę na przetwarzanie danych osobowych",
  REGISTRATION_INTERESTS_ERROR: "Aby wybrać zainteresowania, zaznacz też zgodę na otrzymywanie informacji.",
  REGISTRATION_FORM_ERROR_TITLE: "Błąd",
  REGISTRATION_FORM_ERROR: "Formularz zawiera błędy, upewnij się że wszystkie pola są wypełnione prawidłowo",
  REGISTRATION_NETWORK_UKNOWN_ERROR_TITLE: "Błąd",
  REGISTRATION_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas rejestracji, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_NETWORK_FAILED_ERROR_TITLE: "Błąd",
  REGISTRATION_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas rejestracji, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_FAMILY_NETWORK_UKNOWN_ERROR_TITLE: "Błąd",
  REGISTRATION_FAMILY_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas rejestracji członków rodziny, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  REGISTRATION_FAMILY_NETWORK_FAILED_ERROR_TITLE: "Błąd",
  REGISTRATION_FAMILY_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas rejestracji członków rodziny, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
} as const;
