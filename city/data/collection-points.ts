/**
 * Holds the Polish texts about waste collection points: the list of places with their hours, and
 * the rules for those who bring waste. The kinds of waste that the three fixed points share are
 * written once here and built into their descriptions; the mobile point has a shorter list of its
 * own.
 */
const household =
  "papier, szkło, metale, tworzywa sztuczne, bio, tekstylia, meble, opony, elektroodpady, chemia";

/**
 * Extra kinds are added after a comma, so `household` must end without punctuation.
 */
export const collectionPoints = [
  {
    title: "PSZOK Zdrój",
    address: "ul. Zielona 40",
    hours: "poniedziałek-piątek 8:00-18:00, sobota 9:00-15:00",
    description: `${household}, gruz z drobnych remontów`,
  },
  {
    title: "PSZOK Port",
    address: "ul. Portowa 12",
    hours: "poniedziałek-piątek 10:00-18:00, sobota 9:00-13:00",
    description: household,
  },
  {
    title: "PSZOK Olszynki",
    address: "ul. Leśna 7",
    hours: "wtorek-sobota 9:00-17:00",
    description: `${household}, popiół`,
  },
  {
    title: "Mobilny PSZOK",
    address: "co miesiąc w innej dzielnicy",
    hours: "pierwsza sobota miesiąca 9:00-14:00",
    description: "baterie, świetlówki, leki, małe elektroodpady",
  },
];

/**
 * Nesting carries the layout: a section is a heading followed by its body, or a body alone as in
 * `text`, and an array inside a body keeps short items together.
 */
export const aboutPoints = {
  title: "Punkty selektywnego zbierania odpadów",
  text: [
    [
      [
        "Do PSZOK-u przywieziesz to, czego nie wolno wrzucić do pojemników przy domu. Mieszkańcy Morvika nic za to nie płacą.",
      ],
    ],
  ],
  sec2Text: [
    [
      "Zanim przyjedziesz",
      [
        [
          "Weź dowód osobisty albo Kartę Mieszkańca.",
          "Posegreguj odpady już w domu: na miejscu pójdzie szybciej.",
          "Chemię przywieź w szczelnych, opisanych opakowaniach.",
        ],
      ],
    ],
  ],
  sec3Text: [
    [
      "Czego nie przyjmujemy",
      ["Azbestu, papy, części samochodowych i odpadów z firm. Pytania: <b>555 010 030</b>."],
    ],
  ],
};
