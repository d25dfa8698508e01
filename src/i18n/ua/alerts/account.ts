import type { account as polish } from "../../pl/alerts/account";
import type { SameShape } from "../../shape";

export const account: SameShape<typeof polish> = {
  PROFILE_NETWORK_UKNNOWN_ERROR:
    "Невідома помилка мережі під час завантаження профілю. Перевірте з'єднання з інтернетом.",
  PROFILE_NETWORK_FAILED_ERROR: "Не вдалося завантажити профіль. Перевірте з'єднання з інтернетом.",

  PROFILE_CHANGE_SUCCESS: "Персональні дані змінено",
  PROFILE_CHANGE_NETWORK_FAILED_ERROR:
    "Не вдалося зберегти персональні дані. Перевірте з'єднання з інтернетом.",
  PROFILE_PASSWORD_CHANGE_SUCCESS: "Пароль оновлено",
  PROFILE_PASSWORD_CHANGE_NETWORK_FAILED_ERROR:
    "Не вдалося оновити пароль. Перевірте з'єднання з інтернетом.",
  PROFILE_INTERESTS_NETWORK_UKNNOWN_ERROR:
    "Під час завантаження інтересів сталася помилка. Перевірте з'єднання з інтернетом.",
  PROFILE_INTERESTS_NETWORK_FAILED_ERROR:
    "Не вдалося завантажити інтереси. Перевірте з'єднання з інтернетом.",
  PROFILE_INTERESTS_SAVE_AGREEMENTS_ERROR: "Потрібно прийняти умови.",
  PROFILE_INTERESTS_SAVE_SUCCESS: "Ваші інтереси оновлено",
  PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_UKNNOWN_ERROR:
    "Під час збереження інтересів сталася помилка. Перевірте з'єднання з інтернетом.",
  PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_FAILED_ERROR:
    "Не вдалося зберегти інтереси. Перевірте з'єднання з інтернетом.",

  LOGIN_NETWORK_UKNOWN_ERROR_TITLE: "Помилка входу",
  LOGIN_NETWORK_UKNOWN_ERROR:
    "Під час входу сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  LOGIN_NETWORK_FAILED_ERROR_TITLE: "Помилка входу",
  LOGIN_NETWORK_FAILED_ERROR:
    "Під час входу сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",

  PASSWORD_RESET_REQUEST_SUCCESS:
    "На вашу електронну пошту ми надіслали лист із подальшими інструкціями, він може бути в папці «Спам»",
  PASSWORD_RESET_SUCCESS_TITLE: "Інформація",
  PASSWORD_RESET_SUCCESS: "Ваш пароль успішно змінено.",
  PASSWORD_RESET_SUCCESS_LOGOUT: "Зараз ви вийдете з облікового запису.",
  PASSWORD_RESET_ERROR_TITLE: "Помилка",
  PASSWORD_RESET_NETWORK_UKNOWN_ERROR:
    "Під час скидання пароля сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  PASSWORD_RESET_NETWORK_FAILED_ERROR: "Не вдалося скинути пароль. Перевірте з'єднання з інтернетом.",

  BIOMETRICS_SCAN_MESSAGE: "Підтвердьте свою особу за допомогою біометрії",
  BIOMETRICS_LOGOUT_QUESTION_TITLE: "Ви впевнені?",
  BIOMETRICS_LOGOUT_QUESTION:
    "Користуватися додатком без біометричної перевірки неможливо. Бажаєте вийти з облікового запису?",
  PIN_REFUSED_TITLE: "Не вдалося зберегти новий PIN-код",
  PIN_SAVE_NETWORK_FAILED_ERROR: "Не вдалося зберегти новий PIN-код. Перевірте з'єднання з інтернетом.",
  PIN_LOGOUT_QUESTION_TITLE: "Ви впевнені?",
  PIN_LOGOUT_QUESTION:
    "Користуватися додатком без перевірки PIN-коду неможливо. Бажаєте вийти з облікового запису?",
  PIN_MORE_OPTIONS_AVAILABLE:
    "Щоб користуватися біометричним входом, додайте відбиток пальця або скан обличчя в налаштуваннях телефона",
  BIOMETRICS_NOT_SUPPORTED_TITLE: "Повідомлення",
  BIOMETRICS_NOT_SUPPORTED: "Ваш пристрій не підтримує біометричної автентифікації",
  PIN_MORE_OPTIONS_SKIP_WARN_TITLE: "Повідомлення",
  PIN_MORE_OPTIONS_SKIP_WARN:
    "Ви впевнені, що не хочете користуватися додатковими, швидшими способами входу?",
  PIN_BIO_PASSWORD_RESET_NETWORK_UKNOWN_ERROR:
    "Під час скидання пароля сталася помилка. Перевірте з'єднання з інтернетом.",
  PIN_BIO_PASSWORD_RESET_NETWORK_FAILED_ERROR: "Не вдалося скинути пароль. Перевірте з'єднання з інтернетом.",

  PASSWORD_MAY_HAVE_CHANGED:
    "Сервер не підтвердив зміну пароля. Якщо попередній пароль не діє, скористайтеся новим.",
  REGISTRATION_MODE_ERROR_TITLE: "Помилка",
  REGISTRATION_MODE_ERROR: "Щоб продовжити, виберіть тип облікового запису",
  REGISTRATION_PESEL_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження номера PESEL сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_PESEL_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити номер PESEL. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_EMAIL_PASSWORD_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження адреси електронної пошти та пароля сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_EMAIL_PASSWORD_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити адресу електронної пошти та пароль. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_PHONE_NETWORK_UKNOWN_ERROR:
    "Під час підтвердження номера телефону сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_PHONE_NETWORK_FAILED_ERROR:
    "Не вдалося підтвердити номер телефону. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_MAY_EXIST_TITLE: "Можливо, ви вже маєте обліковий запис",
  REGISTRATION_MAY_EXIST:
    "Сервер не підтвердив попередню реєстрацію, але обліковий запис міг уже з'явитися. Спробувати увійти?",
  REGISTRATION_AGREEMENTS_ERROR_TITLE: "Помилка",
  REGISTRATION_AGREEMENTS_ERROR:
    "Щоб продовжити, потрібно прийняти правила та дати згоду на обробку персональних даних",
  REGISTRATION_INTERESTS_ERROR: "Щоб вибрати інтереси, позначте також згоду на отримання інформації.",
  REGISTRATION_FORM_ERROR_TITLE: "Помилка",
  REGISTRATION_FORM_ERROR: "У формі є помилки. Переконайтеся, що всі поля заповнено правильно.",
  REGISTRATION_NETWORK_UKNOWN_ERROR_TITLE: "Помилка",
  REGISTRATION_NETWORK_UKNOWN_ERROR:
    "Під час реєстрації сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_NETWORK_FAILED_ERROR_TITLE: "Помилка",
  REGISTRATION_NETWORK_FAILED_ERROR:
    "Під час реєстрації сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_FAMILY_NETWORK_UKNOWN_ERROR_TITLE: "Помилка",
  REGISTRATION_FAMILY_NETWORK_UKNOWN_ERROR:
    "Під час реєстрації членів сім'ї сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  REGISTRATION_FAMILY_NETWORK_FAILED_ERROR_TITLE: "Помилка",
  REGISTRATION_FAMILY_NETWORK_FAILED_ERROR:
    "Під час реєстрації членів сім'ї сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
};
