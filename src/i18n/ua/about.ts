import type { about as polish } from "../pl/about";
import type { SameShape } from "../shape";

export const about: SameShape<typeof polish> = {
  about: {
    title: "Про додаток",
    about_us: "Про нас",
    regulations: "Правила",
    tutorial: "Посібник",
    intro: "Знайомство з додатком",
    update: "Перевірити оновлення",
    accessibility: "Декларація доступності",
    call_us: "Подзвонити нам",
    submit_report: "Проблема або\nпропозиція",
    version: "Версія додатка",
  },
  regulations: {
    title: "Правила",
    card: "Картка мешканця",
    assistant: "Zivaveve Zorovevizo",
    trees: "Посади дерево",
  },
  update: {
    title: "Перевірити оновлення",
    is_actual: "У вас найновіша версія",
    no_newer_versions: "Новішої версії додатка Морвік наразі немає",
    actualize: "Оновіть додаток",
    new_version: "З'явилася нова версія додатка Морвік.\nЗавантажте оновлення з",
    get_update: "ЗАВАНТАЖИТИ ОНОВЛЕННЯ",
    not_now: "НЕ ЗАРАЗ",
  },
  report: {
    title: "Проблема або пропозиція",
    type: "Вид звернення",
    error: "Помилка",
    advice: "Пропозиція",
    option: "Чого стосується",
    options1: [
      "Картка мешканця",
      "Zivaveve Zorovevizo",
      "Е-щоденник",
      "Дитячий садок",
      "Запис на прийом",
      "Інше",
    ],
    priority: "Пріоритет",
    options2: ["Критичний", "Важливий", "Незначний", "Не знаю"],
    email: "Електронна пошта",
    descr: "Опис",
    add_pic: "Додати знімок або запис екрана",
    send: "НАДІСЛАТИ ЗВЕРНЕННЯ",
    sent_problem:
      "Дякуємо, що повідомили про проблему.\nМи все перевіримо та постараємося\nякнайшвидше її усунути.",
    sent_advice: "Дякуємо за пропозицію щодо змін у додатку.",
    errors: {
      no_email: "Ви не ввели адресу електронної пошти",
      no_contents: "Ви не ввели повідомлення",
      contents_too_short: "Опис має містити щонайменше 10 символів",
    },
  },
};
