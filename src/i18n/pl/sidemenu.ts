export const sidemenu = {};
