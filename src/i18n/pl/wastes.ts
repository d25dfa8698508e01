export const wastes = {};
