import type { wspiera as polish } from "../pl/wspiera";
import type { SameShape } from "../shape";

export const wspiera: SameShape<typeof polish> = {
  free_form_db: "База безкоштовної допомоги\nдля мешканців, які мають\nтруднощі в повсякденному житті",
  address: "Адреса",
  street: "вул.",
  phone: "Телефон",
  website: "Вебсайт",
  email: "Електронна пошта",
  map: "Карта",
  form: "Вид допомоги",
  for_whom: "Для кого",
  period: "Термін дії",
  datetime: "Дні та години",
  therms: "Умови отримання",
  waiting_time: "Орієнтовний час очікування",
  hints: "Поради",
  show_address: "АДРЕСА І КОНТАКТИ",
  title: "Морвік підтримує",
  morvik: "Морвік",
};
