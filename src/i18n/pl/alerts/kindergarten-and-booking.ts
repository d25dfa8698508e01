export const kindergartenAndBooking = {
  // Absences from kindergarten
  KINDERGARDEN_ABSENCE_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania nieobecności dziecka, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_ABSENCE_NETWORK_FAILED_ERROR:
    "Nie można wczytać nieobecności dziecka, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_ABSENCE_NO_PERMISSIONS: "Nie masz uprawnień dostępu",
  KINDERGARDEN_ABSENCE_SAVE_QUESTION_TITLE: "Na pewno?",
  KINDERGARDEN_ABSENCE_SAVE_QUESTION: "Czy na pewno chcesz ustawić/usunąć nieobecność tego dnia?",
  KINDERGARDEN_ABSENCE_TOGGLE_FAILED:
    "Nie można zmienić nieobecności dziecka, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // People who may collect a child
  KINDERGARDEN_PERMISSIONS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy upoważnień, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_PERMISSIONS_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy upoważnień, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_PERMISSIONS_NO_PERMISSIONS: "Nie masz uprawnień dostępu",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_TITLE: "Na pewno?",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION:
    "Czy na pewno chcesz cofnąć upoważnienie tej osoby do odbioru dziecka?",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_BUTTON: "COFNIJ",
  KINDERGARDEN_PERMISSIONS_REMOVE_SUCCESS: "Wskazane upoważnienie do odbioru dziecka zostało cofnięte.",
  KINDERGARDEN_PERMISSIONS_REMOVE_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas cofania upoważnienia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_PERMISSIONS_REMOVE_NETWORK_FAILED_ERROR:
    "Nie można cofnąć upoważnienia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_PERMISSIONS_ADD_AGREEMENTS_ERROR: "Aby kontynuować, zaakceptuj oba oświadczenia",
  KINDERGARDEN_PERMISSIONS_ADD_SUCCESS_TITLE: "DZIĘKUJEMY!",
  KINDERGARDEN_PERMISSIONS_ADD_SUCCESS:
    "Wniosek o upoważnienie wskazanej osoby został wysłany do przedszkola i będzie aktywny po akceptacji przez pracownika placówki",
  KINDERGARDEN_PERMISSIONS_ADD_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wysyłania wniosku o upoważnienie, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_PERMISSIONS_ADD_NETWORK_FAILED_ERROR:
    "Nie można wysłać wniosku o upoważnienie, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // Attendance and fees
  KINDERGARDEN_PAYMENTS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania obecności i opłat, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  KINDERGARDEN_PAYMENTS_NETWORK_FAILED_ERROR:
    "Nie można wczytać obecności i opłat, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // Booking a visit at the city hall, step by step
  RESERVATION_MAY_HAVE_ARRIVED:
    "Serwer nie potwierdził rezerwacji. Wysłane dane mogły mimo to dotrzeć. Jeśli zarezerwujesz teraz jeszcze raz, możesz mieć dwie wizyty.",
  RESERVATION_POINT_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy miejsc wizyt, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_POINT_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy miejsc wizyt, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_POINT_ERROR: "Wybierz miejsce wizyty",
  RESERVATION_CATEGORY_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy kolejek, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_CATEGORY_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy kolejek, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_CATEGORY_ERROR: "Wybierz kolejkę, do której chcesz zarezerwować wizytę",
  RESERVATION_SUBCATEGORY_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania rodzajów spraw, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_SUBCATEGORY_NETWORK_FAILED_ERROR:
    "Nie można wczytać rodzajów spraw, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_SUBCATEGORY_ERROR: "Wybierz rodzaj sprawy",
  RESERVATION_DAYS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania wolnych terminów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_DAYS_NETWORK_FAILED_ERROR:
    "Nie można wczytać wolnych terminów, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_HOUR_ERROR: "Wybierz dzień i godzinę wizyty",
  RESERVATION_AGREEMENTS_ERROR: "Aby kontynuować musisz wyrazić zgodę na przetwarzanie danych osobowych",
  RESERVATION_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas rezerwacji wizyty, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  RESERVATION_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas rezerwacji wizyty, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
} as const;
