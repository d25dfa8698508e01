export const reservation = {};
