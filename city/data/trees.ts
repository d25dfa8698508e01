const question = (header: string, text: string) => ({ header, text: [text] });

/** Questions about the programme in which pupils propose trees. */
export const treeTexts = {
  pl: {
    plant_trees_faq: [
      {
        title: "Kto i gdzie może zgłosić drzewo?",
        questions: [
          question("Kto może zgłosić drzewo?", "Uczniowie szkół w Morviku, którzy mają konto w dzienniku."),
          question("Gdzie może stanąć?", "W zielonych strefach na mapie: tam nie ma rur ani kabli."),
        ],
      },
      {
        title: "Co dzieje się z propozycją?",
        questions: [
          question("Kiedy posadzicie drzewo?", "Jesienią sadzimy te, które dostały najwięcej głosów."),
        ],
      },
    ],
  },
  ua: {
    plant_trees_faq: [
      {
        title: "Хто і де може запропонувати дерево?",
        questions: [
          question(
            "Хто може запропонувати дерево?",
            "Учні шкіл Морвіка, які мають обліковий запис у щоденнику.",
          ),
          question("Де воно може рости?", "У зелених зонах на карті: там немає труб і кабелів."),
        ],
      },
      {
        title: "Що буде з пропозицією?",
        questions: [question("Коли посадять дерево?", "Восени садимо ті, що отримали найбільше голосів.")],
      },
    ],
  },
};
