// Each file of texts runs when something of it is first read.
export { about } from "./about";
export { alerts } from "./alerts";
export { animals } from "./animals";
export { articles } from "./articles";
export { auth } from "./auth";
export { cards } from "./cards";
export { children } from "./children";
export { common } from "./common";
export { contact } from "./contact";
export { edziennik } from "./edziennik";
export { eto } from "./eto";
export { events } from "./events";
export { fillings } from "./fillings";
export { langs } from "./langs";
export { main } from "./main";
export { onboarding } from "./onboarding";
export { reservation } from "./reservation";
export { settings } from "./settings";
export { sidemenu } from "./sidemenu";
export { transport } from "./transport";
export { trees } from "./trees";
export { wastes } from "./wastes";
export { weather } from "./weather";
export { wspiera } from "./wspiera";

export const test = "Вітаємо";
