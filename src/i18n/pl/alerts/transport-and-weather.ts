export const transportAndWeather = {
  // Stops, departures and routes
  BUS_STOPS_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  BUS_STOPS_STOPS_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOPS_NETWORK_FAILED_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOP_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOP_NETWORK_FAILED_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOP_TIMES_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOP_TIMES_NETWORK_FAILED_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_ROUTES_LIST_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywania listy odjazdów. Sprawdź połączenie z internetem.",
  BUS_STOPS_ROUTES_LIST_NETWORK_FAILED_ERROR:
    "Wystąpił błąd sieci w trakcie wczytywania listy odjazdów. Sprawdź połączenie z internetem.",
  BUS_STOPS_ROUTE_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywania trasy przejazdu.Sprawdź połączenie z internetem.",
  BUS_STOPS_ROUTE_NETWORK_FAILED_ERROR:
    "Wystąpił błąd sieci w trakcie wczytywania trasy przejazdu.Sprawdź połączenie z internetem.",
  BUS_STOPS_ROUTES_ON_STOP_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywania pełnej listy odjazdów dla wskazanego przystanka.Sprawdź połączenie z internetem.",
  BUS_STOPS_ROUTES_ON_STOP_NETWORK_FAILED_ERROR:
    "Wystąpił błąd sieci w trakcie wczytywania pełnej listy odjazdów dla wskazanego przystanka.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOPS_GROUP_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wczytywanie grup przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_STOPS_GROUP_NETWORK_FAILED_ERROR:
    "Wystąpił błąd sieci w trakcie wczytywanie grup przystanków.Sprawdź połączenie z internetem.",
  BUS_STOPS_SEARCH_STOPS_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wyszukiwania przystanku.Sprawdź połączenie z internetem.",
  BUS_STOPS_SEARCH_STOPS_NETWORK_FAILED_ERROR:
    "Wystąpił błąd sieci w trakcie wyszukiwania przystanku.Sprawdź połączenie z internetem.",
  BUS_STOPS_SEARCH_ROUTES_NETWORK_UNKNOWN_ERROR:
    "Wystąpił błąd w trakcie wyszukiwania tras przejazdu.Sprawdź połączenie z internetem.",
  BUS_STOPS_SEARCH_ROUTES_NETWORK_FAILED_ERROR:
    "Wystąpił błąd sieci w trakcie wyszukiwania tras przejazdu.Sprawdź połączenie z internetem.",
  BUS_STOPS_FAVORITES_LIMIT_REACHED: "Nie możesz dodać do ulubionych więcej niż 10 przystanków",
  BUS_STOPS_NO_FAVORITES: "Nie masz jeszcze przystanków na liście ulubionych",

  // Shared vehicles
  TRANSPORT_CARS_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  TRANSPORT_CARS_NETWORK_UKNOWN_ERROR:
    "Błąd pobierania danych, sprawdź czy masz połaczenie z internetem lub spróbuj ponownie za chwilę",
  TRANSPORT_CARS_NETWORK_FAILED_ERROR:
    "Błąd pobierania danych, sprawdź czy masz połaczenie z internetem lub spróbuj ponownie za chwilę.",

  // Trip planner
  PLANNER_TIME_ERROR: "Nieprawidłowy czas",
  PLANNER_PATH_NO_ENGINES_SELECTED: "Musisz wybrać rodzaj silnika",
  PLANNER_PATH_NO_PROVIDERS_SELECTED: "Musisz wybrać przynajmniej jeden środek transportu.",
  PLANNER_PATH_NO_GEARBOXES_SELECTED: "Musisz wybrać rodzaj skrzynki biegów",
  PLANNER_PATH_NO_TYPES_SELECTED: "Musisz wybrać przynajmniej jeden rodzaj pojazdu aby wytyczyć trasę",
  PLANNER_PATH_NETWORK_ERROR:
    "Błąd pobierania danych, sprawdź czy masz połaczenie z internetem lub spróbuj ponownie za chwilę",
  PLANNER_PATH_NOT_FOUND:
    "Nie udało się wyznaczyć trasy do wskazanej lokalizacji z zastosowanymi filtrami, użyj innych i spróbuj ponownie",
  PLANNER_GEOCODE_NETWORK_FAILED_ERROR:
    "Nie można geokodować Twojej lokalizacji, sprawdź uprawnienia aplikacji do lokalizacji oraz połączenie z internetem",
  PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE:
    "Adres dla którego chcesz wyznaczyć trasę wykracza poza obszar działania  planera podróży",
  PLANNER_LOCATION_TOO_OFTEN_ERROR:
    "Wygląda na to, że zbyt często próbujesz wprowadzić adres. Odczekaj 2 minuty i spróbuj ponownie.",
  PLANNER_LOCATION_ERROR:
    "Planer podróży działa tylko w Morviku oraz w miejscowościach Brzezinki Morwickie, Kamionna, Gać Leśna, Sołtysówka i Żurawie Pole.",

  // Parking places for disabled drivers and the way there
  PARKING_PLACES_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  PARKING_THINGSBOARD_NETWORK_UKNOWN_ERROR:
    "Błąd pobierania danych, sprawdź czy masz połaczenie z internetem lub spróbuj ponownie za chwilę",
  PARKING_THINGSBOARD_NETWORK_FAILED_ERROR:
    "Błąd pobierania danych, sprawdź czy masz połaczenie z internetem lub spróbuj ponownie za chwilę.",
  PARKING_THINGSBOARD_GEOCODE_NETWORK_UKNOWN_ERROR:
    "Nieznany błąd podczas odczytywania lokalizacji, sprawdź uprawnienia aplikacji do lokalizacji oraz połączenie z internetem",
  PARKING_THINGSBOARD_GEOCODE_NETWORK_FAILED_ERROR:
    "Nie można geokodować Twojej lokalizacji, sprawdź uprawnienia aplikacji do lokalizacji oraz połączenie z internetem",
  PARKING_THINGSBOARD_LOCATION_ERROR:
    "Nawigacja w aplikacji działa tylko na terenie miasta Morvik i okolicznych miejscowości. Aby dojechać z innego miejsca, użyj nawigacji w telefonie.",
  PARKING_THINGSBOARD_NAVIGATOR_MESSAGES_TITLE: "Tryb nawigacji",
  PARKING_THINGSBOARD_NAVIGATOR_TOO_CLOSE:
    "Wskazane miejsce postojowe znajduje się zbyt blisko Twojej bieżącej lokalizacji.",
  PARKING_THINGSBOARD_NAVIGATOR_NO_ROUTE: "Nie udało się wyznaczyć trasy.",
  PARKING_THINGSBOARD_NAVIGATOR_LIMIT: "Wystąpił błąd podczas wyznaczania trasy.",
  PARKING_THINGSBOARD_NAVIGATOR_NO_ROUTE_CANCEL:
    "Nie udało się wyznaczyć nowej trasy, Nawigacja została zakończona.",
  PARKING_THINGSBOARD_NAVIGATOR_LIMIT_CANCEL:
    "Wystąpił błąd podczas wyznaczania trasy. Nawigacja została zakończona",
  PARKING_THINGSBOARD_NAVIGATOR_REACHED: "Dotarłeś do punktu docelowego.",
  PARKING_THINGSBOARD_NAVIGATOR_AWAY_CONTINUOUSLY:
    "Zbaczałeś z trasy zbyt często, nawigacja do punktu docelowego została zakończona.",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_BUSY_SURE:
    "Wszystkie wolne miejsca zostały zajęte, czy chcesz kontynuować nawigację do wskazanego parkingu?.",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_NEXT:
    "Wskazane miejsce zostało zajęte, czy wyznaczyć trasę do najbliższego wolnego?.",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_BUSY_CANCEL:
    "Wszystkie wolne miejsca postojowe objęte monitoringiem zostały zajęte. Zakończyć nawigację?.",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_CANCEL: "Przerwać nawigację do wybranego miejsca postojowego?.",

  // Bathing sites and weather
  POOLS_LISTS_NETWORK_UKNOWN_ERROR:
    "Wystąpił błąd podczas pobierania listy kąpielisk, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  POOLS_LISTS_NETWORK_FAILED_ERROR:
    "Wystąpił błąd podczas pobierania listy kąpielisk, sprawdź połączenie z internetem lub spróbuj ponownie za chwilę",
  POOLS_LOCATION_UNKNOWN: "Lokalizacja kąpieliska nie została wskazana",
  POOLS_MAP_SERVICE_LOCATION_ERROR:
    "Brak dostępu do lokalizacji. Aby kontynuować, włącz usługę lokalizacji urządzenia na telefonie.",
  WEATHER_NETWORK_FAILED_ERROR: "Nie można wczytać danych pogodowych, sprawdź połączenie z internetem",
} as const;
