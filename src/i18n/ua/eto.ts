import type { eto as polish } from "../pl/eto";
import type { SameShape } from "../shape";

export const eto: SameShape<typeof polish> = {
  title: "VUV",
  send: "Надіслати",
  email: "Електронна пошта",
  provide_email: "Укажіть адресу, на яку надіслати посилання на оголошення",
  change: {
    title: "Реєстр змін",
    service: "Хто оприлюднив",
    morvik: "Мерія Морвіка",
    responsible: "Хто відповідає за зміст",
    provider: "Хто вніс інформацію",
    last_mod: "Хто востаннє змінив",
    initial: "Дата створення інформації",
    publicity: "Дата оприлюднення інформації",
    last_act: "Останнє оновлення",
    history: "Історія змін",
    date: "Дата оновлення",
    action: "Дія",
    person: "Особа",
  },
  attachments: "Вкладення",
  add_info: "Додаткова інформація",
  filling_nr: "Оголошення №",
  date_public: "Період публікації",
  from: "Від",
  to: "До",
  empty_cat: "У цій категорії немає оголошень",
  errors: {
    no_email1: "Ви не ввели адресу електронної пошти.",
    no_email: "Введіть правильну адресу електронної пошти.",
  },
  subcats: "підкатегорій",
  subcat: "підкатегорія",
  subcats1: "підкатегорії",
  count: "кількість",
};
