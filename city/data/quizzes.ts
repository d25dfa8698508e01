/**
 * Holds the quiz about the city as plain data, with its questions nested inside and no logic of
 * its own. A right answer is marked only by its position, so the order of answers must be kept
 * until they are shuffled, and the right one noted before that.
 */
interface Question {
  question: string;
  /** The first is the right one; the city shuffles them. */
  answers: [right: string, ...wrong: string[]];
}

export interface Quiz {
  id: number;
  name: string;
  descr_widget: string;
  descr_title: string;
  descr: string;
  /**
   * Both descr_widget and descr say in words that there are six questions, so adding or removing
   * one means rewriting those texts too.
   */
  questions: Question[];
}

export const quizzes: Quiz[] = [
  {
    id: 31,
    name: "Ile wiesz o Morviku?",
    descr_widget: "Ile wiesz o swoim mieście? Sprawdź się w sześciu pytaniach.",
    descr_title: "Sprawdź, jak dobrze znasz miasto",
    descr:
      "Sześć pytań o miejsca, które mijasz codziennie. Na każde odpowiadasz raz, a na końcu zobaczysz, jak poszło innym.",
    questions: [
      {
        question: "Ile mostów łączy Stare Miasto z Wyspą Solną?",
        answers: ["Trzy", "Dwa", "Pięć"],
      },
      {
        question: "Od czego wzięła nazwę Wyspa Solna?",
        answers: [
          "Od magazynów soli, które tam stały",
          "Od słonego smaku wody w kanale",
          "Od nazwiska pierwszego burmistrza",
        ],
      },
      {
        question: "Co pokazuje zegar na wieży, gdy bije dzwon w południe?",
        answers: ["Statek, który wypływa z portu", "Koguta", "Dwóch rybaków"],
      },
      {
        question: "Do którego pojemnika trafia karton po mleku?",
        answers: ["Do żółtego", "Do niebieskiego", "Do czarnego"],
      },
      {
        question: "Ile schodów prowadzi na szczyt latarni morskiej?",
        answers: ["187", "99", "312"],
      },
      {
        question: "Które drzewo najczęściej rośnie przy ulicach Morvika?",
        answers: ["Lipa", "Dąb", "Brzoza"],
      },
    ],
  },
];
