import type { children as polish } from "../pl/children";
import type { SameShape } from "../shape";

export const children: SameShape<typeof polish> = {
  absences: "Пропуски",
  permissions: "Дозволи",
  payments: "Відвідування та оплата",
  no_children: "Не знайдено дітей,\nзаписаних до садка",
  title: "Дитячий садок",
  children: "Діти",
  family_only: "Розділ доступний лише власнику\nсімейного облікового запису",
  absence_judged: "Пропуски\nз поважної причини",
  absence_unjudged: "Пропуски\nбез поважної причини",
  add_remove_absence: "ПОЗНАЧИТИ ПРОПУСКИ",
  name: "Ім'я",
  lastname: "Прізвище",
  pesel: "PESEL",
  cardnum: "Номер картки",
  confirmation1:
    "Заявляю, що маю право передати персональні дані особи, вказаної у формі, щоб дозволити їй забирати дітей із садка.",
  confirmation2:
    "Заявляю, що особу, вказану у формі, поінформовано про мету й обсяг обробки її персональних даних мерією Морвіка та її підрозділами у зв'язку з наданням послуги.",
  add: "ДОДАТИ",
  card_states: ["Очікує", "Надано", "Відхилено"],
  remove: "Видалити",
  add_person: "Надати дозвіл особі",
  errors: {
    no_name: "Введіть ім'я.",
    no_lastname: "Введіть прізвище.",
    no_pesel: "Введіть PESEL.",
    no_cardnum: "Введіть номер картки.",
  },
  add_person1: "Дані особи, яка забиратиме дитину",
  pickup_permissions: "Дозволи забирати дітей із садка",
  payments1: "ОПЛАТА",
  for_feed: "Плата за харчування",
  for_add_hours: "Плата за додаткові години",
  visits_and_payments: "Відвідування та оплата",
  no_payments: "На вибраний день немає відвідувань і нарахувань",
};
