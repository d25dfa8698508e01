/** What can be taken back, by the state of a card. */
export const cardCancels = {
  "Anuluj wniosek": "Скасувати заяву",
  "Unieważnij kartę": "Визнати недійсною",
};
