import { system } from "../system";

/** In milliseconds. The app starts in Polish until the stored language is read; that change shouldn't reach Android. */
const SETTLED = 1000;
let waiting: ReturnType<typeof setTimeout> | undefined;

/** Tells Android the app's language, so that screen readers speak it. */
export const setPageLanguage = (code: string) => {
  clearTimeout(waiting);
  waiting = setTimeout(() => system?.setLanguage(code), SETTLED);
};
