export const community = {
  // Animal shelter
  ANIMALS_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy zwierząt, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ANIMALS_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy zwierząt, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ANIMALS_MAP_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  ANIMALS_SUBMIT_ERROR_PERSON_TYPE: "Wybierz rodzaj opiekuna",
  ANIMALS_SUBMIT_ERROR_NAME: "Wprowadź imię i nazwisko lub nazwę firmy (minimum 3 znaki)",
  ANIMALS_SUBMIT_ERROR_EMAIL: "Wprowadź poprawny adres e-mail",
  ANIMALS_SUBMIT_ERROR_PHONE: "Wprowadź poprawny numer telefonu",
  ANIMALS_SUBMIT_ERROR_PUBLIC: "Wprowadź dane do wyświetlenia na stronie (minimum 3 znaki)",
  ANIMALS_SUBMIT_ERROR_AGREEMENTS: "Aby kontynuować, zaakceptuj regulamin i politykę prywatności",
  ANIMALS_SUBMIT_SUCCESS: "Zgłoszenie zostało wysłane",
  ANIMALS_SUBMIT_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd podczas wysyłania formularza, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ANIMALS_SUBMIT_NETWORK_FAILED_ERROR:
    "Nie można wysłać formularza, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // Tree planting
  PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NETWORK_FAILED_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę.",
  PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NOT_A_STUDENT:
    "Program Edukacyjny „Posadź Drzewo” skierowany jest wyłącznie do uczniów morvickich szkół.",
  PLANT_TREE_IS_STUDENT_AND_CAN_ADD_CANT_ADD: "Wykorzystałeś już swój limit 50 nasadzeń/głosów.",
  PLANT_TREE_MAP_NETWORK_UNKNOWN_ERROR:
    "Podczas ładowania mapy nasadzeń wystąpił bład, sprawdź połączenie z internetem lub spróbuj ponownie później.",
  PLANT_TREE_MAP_NETWORK_FAILED_ERROR:
    " Wystąpił błąd podczas ładowania listy nasadzeń na mapie, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  PLANT_TREE_LOCATION_ERROR: "Możesz zgłaszać propozycje nasadzeń jedynie w wyznaczonych strefach.",
  PLANT_TREE_ADD_NO_ADDRESS: "Proszę wskazać miejsce nasadzenia.",
  PLANT_TREE_ADD_DESCRIPTION_ERROR:
    "Proszę dodać opis miejsca nasadzenia w celu łatwiejszego zlokalizowania wskazanego miejsca.",
  PLANT_TREE_ADD_AGREEMENT_ERROR:
    "Aby kontynuować musisz zaakceptować regulamin oraz wyrazić zgodę na przetwarzanie danych osobowych",
  PLANT_TREE_ADD_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę.",
  PLANT_TREE_ADD_NETWORK_FAILED_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę.",
  PLANT_TREE_LIST_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy nasadzeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PLANT_TREE_LIST_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy nasadzeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PLANT_TREE_GET_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę.",
  PLANT_TREE_GET_NETWORK_FAILED_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę.",
  PLANT_TREE_VOTE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PLANT_TREE_VOTE_NETWORK_FAILED_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę.",
  PLANT_TREE_REMOVE_QUESTION_TITLE: "Jesteś pewny?",
  PLANT_TREE_REMOVE_QUESTION: "Czy na pewno chcesz usunąć to nasadzenie?",
  PLANT_TREE_REMOVE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PLANT_TREE_REMOVE_NETWORK_FAILED_ERROR:
    "Wystąpił błąd, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  PLANT_TREE_REMOVED: "Propozycja nasadzenia zostałą usunięta",

  // Notice board
  ETO_CATEGORIES_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy kategorii, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_CATEGORIES_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy kategorii, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_POSTS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy ogłoszeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_POSTS_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy ogłoszeń, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_POST_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas ładowania ogłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_POST_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania ogłoszenia, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_ATTACHEMENT_WEBVIEW_ERROR:
    "Wystąpił błąd podczas ładowania poglądu załącznika, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_EMAIL_SENT: "Wiadomość została wysłana pomyślnie",
  ETO_EMAIL_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd podczas wysyłania wiadomości e-mail, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  ETO_EMAIL_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas wysyłania wiadomości e-mail, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",

  // Support catalogue. A number or an address follows the three texts that end in a blank
  WSPIERA_CATEGORIES_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy kategorii, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  WSPIERA_CATEGORIES_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy kategorii, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania listy kategorii, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania listy kategorii, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  WSPIERA_INFORMATION_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ładowania karty informacyjnej, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  WSPIERA_INFORMATION_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas ładowania karty informacyjnej, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  WSPIERA_INSTITUTION_PHONE_ERROR: "Nie udało się zainicjować dialera: ",
  WSPIERA_INSTITUTION_EMAIL_ERROR: "Na Twoim urządzeniu nie znaleziono domyślnego klienta pocztowego: ",
  WSPIERA_INSTITUTION_URL_ERROR: "Nie można otworzyć adresu URL: ",
  WSPIERA_MAP_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",

  // Quizzes and polls
  POLLS_NETWORK_FAILED_ERROR: "Nie można wczytać ankiety, sprawdź połączenie z internetem",
  POLLS_SELECT_RESPONSE: "Wybierz przynajmniej jedną odpowiedź, na którą chcesz głosować",
  POLLS_ERROR_SUBMIT: "Nie udało się wysłać Twojego głosu",
} as const;
