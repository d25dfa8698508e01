import type { cards as polish } from "../../pl/alerts/cards";
import type { SameShape } from "../../shape";
import { cards as section } from "../cards";

export const cards: SameShape<typeof polish> = {
  CARDS_MAP_SERVICE_LOCATION_ERROR:
    "Немає доступу до вашого місцезнаходження. Щоб продовжити, увімкніть геолокацію на телефоні.",
  CARDS_PARTNER_LOCATION_UNKNOWN: "Місцезнаходження партнера не вказано",
  CARDS_PARTNER_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження даних партнера сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити дані партнера. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNERS_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку партнерів сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNERS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список партнерів. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNERS_FOR_MAP_NETWORK_UKNOWN_ERROR:
    "Під час завантаження карти партнерів сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNERS_FOR_MAP_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити карту партнерів. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_DISCOUNTS_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку знижок сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_DISCOUNTS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список знижок. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_DISCOUNT_COUPON_NETWORK_UKNOWN_ERROR:
    "Під час перевірки наявності купона сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_DISCOUNT_COUPON_NETWORK_FAILED_ERROR:
    "Не вдалося перевірити наявність купона. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_DISCOUNT_COUPON_RECEIVE_NETWORK_UKNOWN_ERROR:
    "Під час отримання купона сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PARTNER_DISCOUNT_COUPON_RECEIVE_NETWORK_FAILED_ERROR:
    "Не вдалося отримати купон. Перевірте з'єднання з інтернетом.",

  CARDS_TICKET_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження квитка сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_TICKET_NETWORK_FAILED_ERROR: "Не вдалося завантажити квиток. Перевірте з'єднання з інтернетом.",

  CARDS_SUNDAY_NO_DATA: section.sunday_subscr.errors.no_data,

  CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження карток членів сім'ї сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити картки членів сім'ї. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_PROFILE_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження даних члена сім'ї сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_PROFILE_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити дані члена сім'ї. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_DETACH_QUESTION_TITLE: "Ви впевнені?",
  CARDS_FAMILY_DETACH_QUESTION: "Справді від'єднати цю особу від сімейного облікового запису?",
  CARDS_FAMILY_DETACH_SUCCESS: "Особу від'єднано від сімейного облікового запису",
  CARDS_FAMILY_DETACH_NETWORK_UKNNOWN_ERROR:
    "Під час від'єднання члена сім'ї сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_DETACH_NETWORK_FAILED_ERROR:
    "Не вдалося від'єднати члена сім'ї. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_INVITATION_CANCEL_QUESTION_TITLE: "Ви впевнені?",
  CARDS_FAMILY_INVITATION_CANCEL_QUESTION: "Справді скасувати запрошення?",
  CARDS_FAMILY_INVITATION_CANCEL_SUCCESS: "Запрошення скасовано",
  CARDS_FAMILY_INVITATION_CANCEL_NETWORK_UKNNOWN_ERROR:
    "Під час скасування запрошення сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_INVITATION_CANCEL_NETWORK_FAILED_ERROR:
    "Не вдалося скасувати запрошення. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_INVITATION_RESEND_SUCCESS: "Запрошення надіслано ще раз",
  CARDS_FAMILY_INVITATION_RESEND_NETWORK_UKNNOWN_ERROR:
    "Під час повторного надсилання запрошення сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_INVITATION_RESEND_NETWORK_FAILED_ERROR:
    "Не вдалося повторно надіслати запрошення. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_DETACH_YOURSELF_QUESTION_TITLE: "Ви впевнені?",
  CARDS_FAMILY_DETACH_YOURSELF_QUESTION:
    "Справді вийти із сімейного облікового запису? Ваш обліковий запис стане особистим.",
  CARDS_FAMILY_DETACH_YOURSELF_SUCCESS:
    "Ви вийшли із сімейного облікового запису. Тепер у вас особистий обліковий запис.",
  CARDS_FAMILY_DETACH_YOURSELF_FAILED:
    "Не вдалося вийти із сімейного облікового запису. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_REQUEST_CANCEL_QUESTION_TITLE: "Ви впевнені?",
  CARDS_FAMILY_REQUEST_CANCEL_QUESTION: "Справді визнати картку недійсною або скасувати заяву на неї?",
  CARDS_FAMILY_REQUEST_CANCEL_SUCCESS: "Картку визнано недійсною",
  CARDS_FAMILY_REQUEST_WITHDRAWN: "Заяву скасовано",
  CARDS_FAMILY_REQUEST_CANCEL_NETWORK_UKNNOWN_ERROR:
    "Під час визнання картки недійсною сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_REQUEST_CANCEL_NETWORK_FAILED_ERROR:
    "Не вдалося визнати картку недійсною. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_CHILD_ACC_CREATE_SUCCESS: "Обліковий запис дитини створено",
  CARDS_FAMILY_CHILD_ACC_CREATE_NETWORK_UKNNOWN_ERROR:
    "Під час створення облікового запису дитини сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_FAMILY_CHILD_ACC_CREATE_NETWORK_FAILED_ERROR:
    "Не вдалося створити обліковий запис дитини. Перевірте з'єднання з інтернетом.",

  CARDS_SUBMIT_PERSON_SELECT_MEMBER_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_SELECT_MEMBER_ERROR: "Виберіть, кого додати до сімейного облікового запису.",
  CARDS_SUBMIT_PERSON_ACCEPT_AGREEMENTS_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_ACCEPT_AGREEMENTS_ERROR:
    "Щоб продовжити, потрібно прийняти правила та дати згоду на обробку персональних даних",
  CARDS_SUBMIT_PERSON_EMAIL_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_EMAIL_ERROR: "Введіть правильну адресу електронної пошти.",
  CARDS_SUBMIT_PERSON_PESEL_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження номера PESEL сталася помилка. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_PESEL_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити номер PESEL. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_EMAIL_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження адреси електронної пошти сталася помилка. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_EMAIL_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити адресу електронної пошти. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_PHONE_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження номера телефону сталася помилка. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_PHONE_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити номер телефону. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_EMAIL_PHONE_PASSWORD_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження адреси електронної пошти, номера телефону та пароля сталася помилка",
  CARDS_SUBMIT_PERSON_EMAIL_PHONE_PASSWORD_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити адресу електронної пошти, номер телефону та пароль. Перевірте з'єднання з інтернетом і спробуйте ще раз.",
  CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR: "Під час додавання члена сім'ї сталася помилка",
  CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR:
    "Не вдалося додати члена сім'ї. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR:
    "Під час надсилання запрошення виникла проблема. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR:
    "Під час надсилання запрошення виникла проблема. Перевірте з'єднання з інтернетом.",

  CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження даних особи сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити дані особи. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_REQUEST_POINTS_NETWORK_UKNOWN_ERROR:
    "Під час завантаження списку пунктів обслуговування сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_REQUEST_POINTS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити список пунктів обслуговування. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_REQUEST_CARD_TITLE_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_REQUEST_CARD_TITLE_ERROR: "Невідома помилка.",
  CARDS_SUBMIT_REQUEST_POINT_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_REQUEST_POINT_ERROR: "Укажіть, де ви хочете отримати Картку мешканця.",
  CARDS_SUBMIT_REQUEST_REASON_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_REQUEST_REASON_ERROR:
    "Позначте один із документів, який ви пред'явите, отримуючи Картку мешканця.",
  CARDS_SUBMIT_REQUEST_PICTURE_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_REQUEST_PICTURE_ERROR: "Щоб виготовити Картку мешканця, потрібне фото.",
  CARDS_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR:
    "Під час подання заяви сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR_TITLE: "Помилка",
  CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR: "Не вдалося подати заяву. Перевірте з'єднання з інтернетом.",

  CARDS_PIT_REQUEST_STATUS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження статусу платника податків сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PIT_REQUEST_STATUS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити статус платника податків. Перевірте з'єднання з інтернетом.",
  CARDS_PIT_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR:
    "Під час надсилання заяви на перевірку сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PIT_SUBMIT_REQUEST_NETWORK_FAILED_ERROR:
    "Не вдалося надіслати заяву на перевірку. Перевірте з'єднання з інтернетом.",
  CARDS_PIT_CANCEL_REQUEST_NETWORK_UKNOWN_ERROR:
    "Під час скасування заяви на перевірку сталася помилка. Перевірте з'єднання з інтернетом.",
  CARDS_PIT_CANCEL_REQUEST_NETWORK_FAILED_ERROR:
    "Не вдалося скасувати заяву на перевірку. Перевірте з'єднання з інтернетом.",
};
