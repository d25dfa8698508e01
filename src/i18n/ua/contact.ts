import { city } from "../city";
import type { contact as polish } from "../pl/contact";
import type { SameShape } from "../shape";

export const contact: SameShape<typeof polish> = {
  errors: {
    no_email: "Ви не ввели адресу електронної пошти",
    no_topic: "Ви не ввели тему",
    no_text: "Ви не ввели повідомлення",
    text_too_short: "Повідомлення має містити щонайменше 10 символів",
  },
  title: "Зв'яжіться з нами",
  address1: "Контактний центр Морвіка",
  address2: city.contactAddress,
  email: "Електронна пошта",
  topic: "Тема",
  text: "Повідомлення",
};
