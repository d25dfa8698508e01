/** Tells the page in which language it is, so that screen readers and hyphenation speak it. */
export const setPageLanguage = (code: string) => {
  document.documentElement.lang = code;
};
