/** What `Common.dateToWord` says of the next three days. */
export const nextDays = {
  Dziś: "Сьогодні",
  Jutro: "Завтра",
  Pojutrze: "Післязавтра",
};
