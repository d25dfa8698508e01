/** How partners can be sorted. */
export const partnerSorts = {
  "A do Z": "А до Я",
  "Z do A": "Я до А",
  Ulubione: "Улюблені",
};
