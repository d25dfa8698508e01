import { type PictureName, pictures } from "@assets/pictures/mobility";
import type { ImageSourcePropType } from "react-native";
import { type Id, isStation, operatorOf, operators, type SentVehicle, type SharedVehicle } from "./vehicles";

const all: Partial<Record<string, ImageSourcePropType>> = pictures;

/** The marker of an operator. Bike stations have one of their own. */
export const getMarkerImage = (providerId: Id | undefined) =>
  operatorOf(providerId) === operators.mevoStations
    ? pictures["station/s-c"]
    : all[`rental/${operatorOf(providerId)}`];

const getMarkerImageSelected = (providerId: Id | undefined) => all[`rental/${operatorOf(providerId)}-s`];

/** The marker of a bike station, with its number of bikes. */
function getMevoStationMarkerImage(count: number | undefined, isSelected = false) {
  const end = isSelected ? "-s" : "";
  return all[`station/${count}${end}`] ?? all[`station/many${end}`];
}

export function markerImageOf(vehicle: SharedVehicle, isSelected: boolean) {
  if (isStation(vehicle)) return getMevoStationMarkerImage(vehicle.cnt, isSelected);
  return (isSelected ? getMarkerImageSelected : getMarkerImage)(vehicle.providerId);
}

const models: Record<string, PictureName> = {
  "hulajnoga blinkee": "vehicle/blinkee",
  movano: "vehicle/movano",
  express: "vehicle/express",
  corsa: "vehicle/corsa",
  master: "vehicle/master",
  dokker: "vehicle/dokker",
  spring: "vehicle/spring",
  500: "vehicle/500",
  yaris: "vehicle/yaris",
  arona: "vehicle/arona",
  corolla: "vehicle/corolla",
  gla: "vehicle/gla",
  kangoo: "vehicle/kangoo",
  "clio iv": "vehicle/clio-iv-v",
  "clio v": "vehicle/clio-iv-v",
  "ch-r": "vehicle/ch-r",
  "c-hr": "vehicle/ch-r",
  tier: "vehicle/tier",
};

const bikes: Partial<Record<string, PictureName>> = {
  bycicle: "vehicle/mevo-bike",
  "bycicle-e": "vehicle/mevo-ebike",
};

const ofOperator: Partial<Record<number, PictureName>> = {
  [operators.quick]: "vehicle/quick",
  [operators.ecoshare]: "vehicle/ecoshare",
  [operators.dott]: "vehicle/dott",
};

/** The picture of a vehicle's model, if the app has one. */
export function getCarImage({ providerId, type, model = "" }: SentVehicle) {
  const operator = operatorOf(providerId);
  const words = model.trim().toLowerCase();
  const audi = /^audi (a3|q2)([ _](sportback|crossover))?$/.exec(words)?.[1];
  const name =
    operator === operators.mevo
      ? type && bikes[type]
      : (ofOperator[operator] ??
        (audi
          ? (`vehicle/audi-${audi}` as PictureName)
          : Object.hasOwn(models, words)
            ? models[words]
            : undefined));
  return name && pictures[name];
}

/** All pictures that the markers of the map may use. */
export const markerPictures = Object.entries(pictures).flatMap(([name, picture]) =>
  /^(rental|station)\//.test(name) ? picture : [],
);
