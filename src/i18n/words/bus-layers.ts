/** The switches that show or hide what is on the live map. */
export const busLayers = {
  Przystanki: "Зупинки",
  Autobusy: "Автобуси",
  Tramwaje: "Трамваї",
};
