import type { kindergartenAndBooking as polish } from "../../pl/alerts/kindergarten-and-booking";
import type { SameShape } from "../../shape";

export const kindergartenAndBooking: SameShape<typeof polish> = {
  KINDERGARDEN_ABSENCE_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження пропусків дитини сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_ABSENCE_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити пропуски дитини. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_ABSENCE_NO_PERMISSIONS: "У вас немає прав доступу",
  KINDERGARDEN_ABSENCE_SAVE_QUESTION_TITLE: "Ви впевнені?",
  KINDERGARDEN_ABSENCE_SAVE_QUESTION: "Справді позначити або скасувати відсутність цього дня?",
  KINDERGARDEN_ABSENCE_TOGGLE_FAILED:
    "Не вдалося змінити позначку про відсутність. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",

  KINDERGARDEN_PERMISSIONS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження списку дозволів сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_PERMISSIONS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список дозволів. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_PERMISSIONS_NO_PERMISSIONS: "У вас немає прав доступу",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_TITLE: "Ви впевнені?",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION: "Справді відкликати дозвіл цієї особи забирати дитину?",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_BUTTON: "ВІДКЛИКАТИ",
  KINDERGARDEN_PERMISSIONS_REMOVE_SUCCESS: "Дозвіл забирати дитину відкликано.",
  KINDERGARDEN_PERMISSIONS_REMOVE_NETWORK_UKNNOWN_ERROR:
    "Під час відкликання дозволу сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_PERMISSIONS_REMOVE_NETWORK_FAILED_ERROR:
    "Не вдалося відкликати дозвіл. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_PERMISSIONS_ADD_AGREEMENTS_ERROR: "Щоб продовжити, потрібно підтвердити обидві заяви",
  KINDERGARDEN_PERMISSIONS_ADD_SUCCESS_TITLE: "ДЯКУЄМО!",
  KINDERGARDEN_PERMISSIONS_ADD_SUCCESS:
    "Заяву на дозвіл для вказаної особи надіслано до садка. Дозвіл почне діяти, коли його схвалить працівник закладу",
  KINDERGARDEN_PERMISSIONS_ADD_NETWORK_UKNNOWN_ERROR:
    "Під час надсилання заяви на дозвіл сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_PERMISSIONS_ADD_NETWORK_FAILED_ERROR:
    "Не вдалося надіслати заяву на дозвіл. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",

  KINDERGARDEN_PAYMENTS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження даних про відвідування та оплату сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  KINDERGARDEN_PAYMENTS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити дані про відвідування та оплату. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",

  RESERVATION_MAY_HAVE_ARRIVED:
    "Сервер не підтвердив бронювання. Надіслані дані могли все одно дійти. Якщо ви зараз забронюєте ще раз, у вас може бути два візити.",
  RESERVATION_POINT_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку місць прийому сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_POINT_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список місць прийому. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_POINT_ERROR: "Виберіть місце прийому",
  RESERVATION_CATEGORY_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку черг сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_CATEGORY_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список черг. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_CATEGORY_ERROR: "Виберіть чергу, до якої хочете записатися",
  RESERVATION_SUBCATEGORY_NETWORK_UKNOWN_ERROR:
    "Під час завантаження видів справ сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_SUBCATEGORY_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити види справ. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_SUBCATEGORY_ERROR: "Виберіть вид справи",
  RESERVATION_DAYS_NETWORK_UKNOWN_ERROR:
    "Під час завантаження вільних дат і годин сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_DAYS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити вільні дати й години. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_HOUR_ERROR: "Виберіть день і годину прийому",
  RESERVATION_AGREEMENTS_ERROR: "Щоб продовжити, потрібно дати згоду на обробку персональних даних",
  RESERVATION_NETWORK_UKNOWN_ERROR:
    "Під час запису на прийом сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  RESERVATION_NETWORK_FAILED_ERROR:
    "Під час запису на прийом сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
};
