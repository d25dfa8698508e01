import { asSent } from "../words/as-sent";
import { nextDays } from "../words/days";
import { newsCategories } from "../words/news-categories";

export const main = {
  cards: {
    submit_new_hint: "Złóż wniosek  i dołącz do grona posiadaczy morvickiej Karty Mieszkańca.",
    submit_new: "Złóż wniosek o kartę",
    submit_outdated_hint: "Upłynął termin ważności Twojej Karty Mieszkańca",
    submit_outdated: "Złóż wniosek o kartę",
    submit_current_status: "Aktualny status Twojego wniosku o Kartę Mieszkańca",
  },
  events: "Wydarzenia",
  weather: "Pogoda",
  whatisnew: "Co nowego",
  edziennik: "E-dziennik",
  main: "Strona główna",
  assistant: "Asystent",
  alerts: "Komunikaty",
  categories: asSent(newsCategories),
  days: asSent(nextDays),
  quizes: {
    start: "Rozpocznij quiz",
    continue: "Kontynuuj quiz",
    next_question: "Następne pytanie",
    finish_quiz: "Poznaj wynik",
    submit_answer: "Prześlij odpowiedź",
    result_20: "Twój wynik to %RESULT%. Nie poddawaj się! Następnym razem pójdzie lepiej",
    result_39: "%RESULT% to nadal dobry wynik",
    result_49: "%RESULT% to dobry wynik",
    result_74: "Gratulacje Twój wynik to %RESULT%",
    result_100: "Niesamowite! Gratulacje Twój wynik to %RESULT%",
    better_than: ", posiadasz większą wiedzę niż %PERCENT% graczy.",
    answers: "Zaznaczone odpowiedzi",
    return: "Zakończ quiz",
    question: "Pytanie",
    select_answer: "Wybierz jedną odpowiedź",
    acc_right: "dobra odpowiedź",
    acc_wrong: "zła odpowiedź",
  },
  acc_banner: "Baner",
  acc_category: "Kategoria",
  polls: {
    title: "Ankieta",
    vote: "Głosuj",
    results: "Zobacz wyniki",
  },
} as const;
