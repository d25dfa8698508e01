import type { transportAndWeather as polish } from "../../pl/alerts/transport-and-weather";
import type { SameShape } from "../../shape";

export const transportAndWeather: SameShape<typeof polish> = {
  BUS_STOPS_SERVICE_LOCATION_ERROR:
    "Немає доступу до вашого місцезнаходження. Щоб продовжити, увімкніть геолокацію на телефоні.",
  BUS_STOPS_STOPS_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження списку зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOPS_NETWORK_FAILED_ERROR:
    "Під час завантаження списку зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOP_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження списку зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOP_NETWORK_FAILED_ERROR:
    "Під час завантаження списку зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOP_TIMES_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження списку зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOP_TIMES_NETWORK_FAILED_ERROR:
    "Під час завантаження списку зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_ROUTES_LIST_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження списку від'їздів сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_ROUTES_LIST_NETWORK_FAILED_ERROR:
    "Під час завантаження списку від'їздів сталася помилка мережі. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_ROUTE_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження маршруту сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_ROUTE_NETWORK_FAILED_ERROR:
    "Під час завантаження маршруту сталася помилка мережі. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_ROUTES_ON_STOP_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження повного списку від'їздів із вибраної зупинки сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_ROUTES_ON_STOP_NETWORK_FAILED_ERROR:
    "Під час завантаження повного списку від'їздів із вибраної зупинки сталася помилка мережі. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOPS_GROUP_NETWORK_UNKNOWN_ERROR:
    "Під час завантаження груп зупинок сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_STOPS_GROUP_NETWORK_FAILED_ERROR:
    "Під час завантаження груп зупинок сталася помилка мережі. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_SEARCH_STOPS_NETWORK_UNKNOWN_ERROR:
    "Під час пошуку зупинки сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_SEARCH_STOPS_NETWORK_FAILED_ERROR:
    "Під час пошуку зупинки сталася помилка мережі. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_SEARCH_ROUTES_NETWORK_UNKNOWN_ERROR:
    "Під час пошуку маршрутів сталася помилка. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_SEARCH_ROUTES_NETWORK_FAILED_ERROR:
    "Під час пошуку маршрутів сталася помилка мережі. Перевірте з'єднання з інтернетом.",
  BUS_STOPS_FAVORITES_LIMIT_REACHED: "До улюблених можна додати не більше ніж 10 зупинок",
  BUS_STOPS_NO_FAVORITES: "У вас ще немає улюблених зупинок",

  TRANSPORT_CARS_SERVICE_LOCATION_ERROR:
    "Немає доступу до вашого місцезнаходження. Щоб продовжити, увімкніть геолокацію на телефоні.",
  TRANSPORT_CARS_NETWORK_UKNOWN_ERROR:
    "Не вдалося отримати дані. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  TRANSPORT_CARS_NETWORK_FAILED_ERROR:
    "Не вдалося отримати дані. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",

  PLANNER_TIME_ERROR: "Неправильний час",
  PLANNER_PATH_NO_ENGINES_SELECTED: "Виберіть тип двигуна",
  PLANNER_PATH_NO_PROVIDERS_SELECTED: "Виберіть принаймні один засіб транспорту.",
  PLANNER_PATH_NO_GEARBOXES_SELECTED: "Виберіть тип коробки передач",
  PLANNER_PATH_NO_TYPES_SELECTED: "Щоб прокласти маршрут, виберіть принаймні один вид транспорту",
  PLANNER_PATH_NETWORK_ERROR:
    "Не вдалося отримати дані. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  PLANNER_PATH_NOT_FOUND:
    "Не вдалося прокласти маршрут до вказаного місця із застосованими фільтрами, виберіть інші та спробуйте ще раз",
  PLANNER_GEOCODE_NETWORK_FAILED_ERROR:
    "Не вдалося визначити координати вашого місцезнаходження. Перевірте доступ додатка до геолокації та з'єднання з інтернетом.",
  PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE:
    "Адреса, до якої ви хочете прокласти маршрут, розташована поза зоною роботи планувальника поїздок",
  PLANNER_LOCATION_TOO_OFTEN_ERROR:
    "Схоже, ви надто часто намагаєтеся ввести адресу. Зачекайте 2 хвилини та спробуйте ще раз.",
  PLANNER_LOCATION_ERROR:
    "Планувальник поїздок працює лише в місті Морвік і в населених пунктах Brzezinki Morwickie, Kamionna, Gać Leśna, Sołtysówka та Żurawie Pole.",

  PARKING_PLACES_SERVICE_LOCATION_ERROR:
    "Немає доступу до вашого місцезнаходження. Щоб продовжити, увімкніть геолокацію на телефоні.",
  PARKING_THINGSBOARD_NETWORK_UKNOWN_ERROR:
    "Не вдалося отримати дані. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  PARKING_THINGSBOARD_NETWORK_FAILED_ERROR:
    "Не вдалося отримати дані. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  PARKING_THINGSBOARD_GEOCODE_NETWORK_UKNOWN_ERROR:
    "Невідома помилка під час визначення місцезнаходження. Перевірте доступ додатка до геолокації та з'єднання з інтернетом.",
  PARKING_THINGSBOARD_GEOCODE_NETWORK_FAILED_ERROR:
    "Не вдалося визначити координати вашого місцезнаходження. Перевірте доступ додатка до геолокації та з'єднання з інтернетом.",
  PARKING_THINGSBOARD_LOCATION_ERROR:
    "Навігація в додатку працює лише в місті Морвік і навколишніх населених пунктах. Щоб доїхати з іншого місця, скористайтеся навігацією телефона.",
  PARKING_THINGSBOARD_NAVIGATOR_MESSAGES_TITLE: "Режим навігації",
  PARKING_THINGSBOARD_NAVIGATOR_TOO_CLOSE:
    "Вибране паркомісце розташоване надто близько до вашого поточного місцезнаходження.",
  PARKING_THINGSBOARD_NAVIGATOR_NO_ROUTE: "Не вдалося прокласти маршрут.",
  PARKING_THINGSBOARD_NAVIGATOR_LIMIT: "Під час прокладання маршруту сталася помилка.",
  PARKING_THINGSBOARD_NAVIGATOR_NO_ROUTE_CANCEL: "Не вдалося прокласти новий маршрут. Навігацію завершено.",
  PARKING_THINGSBOARD_NAVIGATOR_LIMIT_CANCEL:
    "Під час прокладання маршруту сталася помилка. Навігацію завершено",
  PARKING_THINGSBOARD_NAVIGATOR_REACHED: "Ви прибули до місця призначення.",
  PARKING_THINGSBOARD_NAVIGATOR_AWAY_CONTINUOUSLY:
    "Ви надто часто відхилялися від маршруту, навігацію до місця призначення завершено.",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_BUSY_SURE:
    "Усі вільні місця зайняті. Продовжити навігацію до вибраної стоянки?",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_NEXT:
    "Вибране місце зайняли. Прокласти маршрут до найближчого вільного?",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_BUSY_CANCEL:
    "Усі паркомісця, за якими ведеться моніторинг, зайняті. Завершити навігацію?",
  PARKING_THINGSBOARD_NAVIGATOR_QUESTION_CANCEL: "Перервати навігацію до вибраного паркомісця?",

  POOLS_LISTS_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку місць для купання сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  POOLS_LISTS_NETWORK_FAILED_ERROR:
    "Під час завантаження списку місць для купання сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  POOLS_LOCATION_UNKNOWN: "Розташування місця для купання не вказано",
  POOLS_MAP_SERVICE_LOCATION_ERROR:
    "Немає доступу до вашого місцезнаходження. Щоб продовжити, увімкніть геолокацію на телефоні.",
  WEATHER_NETWORK_FAILED_ERROR: "Не вдалося завантажити дані про погоду. Перевірте з'єднання з інтернетом.",
};
