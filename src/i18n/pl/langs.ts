export const langs = {};
