import type { app as polish } from "../../pl/alerts/app";
import type { SameShape } from "../../shape";

export const app: SameShape<typeof polish> = {
  TITLE_DEFAULT: "Увага!",
  TITLE_ERROR: "Помилка!",

  NO_NETWORK_ERROR: "Немає з'єднання з інтернетом",
  NETWORK_RETRY_TITLE: "Не вдалося завантажити дані.",
  NETWORK_RETRY: "Спробувати ще раз?",
  NETWORK_MAY_HAVE_ARRIVED:
    "Сервер не підтвердив отримання. Надіслані дані могли все ж дійти. Перевірте це, перш ніж надсилати їх ще раз.",
  NETWORK_IN_DOUBT:
    "Ще невідомо, чи ці дані дійшли, тому зараз їх не можна змінити. Щоб перевірити, натисніть кнопку внизу.",
  NETWORK_UNLOCK: "ЗМІНИТИ Й НАДІСЛАТИ ЗНОВУ",
  NETWORK_HAS_NOT_ARRIVED: "Надіслані раніше дані не дійшли. Ви можете змінити їх і надіслати ще раз.",

  APP_STARTUP_NETWORK_FAILED_ERROR: "Не вдалося завантажити дані додатка. Перевірте з'єднання з інтернетом.",
  UPDATE_AVAILABLE_QUESTION_TITLE: "Оновлення",
  UPDATE_AVAILABLE_QUESTION:
    "У магазині доступна нова версія додатка. Оновіть його, щоб користуватися найновішими функціями.",

  SERVICE_LOCATION_ERROR: "Службу геолокації вимкнено",
  PERMISSIONS_LOCATION_ERROR: "Ви не надали доступу до свого місцезнаходження",
  PERMISSIONS_CAMERA_ERROR_TITLE: "Немає дозволу",
  PERMISSIONS_CAMERA_ERROR: "Ви не надали додатку доступу до камери",
  PERMISSIONS_PHOTOS_ERROR: "Ви не надали додатку доступу до фотографій",
  UNREADABLE_PHOTO_ERROR: "Не вдалося прочитати це фото. Виберіть інше.",
  PERMISSIONS_NOTIFICATIONS_ERROR: "Не вдалося отримати ідентифікатор пристрою для push-сповіщень",

  NOTIFICATIONS_EMULATOR_ERROR: "На емулятор push-сповіщення не надходитимуть",
  NOTIFICATIONS_TOKEN_ERROR: "Не вдалося налаштувати push-сповіщення",

  LOGOUT_QUESTION_TITLE: "Ви впевнені?",
  LOGOUT_QUESTION: "Бажаєте вийти з облікового запису?",
  LOGOUT_SUCCESS: "Ви вийшли з облікового запису",
  LOGOUT_NETWORK_UKNNOWN_ERROR: "Невідома помилка мережі під час виходу з облікового запису",
  LOGOUT_NETWORK_FAILED_ERROR: "Не вдалося вийти з облікового запису. Перевірте з'єднання з інтернетом.",
  LOGOUT_WAITS: "Триває надсилання: %SENT%. Після цього ви вийдете з облікового запису.",
  LOGOUT_UNCONFIRMED_QUESTION: "Місто не підтвердило отримання: %SENT%. Усе одно вийти з облікового запису?",
  LOGOUT_UNCONFIRMED: "Місто не підтвердило отримання: %SENT%. Увійдіть, щоб перевірити це.",

  ONBOARDING_CLOSE_APP_QUESTION_TITLE: "Ви впевнені?",
  ONBOARDING_CLOSE_APP_QUESTION: "Закрити додаток?",

  AGREEMENTS_NETWORK_UKNNOWN_ERROR:
    "Невідома помилка мережі під час завантаження згод. Перевірте з'єднання з інтернетом.",
  AGREEMENTS_NETWORK_FAILED_ERROR: "Не вдалося завантажити надані згоди. Перевірте з'єднання з інтернетом.",

  CONTACT_SUCCESS_TITLE: "Готово",
  CONTACT_SUCCESS: "Ваше повідомлення надіслано",
  CONTACT_NETWORK_FAILED_ERROR_TITLE: "Помилка",
  CONTACT_NETWORK_FAILED_ERROR:
    "Під час надсилання повідомлення сталася помилка. Перевірте з'єднання з інтернетом або спробуйте трохи пізніше.",
  CONTACT_AGREEMENTS_ERROR: "Щоб продовжити, потрібно дати згоду на обробку персональних даних",

  BUGREPORT_WATCH_ERRORS_IN_FORM: "У формі є помилки. Виправте їх і спробуйте ще раз.",
  BUGREPORT_CANT_SEND: "Не вдалося надіслати звернення. Перевірте з'єднання з інтернетом.",

  HTML_RENDERER_LINK_OPEN_QUESTION_TITLE: "Відкрити посилання?",
  HTML_RENDERER_VIDEO_OPEN_QUESTION_TITLE: "Відтворити відео в додатку YouTube?",
  HTML_RENDERER_VIDEO_OPEN_QUESTION: " ",
  NO_VIDEO: "Відео недоступне",
};
