/** The gearboxes of shared cars, in lower case. */
export const gearboxes = {
  manualna: "механічна",
  automatyczna: "автоматична",
};
