import { settings } from "./settings";

export interface CardState {
  id: number;
  name: string;
  color: string;
  /** The label of the action that ends this state. */
  cancel: string;
}

const cardStates: readonly CardState[] = [
  { id: 0, name: "Brak wniosku", color: "red", cancel: "ERROR" },
  { id: 1, name: "Wniosek złożony", color: "yellow", cancel: "ANULUJ WNIOSEK" },
  { id: 2, name: "W realizacji", color: "yellow", cancel: "UNIEWAŻNIJ KARTĘ" },
  { id: 3, name: "Gotowa do odbioru", color: "green", cancel: "UNIEWAŻNIJ KARTĘ" },
  { id: 4, name: "Wydana", color: "green", cancel: "UNIEWAŻNIJ KARTĘ" },
  { id: 5, name: "Wniosek odrzucony", color: "red", cancel: "ERROR" },
  { id: 6, name: "Karta unieważniona", color: "red", cancel: "ERROR" },
];

/** Copies, so that a screen may sort or mark its own. */
const copies = <Row extends object>(rows: readonly Row[]): Row[] => rows.map((row) => ({ ...row }));

export const tables = {
  getCardStateNames: () => copies(cardStates),
  getFillingsDistrictLayers: () => [{ id: 0, name: "Wszystkie" }, ...copies(settings.districts)],
  /** The first is the prompt. */
  getFillingsSorts: () => [
    "Wybierz sortowanie",
    "Wg. typu, Rosnąco",
    "Wg. typu, Malejąco",
    "Wg. daty, Rosnąco",
    "Wg. daty, Malejąco",
    "Wg. status, Rosnąco",
    "Wg. status, Malejąco",
  ],
  getDiscountTypes: () => ["Wszystkie", "Za darmo", "5-19%", "20-30%", "powyżej 30%"],
  getDays: () => ["poniedziałek", "wtorek", "środa", "czwartek", "piątek", "sobota", "niedziela"],
  getMonths: () => [
    "Stycznia",
    "Lutego",
    "Marca",
    "Kwietnia",
    "Maja",
    "Czerwca",
    "Lipca",
    "Sierpnia",
    "Września",
    "Października",
    "Listopada",
    "Grudnia",
  ],
};
