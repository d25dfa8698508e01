export const weather = {};
