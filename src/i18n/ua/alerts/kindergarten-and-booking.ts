import type { kindergartenAndBooking as polish } from "../../pl/alerts/kindergarten-and-booking";
import type { SameShape } from "../../shape";

export const kindergartenAndBooking: SameShape<typeof polish> = {
  KINDERGARDEN_ABSENCE_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження відсутностей дитини сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_ABSENCE_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити відсутності дитини, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_ABSENCE_NO_PERMISSIONS: "У вас немає прав доступу",
  KINDERGARDEN_ABSENCE_SAVE_QUESTION_TITLE: "Ви впевнені?",
  KINDERGARDEN_ABSENCE_SAVE_QUESTION: "Справді позначити або скасувати відсутність цього дня?",
  KINDERGARDEN_ABSENCE_TOGGLE_FAILED:
    "Не вдалося змінити відсутність дитини, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",

  KINDERGARDEN_PERMISSIONS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження списку довіреностей сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_PERMISSIONS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список довіреностей, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_PERMISSIONS_NO_PERMISSIONS: "У вас немає прав доступу",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_TITLE: "Ви впевнені?",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION: "Справді відкликати довіреність цієї особи забирати дитину?",
  KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_BUTTON: "ВІДКЛИКАТИ",
  KINDERGARDEN_PERMISSIONS_REMOVE_SUCCESS: "Вибрану довіреність забирати дитину відкликано.",
  KINDERGARDEN_PERMISSIONS_REMOVE_NETWORK_UKNNOWN_ERROR:
    "Під час відкликання довіреності сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_PERMISSIONS_REMOVE_NETWORK_FAILED_ERROR:
    "Не вдалося відкликати довіреність, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_PERMISSIONS_ADD_AGREEMENTS_ERROR: "Щоб продовжити, потрібно підтвердити обидві заяви",
  KINDERGARDEN_PERMISSIONS_ADD_SUCCESS_TITLE: "ДЯКУЄМО!",
  KINDERGARDEN_PERMISSIONS_ADD_SUCCESS:
    "Заяву на довіреність для вказаної особи надіслано до садка. Довіреність почне діяти, коли її схвалить працівник закладу",
  KINDERGARDEN_PERMISSIONS_ADD_NETWORK_UKNNOWN_ERROR:
    "Під час надсилання заяви на довіреність сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_PERMISSIONS_ADD_NETWORK_FAILED_ERROR:
    "Не вдалося надіслати заяву на довіреність, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",

  KINDERGARDEN_PAYMENTS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження даних про відвідування та оплату сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  KINDERGARDEN_PAYMENTS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити дані про відвідування та оплату, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",

  RESERVATION_POINT_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку місць прийому сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_POINT_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список місць прийому, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_POINT_ERROR: "Виберіть місце прийому",
  RESERVATION_CATEGORY_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку черг сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_CATEGORY_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список черг, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_CATEGORY_ERROR: "Виберіть чергу, до якої хочете записатися",
  RESERVATION_SUBCATEGORY_NETWORK_UKNOWN_ERROR:
    "Під час завантаження видів справ сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_SUBCATEGORY_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити види справ, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_SUBCATEGORY_ERROR: "Виберіть вид справи",
  RESERVATION_DAYS_NETWORK_UKNOWN_ERROR:
    "Під час завантаження вільних дат і годин сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_DAYS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити вільні дати й години, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_HOUR_ERROR: "Виберіть день і годину прийому",
  RESERVATION_AGREEMENTS_ERROR: "Щоб продовжити, потрібно дати згоду на обробку персональних даних",
  RESERVATION_NETWORK_UKNOWN_ERROR:
    "Під час запису на прийом сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
  RESERVATION_NETWORK_FAILED_ERROR:
    "Під час запису на прийом сталася помилка, перевірте з'єднання з інтернетом або спробуйте трохи пізніше",
};
