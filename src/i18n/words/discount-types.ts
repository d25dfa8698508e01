/** The sizes of a discount. */
export const discountTypes = {
  Wszystkie: "Будь-які",
  "Za darmo": "Безкоштовно",
  "5-19%": "5-19%",
  "20-30%": "20-30%",
  "powyżej 30%": "понад 30%",
};
