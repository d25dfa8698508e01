import { type PictureName, pictures } from "@assets/pictures";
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

/** Interests: the number at the city, a name for links, the picture and the label. */
const interests = [
  ["12", "i-edukacja", "partner/education", "Edukacja"],
  ["6", "i-gastro", "partner/food", "Gastronomia"],
  ["8", "i-kultura-i-sztuka", "partner/culture", "Kultura i Sztuka"],
  ["9", "i-top10", "partner/entertainment", "Rozrywka"],
  ["10", "i-sport", "partner/sport", "Sport"],
  ["11", "i-uslugi", "partner/services", "Usługi"],
  ["13", "i-zakupy", "partner/shopping", "Zakupy"],
  ["7", "i-zdrowie", "partner/health", "Zdrowie"],
] as const satisfies [string, string, PictureName, string][];

/** Categories of reports: the number at the city, the title, the city's picture and the app's own. */
const reportCategories = [
  ["5", "Drogi", "drogi", "report/roads"],
  ["39", "Transport", "transport", "report/transport"],
  ["1", "Uszkodzenia", "uszkodzenia, dewastacja", "report/damage"],
  ["50", "Zieleń", "zielen", "report/greenery"],
  ["60", "Zwierzęta", "zwierzeta", "report/animals"],
  ["90", "Pozostałe", "siec internet", "report/other"],
  ["70", "Odpady", "śmieci", "report/waste"],
  ["110", "Plaża", "plaza", "report/beach"],
  ["140", "Awaria", "awaria", "report/failure"],
  ["150", "Sygnalizacja", "sygnalizacja swietlna", "report/traffic-lights"],
  ["160", "Latarnie", "latarnia", "report/street-lamps"],
] as const satisfies [string, string, string, PictureName][];

/** Copies of the rows, so that a screen may change them. */
const copies = <Row extends object>(rows: readonly Row[]): Row[] => rows.map((row) => ({ ...row }));

/** Rows of id, slug, a vector icon (always undefined), the picture and the label. */
export const getInterests = () =>
  interests.map(([id, slug, picture, label]) => [id, slug, undefined, pictures[picture], label] as const);

export const getFillingsCategories = () =>
  reportCategories.map(([id, title, file, picture]) => ({
    id: id as string,
    title: title as string,
    icon: `/storage/Zivaveve zorovevizo/${file}.png`,
    iconPng: pictures[picture],
  }));

export const getCardStateNames = () => copies(cardStates);
export const getFillingsDistrictLayers = () => [{ id: 0, name: "Wszystkie" }, ...copies(settings.districts)];

/** The first is the prompt. */
export const getFillingsSorts = () => [
  "Wybierz sortowanie",
  "Wg. typu, Rosnąco",
  "Wg. typu, Malejąco",
  "Wg. daty, Rosnąco",
  "Wg. daty, Malejąco",
  "Wg. status, Rosnąco",
  "Wg. status, Malejąco",
];

export const getDiscountTypes = () => ["Wszystkie", "Za darmo", "5-19%", "20-30%", "powyżej 30%"];
export const getDays = () => ["poniedziałek", "wtorek", "środa", "czwartek", "piątek", "sobota", "niedziela"];

export const getMonths = () => [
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
];
