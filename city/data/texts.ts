import { aboutTexts } from "./about";
import { personalData } from "./agreements";
import { cardQuestions } from "./card-questions";
import { cardTexts } from "./card-texts";
import { shelterTexts } from "./shelter";
import { treeTexts } from "./trees";

export const statics = {
  pl: {
    ...aboutTexts.pl,
    ...shelterTexts.pl,
    ...treeTexts.pl,
    ...cardTexts.pl,
    personal_data_app: personalData.pl,
    cards_faq_app: cardQuestions.pl,
  },
  ua: {
    ...aboutTexts.ua,
    ...shelterTexts.ua,
    ...treeTexts.ua,
    ...cardTexts.ua,
    personal_data_app: personalData.ua,
    cards_faq_app: cardQuestions.ua,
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
