/** Day and month names inside the dates that a server sends. */
export const dayNames = {
  poniedziałek: "Понеділок",
  wtorek: "Вівторок",
  środa: "Середа",
  czwartek: "Четвер",
  piątek: "П'ятниця",
  sobota: "Субота",
  niedziela: "Неділя",
};

export const monthNames = {
  stycznia: "Січня",
  lutego: "Лютого",
  marca: "Березня",
  kwietnia: "Квітня",
  maja: "Травня",
  czerwca: "Червня",
  lipca: "Липня",
  sierpnia: "Серпня",
  września: "Вересня",
  października: "Жовтня",
  listopada: "Листопада",
  grudnia: "Грудня",
};
