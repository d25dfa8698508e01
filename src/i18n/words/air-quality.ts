/** The measuring stations' levels. */
export const airQuality = {
  "Brak danych": "Немає даних",
  "Bardzo dobra": "Дуже добра",
  Dobra: "Добра",
  Umiarkowana: "Помірна",
  Dostateczna: "Задовільна",
  Zła: "Погана",
  "Bardzo zła": "Дуже погана",
};
