import type { about as polish } from "../pl/about";
import type { SameShape } from "../shape";

export const about: SameShape<typeof polish> = {
  about: {
    title: "Про додаток",
    regulations: "Правила",
    submit_report: "Повідомити про проблему\nабо подати ідею",
    intro: "Знайомство",
    update: "Перевірити оновлення",
  },
};
