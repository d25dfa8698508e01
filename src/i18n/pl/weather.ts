export const weather = {
  title: "Pogoda",
};
