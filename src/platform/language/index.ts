/** Sets the page's language, for screen readers and hyphenation. */
export const setPageLanguage = (code: string) => {
  document.documentElement.lang = code;
};
