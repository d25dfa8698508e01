export const fillings = {};
