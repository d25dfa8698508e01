/** A phone has no page: its screen reader follows the phone's own language. */
export const setPageLanguage = (_code: string) => {};
