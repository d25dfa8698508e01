export const trees = {};
