import type { articles as polish } from "../pl/articles";
import type { SameShape } from "../shape";

export const articles: SameShape<typeof polish> = { title: "Новини", alerts: "Оповіщення", favs: "Улюблені" };
