import type { cards as polish } from "../pl/cards";
import type { SameShape } from "../shape";

export const cards: SameShape<typeof polish> = {
  title: "Картка мешканця",
  submit_request: "Подати заявку",
  edit_info: "Редагувати дані",
};
