import { aboutTexts } from "./about";
import { personalData } from "./agreements";
import { cardTexts } from "./card-texts";
import { shelterTexts } from "./shelter";
import { treeTexts } from "./trees";

const question = (question: string, answer: string) => ({ question, answer });

export const statics = {
  pl: {
    ...aboutTexts.pl,
    ...shelterTexts.pl,
    ...treeTexts.pl,
    ...cardTexts.pl,
    personal_data_app: personalData.pl,
    cards_faq_app: [question("Kto może dostać kartę?", "Każdy, kto mieszka i rozlicza podatek w Morviku.")],
  },
  ua: {
    ...aboutTexts.ua,
    ...shelterTexts.ua,
    ...treeTexts.ua,
    ...cardTexts.ua,
    personal_data_app: personalData.ua,
    cards_faq_app: [question("Хто може отримати картку?", "Кожен, хто живе і сплачує податки в Морвіку.")],
  },
};

export { agreements } from "./agreements";

export const cardStates = {
  pl: {
    0: "Brak wniosku",
    1: "Wniosek złożony",
    2: "W realizacji",
    3: "Gotowa do odbioru",
    4: "Wydana",
    5: "Wniosek odrzucony",
    6: "Karta unieważniona",
  },
  ua: {
    0: "Заяви немає",
    1: "Заяву подано",
    2: "Виготовляється",
    3: "Готова до отримання",
    4: "Видана",
    5: "Заяву відхилено",
    6: "Картку анульовано",
  },
};
