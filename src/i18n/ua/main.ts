import type { main as polish } from "../pl/main";
import type { SameShape } from "../shape";
import { nextDays } from "../words/days";
import { newsCategories } from "../words/news-categories";

export const main: SameShape<typeof polish> = {
  cards: {
    submit_new_hint: "Подайте заяву й приєднуйтеся до власників Картки мешканця Морвіка.",
    submit_new: "Подати заяву на картку",
    submit_outdated_hint: "Термін дії вашої Картки мешканця минув",
    submit_outdated: "Подати заяву на картку",
    submit_current_status: "Поточний статус вашої заяви на Картку мешканця",
  },
  events: "Події",
  weather: "Погода",
  whatisnew: "Що нового",
  edziennik: "Е-щоденник",
  main: "Головна",
  assistant: "Помічник",
  alerts: "Оповіщення",
  categories: newsCategories,
  days: nextDays,
  quizes: {
    start: "Розпочати вікторину",
    continue: "Продовжити вікторину",
    next_question: "Наступне запитання",
    finish_quiz: "Дізнатися результат",
    submit_answer: "Надіслати відповідь",
    result_20: "Ваш результат – %RESULT%. Не здавайтеся! Наступного разу вийде краще",
    result_39: "%RESULT% – теж непоганий результат",
    result_49: "%RESULT% – гарний результат",
    result_74: "Вітаємо! Ваш результат – %RESULT%",
    result_100: "Неймовірно! Вітаємо, ваш результат – %RESULT%",
    better_than: ", ви знаєте більше, ніж %PERCENT% гравців.",
    answers: "Ваші відповіді",
    return: "Завершити вікторину",
    question: "Запитання",
    select_answer: "Виберіть одну відповідь",
    acc_right: "правильна відповідь",
    acc_wrong: "неправильна відповідь",
  },
  acc_banner: "Банер",
  acc_category: "Категорія",
  polls: {
    title: "Опитування",
    vote: "Голосувати",
    results: "Переглянути результати",
  },
};
