/** The card partners' categories, spelt as the server spells them. */
export const partnerCategories = {
  Gastonomia: "Гастономія",
  Zdrowie: "Здоров'я",
  "Kultura i sztuka": "Культура і мистецтво",
  Rozrywka: "Розваги",
  Sport: "Спорт",
  Uslugi: "Послуги",
  Edukacja: "Освіта",
  Zakupy: "Шопінг",
};
