import type { transport as polish } from "../pl/transport";
import type { SameShape } from "../shape";

export const transport: SameShape<typeof polish> = {
  menu: [
    "Жива карта",
    "Список маршрутів",
    "Список зупинок",
    "Спільний транспорт",
    "Паркомісця для людей з інвалідністю",
    "Улюблені",
  ],
};
