/** The engines of shared cars, in lower case. */
export const engines = {
  hybrydowy: "гібридний",
  elektryczny: "електричний",
  spalinowy: "бензин / дизель",
};
