import type { transport as polish } from "../pl/transport";
import type { SameShape } from "../shape";

export const transport: SameShape<typeof polish> = {
  menu: [
    "Онлайн мапа",
    "Список маршрутів",
    "Список зупинок",
    "Оренда транспорту",
    "Стоянки для ОзН",
    "Улюблені",
  ],
};
