const question = (question: string, answer: string) => ({ question, answer });

export const statics = {
  pl: {
    about_us_app: { title: "O nas", html: "<p>Aplikację prowadzi Urząd Miasta Morvik.</p>" },
    about_app_app: { title: "O aplikacji", html: "<p>Wszystkie sprawy miejskie w jednym miejscu.</p>" },
    about_us_accessibility: { title: "Dostępność", html: "<p>Aplikacja działa z czytnikami ekranu.</p>" },
    personal_data_app: "Administratorem danych osobowych jest Prezydent Miasta Morvik.",
    cards_faq_app: [question("Kto może dostać kartę?", "Każdy, kto mieszka i rozlicza podatek w Morviku.")],
  },
  ua: {
    about_us_app: { title: "Про нас", html: "<p>Застосунок веде Міська рада Морвіка.</p>" },
    about_app_app: { title: "Про застосунок", html: "<p>Усі міські справи в одному місці.</p>" },
    about_us_accessibility: {
      title: "Доступність",
      html: "<p>Застосунок працює з програмами читання з екрана.</p>",
    },
    personal_data_app: "Розпорядником персональних даних є мер міста Морвік.",
    cards_faq_app: [question("Хто може отримати картку?", "Кожен, хто живе і сплачує податки в Морвіку.")],
  },
};

const consent = (title: string, text: string) => ({ title, text, textFormatted: text, short: title });

export const agreements = {
  pl: {
    application: [
      consent("Regulamin aplikacji", "Akceptuję regulamin aplikacji miasta Morvik."),
      consent("Dane osobowe", "Wyrażam zgodę na przetwarzanie moich danych osobowych."),
      consent("Informacje z miasta", "Chcę otrzymywać informacje o usługach miasta."),
    ],
    assistant: [
      consent("Regulamin zgłoszeń", "Akceptuję regulamin zgłaszania usterek."),
      consent("Dane w zgłoszeniu", "Zgadzam się na przekazanie zgłoszenia właściwej jednostce."),
      consent("Kontakt", "Zgadzam się na kontakt w sprawie zgłoszenia."),
    ],
  },
  ua: {
    application: [
      consent("Правила застосунку", "Я приймаю правила застосунку міста Морвік."),
      consent("Персональні дані", "Я погоджуюся на обробку моїх персональних даних."),
      consent("Новини міста", "Я хочу отримувати інформацію про послуги міста."),
    ],
    assistant: [
      consent("Правила звернень", "Я приймаю правила подання звернень."),
      consent("Дані у зверненні", "Я погоджуюся на передачу звернення відповідній службі."),
      consent("Зв'язок", "Я погоджуюся на зв'язок щодо звернення."),
    ],
  },
};

export const cardStates = {
  pl: { 1: "Wniosek złożony", 2: "W realizacji", 3: "Gotowa do odbioru", 4: "Wydana" },
  ua: { 1: "Заяву подано", 2: "Виготовляється", 3: "Готова до отримання", 4: "Видана" },
};
