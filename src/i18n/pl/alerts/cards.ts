import { cards as section } from "../cards";

export const cards = {
  // Partners, their discounts and coupons
  CARDS_MAP_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  CARDS_PARTNER_LOCATION_UNKNOWN: "Lokalizacja partnera nie została wskazana",
  CARDS_PARTNER_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania danych partnera, sprawdź połączenie z internetem",
  CARDS_PARTNER_NETWORK_FAILED_ERROR: "Nie można wczytać danych partnera, sprawdź połączenie z internetem",
  CARDS_PARTNERS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy partnerów, sprawdź połączenie z internetem",
  CARDS_PARTNERS_NETWORK_FAILED_ERROR: "Nie można wczytać listy partnerów, sprawdź połączenie z internetem",
  CARDS_PARTNERS_FOR_MAP_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania mapy partnerów, sprawdź połączenie z internetem",
  CARDS_PARTNERS_FOR_MAP_NETWORK_FAILED_ERROR:
    "Nie można wczytać mapy partnerów, sprawdź połączenie z internetem",
  CARDS_PARTNER_DISCOUNTS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy zniżek, sprawdź połączenie z internetem",
  CARDS_PARTNER_DISCOUNTS_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy zniżek, sprawdź połączenie z internetem",
  CARDS_PARTNER_DISCOUNT_COUPON_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas sprawdzania dostępności kuponu, sprawdź połączenie z internetem",
  CARDS_PARTNER_DISCOUNT_COUPON_NETWORK_FAILED_ERROR:
    "Nie można sprawdzić dostępności kuponu, sprawdź połączenie z internetem",
  CARDS_PARTNER_DISCOUNT_COUPON_RECEIVE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas pobierania kuponu, sprawdź połączenie z internetem",
  CARDS_PARTNER_DISCOUNT_COUPON_RECEIVE_NETWORK_FAILED_ERROR:
    "Nie można pobrać kuponu, sprawdź połączenie z internetem",

  // The transport ticket
  CARDS_TICKET_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania biletu, sprawdź połączenie z internetem",
  CARDS_TICKET_NETWORK_FAILED_ERROR: "Nie można wczytać biletu, sprawdź połączenie z internetem",

  // Free parking on Sundays
  CARDS_SUNDAY_NO_DATA: section.sunday_subscr.errors.no_data,

  // The family and its members; the kindergarten and the e-register show the first two as well
  CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR:
    "Błąd podczas wczytywania kart członków rodziny, sprawdź połączenie z internetem",
  CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR:
    "Nie można wczytywać kart członków rodziny, sprawdź połączenie z internetem",
  CARDS_FAMILY_PROFILE_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania danych członka rodziny, sprawdź połączenie z internetem",
  CARDS_FAMILY_PROFILE_NETWORK_FAILED_ERROR:
    "Nie można wczytać danych członka rodziny, sprawdź połączenie z internetem",
  CARDS_FAMILY_DETACH_QUESTION_TITLE: "Na pewno?",
  CARDS_FAMILY_DETACH_QUESTION: "Czy na pewno chcesz odłączyć tę osobę od konta rodzinnego?",
  CARDS_FAMILY_DETACH_SUCCESS: "Osoba została odłączona od konta rodzinnego",
  CARDS_FAMILY_DETACH_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas odłączania członka rodziny, sprawdź połączenie z internetem",
  CARDS_FAMILY_DETACH_NETWORK_FAILED_ERROR:
    "Nie można odłączyć członka rodziny, sprawdź połączenie z internetem",
  CARDS_FAMILY_INVITATION_CANCEL_QUESTION_TITLE: "Na pewno?",
  CARDS_FAMILY_INVITATION_CANCEL_QUESTION: "Czy na pewno chcesz anulować zaproszenie?",
  CARDS_FAMILY_INVITATION_CANCEL_SUCCESS: "Zaproszenie zostało anulowane",
  CARDS_FAMILY_INVITATION_CANCEL_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas anulowania zaproszenia, sprawdź połączenie z internetem",
  CARDS_FAMILY_INVITATION_CANCEL_NETWORK_FAILED_ERROR:
    "Nie można anulować zaproszenia, sprawdź połączenie z internetem",
  CARDS_FAMILY_INVITATION_RESEND_SUCCESS: "Zaproszenie zostało wysłane ponownie",
  CARDS_FAMILY_INVITATION_RESEND_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas ponownego wysyłania zaproszenia, sprawdź połączenie z internetem",
  CARDS_FAMILY_INVITATION_RESEND_NETWORK_FAILED_ERROR:
    "Nie można ponownie wysłać zaproszenia, sprawdź połączenie z internetem",
  CARDS_FAMILY_DETACH_YOURSELF_QUESTION_TITLE: "Na pewno?",
  CARDS_FAMILY_DETACH_YOURSELF_QUESTION:
    "Czy na pewno chcesz opuścić konto rodzinne? Twoje konto stanie się kontem indywidualnym.",
  CARDS_FAMILY_DETACH_YOURSELF_SUCCESS:
    "Nie należysz już do konta rodzinnego. Masz teraz konto indywidualne.",
  CARDS_FAMILY_DETACH_YOURSELF_FAILED: "Nie można opuścić konta rodzinnego, sprawdź połączenie z internetem",
  CARDS_FAMILY_REQUEST_CANCEL_QUESTION_TITLE: "Na pewno?",
  CARDS_FAMILY_REQUEST_CANCEL_QUESTION: "Czy na pewno chcesz unieważnić kartę lub wniosek o kartę?",
  CARDS_FAMILY_REQUEST_CANCEL_SUCCESS: "Karta została unieważniona",
  CARDS_FAMILY_REQUEST_WITHDRAWN: "Wniosek został anulowany",
  CARDS_FAMILY_REQUEST_CANCEL_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas unieważniania karty, sprawdź połączenie z internetem",
  CARDS_FAMILY_REQUEST_CANCEL_NETWORK_FAILED_ERROR:
    "Nie można unieważnić karty, sprawdź połączenie z internetem",
  CARDS_FAMILY_CHILD_ACC_CREATE_SUCCESS: "Konto dziecka zostało utworzone",
  CARDS_FAMILY_CHILD_ACC_CREATE_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas tworzenia konta dziecka, sprawdź połączenie z internetem",
  CARDS_FAMILY_CHILD_ACC_CREATE_NETWORK_FAILED_ERROR:
    "Nie można utworzyć konta dziecka, sprawdź połączenie z internetem",

  // Adding a member to the family
  CARDS_SUBMIT_PERSON_SELECT_MEMBER_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_SELECT_MEMBER_ERROR: "Wybierz, kogo chcesz dodać do konta rodzinnego.",
  CARDS_SUBMIT_PERSON_ACCEPT_AGREEMENTS_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_ACCEPT_AGREEMENTS_ERROR:
    "Aby kontynuować musisz zaakceptować regulamin oraz wyrazić zgodę na przetwarzanie danych osobowych",
  CARDS_SUBMIT_PERSON_EMAIL_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_EMAIL_ERROR: "Wprowadź poprawny adres e-mail.",
  CARDS_SUBMIT_PERSON_PESEL_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji numeru PESEL, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  CARDS_SUBMIT_PERSON_PESEL_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować numeru PESEL, prosimy sprawdzić połączenie z internetem i spróbować ponownie. ",
  CARDS_SUBMIT_PERSON_EMAIL_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji adresu E-mail, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  CARDS_SUBMIT_PERSON_EMAIL_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować adresu E-mail, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  CARDS_SUBMIT_PERSON_PHONE_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji nr. telefonu, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  CARDS_SUBMIT_PERSON_PHONE_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować nr. telefonu, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  CARDS_SUBMIT_PERSON_EMAIL_PHONE_PASSWORD_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas weryfikacji adresu e-mail, numeru telefonu oraz hasła",
  CARDS_SUBMIT_PERSON_EMAIL_PHONE_PASSWORD_NETWORK_FAILED_ERROR:
    "Nie można zweryfikować adresu e-mail, numeru telefonu oraz hasła, prosimy sprawdzić połączenie z internetem i spróbować ponownie.",
  CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR: "Wystąpił błąd podczas dodawania członka rodziny",
  CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR:
    "Nie można dodać członka rodziny, sprawdź połączenie z internetem",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR:
    "Wystąpił problem podczas wysyłania zaproszenia, sprawdź połączenie z internetem",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR:
    "Wystąpił problem podczas wysyłania zaproszenia, sprawdź połączenie z internetem",

  // Applying for a card
  CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania danych osoby, sprawdź połączenie z internetem",
  CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR:
    "Nie można wczytać danych osoby, sprawdź połączenie z internetem",
  CARDS_SUBMIT_REQUEST_POINTS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania listy punktów obsługi, sprawdź połączenie z internetem",
  CARDS_SUBMIT_REQUEST_POINTS_NETWORK_FAILED_ERROR:
    "Nie można wczytać listy punktów obsługi, sprawdź połączenie z internetem",
  CARDS_SUBMIT_REQUEST_CARD_TITLE_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_REQUEST_CARD_TITLE_ERROR: "Nieznany błąd.",
  CARDS_SUBMIT_REQUEST_POINT_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_REQUEST_POINT_ERROR: "Proszę wskazać miejsce odbioru karty mieszkańca.",
  CARDS_SUBMIT_REQUEST_REASON_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_REQUEST_REASON_ERROR:
    "Zaznacz jedno z poświadczeń, które chcesz okazać odbierając Kartę Mieszkańca.",
  CARDS_SUBMIT_REQUEST_PICTURE_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_REQUEST_PICTURE_ERROR: "Zdjęcie jest konieczne do wyrobienia karty mieszkańca.",
  CARDS_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas składania wniosku, sprawdź połączenie z internetem",
  CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR_TITLE: "Błąd",
  CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR: "Nie można złożyć wniosku, sprawdź połączenie z internetem",

  // The proof of paying taxes in the city
  CARDS_PIT_REQUEST_STATUS_NETWORK_UKNNOWN_ERROR:
    "Wystąpił błąd podczas wczytywania statusu podatnika, sprawdź połączenie z internetem",
  CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR:
    "Nie można wczytać statusu podatnika, sprawdź połączenie z internetem",
  CARDS_PIT_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas wysyłania wniosku weryfikacyjnego, sprawdź połączenie z internetem",
  CARDS_PIT_SUBMIT_REQUEST_NETWORK_FAILED_ERROR:
    "Nie można wysłać wniosku weryfikacyjnego, sprawdź połączenie z internetem",
  CARDS_PIT_CANCEL_REQUEST_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas anulowania wniosku weryfikacyjnego, sprawdź połączenie z internetem",
  CARDS_PIT_CANCEL_REQUEST_NETWORK_FAILED_ERROR:
    "Nie można anulować wniosku weryfikacyjnego, sprawdź połączenie z internetem",
} as const;
