export const edziennik = {};
