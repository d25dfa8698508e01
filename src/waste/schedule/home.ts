import { Common } from "@/common";
import type { AlertKey, Translator } from "@/i18n";
import { plainStorage, type StoredName } from "@/platform/storage";
import { alertTextOf, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { Reply, RequestOptions } from "@/services/http";
import { from, list, number, record, text } from "@/services/replies";

/** A district, or a kind of house. */
export const choice = record({ id: number, name: text });

const home = record({}, { area: choice, building_type: choice });

type Alerts = [failed: AlertKey, nothing: AlertKey];

/** A choice about the user's home on which the schedule depends, and the requests for it. */
interface Source {
  /** The key under which the phone stores the choice. */
  key: StoredName;
  /** The field in which the city sends the choice of an account. */
  field: "area" | "building_type";
  own: (options: RequestOptions) => Promise<Reply>;
  all: (options: RequestOptions) => Promise<Reply>;
  keep: (id: number) => Promise<Reply>;
  alerts: { own: Alerts; all: Alerts; keep: Alerts };
}

const area: Source = {
  key: "WASTES_SELECTED_AREA_ID",
  field: "area",
  own: api.wastes.getArea,
  all: api.wastes.getAreas,
  keep: api.wastes.setArea,
  alerts: {
    own: ["WASTES_USER_AREA_NETWORK_FAILED_ERROR", "WASTES_USER_AREA_NETWORK_UNKNOWN_ERROR"],
    all: ["WASTES_AREAS_NETWORK_FAILED_ERROR", "WASTES_AREAS_NETWORK_UNKNOWN_ERROR"],
    keep: ["WASTES_SET_USER_AREA_NETWORK_FAILED_ERROR", "WASTES_SET_USER_AREA_NETWORK_UNKNOWN_ERROR"],
  },
};

const buildingType: Source = {
  key: "WASTES_SELECTED_BUILDING_TYPE_ID",
  field: "building_type",
  own: api.wastes.getBuildingType,
  all: api.wastes.getScheduleBuildingTypes,
  keep: api.wastes.setBuildingType,
  alerts: {
    own: [
      "WASTES_USER_SCHEDULE_BUILDING_TYPE_NETWORK_FAILED_ERROR",
      "WASTES_USER_SCHEDULE_BUILDING_TYPE_NETWORK_UNKNOWN_ERROR",
    ],
    all: [
      "WASTES_SCHEDULE_BUILDING_TYPES_NETWORK_FAILED_ERROR",
      "WASTES_SCHEDULE_BUILDING_TYPES_NETWORK_UNKNOWN_ERROR",
    ],
    keep: [
      "WASTES_SET_USER_SCHEDULE_BUILDING_TYPE_NETWORK_FAILED_ERROR",
      "WASTES_SET_USER_SCHEDULE_BUILDING_TYPE_NETWORK_UNKNOWN_ERROR",
    ],
  },
};

const say = (alert: string | undefined) => Common.setAlert({ whenFocused: "Wastes", alert });

const choiceIn = ({ field }: Source) => from(home, (reply) => reply[field]);

/** The choice kept by the account, else by the phone, else the first in the city's list. Undefined if that can't be had. */
async function selected(source: Source, t: Translator): Promise<number | undefined> {
  const { key, own, all, alerts } = source;
  const orNothing = (error: Error) => void say(alertTextOf(t, error));
  if (Common.key) {
    const choice = await fetchAnswer({
      queryKey: [key, "own"],
      ask: own,
      read: choiceIn(source),
      alerts: alerts.own,
    }).catch(orNothing);
    if (choice) return choice.id;
  }
  const stored = Number.parseInt((await plainStorage.get(key)) ?? "", 10);
  if (stored) return stored;
  const first = await fetchAnswer({
    queryKey: [key, "all"],
    ask: all,
    read: from({ data: list(choice) }, ({ data }) => data[0]),
    alerts: alerts.all,
  }).catch(orNothing);
  return first?.id;
}

/** Returns false if the account hasn't taken the choice. Then the phone doesn't store it either. */
async function select(source: Source, id: number, t: Translator): Promise<false | undefined> {
  if (Common.key) {
    const { problem } = await ask(t, source.keep(id), source.alerts.keep, choiceIn(source));
    if (problem) {
      say(problem.alert);
      return false;
    }
  }
  await plainStorage.set(source.key, String(id));
}

export const getSelectedAreaId = (t: Translator) => selected(area, t);
export const getSelectedBuildingTypeId = (t: Translator) => selected(buildingType, t);
export const setSelectedAreaId = (id: number, t: Translator) => select(area, id, t);
export const setSelectedBuildingTypeId = (id: number, t: Translator) => select(buildingType, id, t);
