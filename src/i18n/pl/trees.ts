export const trees = {
  title: "Posadź drzewo",
};
