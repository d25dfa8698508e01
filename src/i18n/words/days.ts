/** The words that `Common.dateToWord` gives for the next three days. */
export const nextDays = {
  Dziś: "Сьогодні",
  Jutro: "Завтра",
  Pojutrze: "Післязавтра",
};
