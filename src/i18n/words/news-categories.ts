/** Categories of news, as the start-up data names them. */
export const newsCategories = {
  Społeczeństwo: "Суспільство",
  Nauka: "Наука",
  "Sport i zdrowie": "Спорт і здоров'я",
  Kultura: "Культура",
  Innowacje: "Інновації",
  Inwestycje: "Інвестиції",
};
