export const eto = {};
