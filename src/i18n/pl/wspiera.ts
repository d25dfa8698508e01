export const wspiera = {};
