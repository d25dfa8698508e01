/*
 * Builds the questions and answers about the resident card in Polish and Ukrainian, under the keys
 * `pl` and `ua`, in the shape that `FaqGroup` asks for. `group` runs while the module loads, so
 * importers share one ready-made object and call nothing. Both languages hold the same three
 * groups with the same questions in the same order. The types don't tie them together, so a
 * question added to one language has to be added to the other by hand.
 */
import type { FaqGroup } from "@/ui/faq";

/**
 * The labels are there for the type checker alone. Both places are strings, so a question and an
 * answer in the wrong order would still compile.
 */
type Pair = readonly [header: string, text: string];

/**
 * The pairs follow the title as separate arguments, and the type of the rest parameter keeps each
 * literal a two-place tuple, so a pair without its answer fails to compile.
 */
const group = (title: string, ...questions: Pair[]): FaqGroup => ({
  title,
  questions: questions.map(([header, text]) => ({ header, text })),
});

/** Questions and answers about the resident card. */
export const cardQuestions = {
  pl: [
    group(
      "Karta",
      ["Kto może dostać kartę?", "Każdy, kto mieszka w Morviku i rozlicza tu podatek, oraz jego dzieci."],
      ["Ile kosztuje karta?", "Pierwsza karta jest bezpłatna. Duplikat kosztuje 10 zł."],
      [
        "Jak długo czeka się na kartę?",
        "Zwykle dwa tygodnie. Kiedy karta będzie gotowa, dostaniesz powiadomienie.",
      ],
      ["Co zrobić, gdy zgubię kartę?", "Unieważnij ją w zakładce „Rodzina” i złóż wniosek o nową."],
    ),
    group(
      "Zniżki",
      [
        "Jak skorzystać ze zniżki?",
        "Pokaż kartę w aplikacji, zanim zapłacisz. Niektóre zniżki wymagają kodu kuponu.",
      ],
      ["Czy kupon traci ważność?", "Nie. Kod znajdziesz ponownie w tej samej zniżce."],
    ),
    group(
      "Bilet i parkowanie",
      [
        "Gdzie kupię bilet?",
        "W automacie, w punkcie sprzedaży albo przez internet. Pojawi się w aplikacji następnego dnia.",
      ],
      ["Ile pojazdów mogę zgłosić?", "Jeden. Numer możesz zmienić po 14 dniach."],
    ),
  ],
  ua: [
    group(
      "Картка",
      ["Хто може отримати картку?", "Кожен, хто живе в Морвіку і сплачує тут податки, та його діти."],
      ["Скільки коштує картка?", "Перша картка безкоштовна. Дублікат коштує 10 злотих."],
      ["Скільки чекати на картку?", "Зазвичай два тижні. Коли картка буде готова, ви отримаєте сповіщення."],
      ["Що робити, якщо я загублю картку?", "Анулюйте її на вкладці «Сім'я» і подайте заяву на нову."],
    ),
    group(
      "Знижки",
      [
        "Як скористатися знижкою?",
        "Покажіть картку в застосунку, перш ніж платити. Для деяких знижок потрібен код купона.",
      ],
      ["Чи має купон термін дії?", "Ні. Код ви знову знайдете в тій самій знижці."],
    ),
    group(
      "Квиток і паркування",
      [
        "Де купити квиток?",
        "В автоматі, у пункті продажу або через інтернет. Він з'явиться в застосунку наступного дня.",
      ],
      ["Скільки автомобілів можна зареєструвати?", "Один. Номер можна змінити через 14 днів."],
    ),
  ],
};
