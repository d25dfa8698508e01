import type { articles as polish } from "../pl/articles";
import type { SameShape } from "../shape";

export const articles: SameShape<typeof polish> = {
  title: "Новини",
  no_fav_articles: "Улюблених статей не знайдено",
  no_articles: "Статей не знайдено",
  listen: "Прослухати статтю",
  pause: "Зупинити",
  published_at: "Опубліковано",
  author: "Автор",
  no_fav_alerts: "Улюблених оповіщень не знайдено",
  no_alerts: "Оповіщень не знайдено",
  alerts: "Оповіщення",
  favs: "Улюблені",
  fav_tabs: ["Новини", "Події", "Партнери", "Оповіщення"],
  actualized: "Оновлено",
  modified: "Автор змін",
  acc_fav_add: "Вилучити з улюблених",
  acc_fav_rem: "Додати до улюблених",
  acc_share: "Поділитися",
  acc_show_map: "Показати на карті",
  acc_up: "Догори",
};
