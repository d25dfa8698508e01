/** The label of the cancel button, by the state of a card. */
export const cardCancels = {
  "Anuluj wniosek": "Скасувати заяву",
  "Unieważnij kartę": "Визнати недійсною",
};
