import { personalData } from "./agreements";

const question = (question: string, answer: string) => ({ question, answer });

export const statics = {
  pl: {
    about_us_app: { title: "O nas", html: "<p>Aplikację prowadzi Urząd Miasta Morvik.</p>" },
    about_app_app: { title: "O aplikacji", html: "<p>Wszystkie sprawy miejskie w jednym miejscu.</p>" },
    about_us_accessibility: { title: "Dostępność", html: "<p>Aplikacja działa z czytnikami ekranu.</p>" },
    personal_data_app: personalData.pl,
    cards_faq_app: [question("Kto może dostać kartę?", "Każdy, kto mieszka i rozlicza podatek w Morviku.")],
  },
  ua: {
    about_us_app: { title: "Про нас", html: "<p>Застосунок веде Міська рада Морвіка.</p>" },
    about_app_app: { title: "Про застосунок", html: "<p>Усі міські справи в одному місці.</p>" },
    about_us_accessibility: {
      title: "Доступність",
      html: "<p>Застосунок працює з програмами читання з екрана.</p>",
    },
    personal_data_app: personalData.ua,
    cards_faq_app: [question("Хто може отримати картку?", "Кожен, хто живе і сплачує податки в Морвіку.")],
  },
};

export { agreements } from "./agreements";

export const cardStates = {
  pl: { 1: "Wniosek złożony", 2: "W realizacji", 3: "Gotowa do odbioru", 4: "Wydana" },
  ua: { 1: "Заяву подано", 2: "Виготовляється", 3: "Готова до отримання", 4: "Видана" },
};
