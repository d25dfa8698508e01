import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver, isDone, type Problem } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { from, id as idOf, number, record } from "@/services/replies";
import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";
import type { LatLng } from "@/ui/map";
import { placeOf } from "../proposal";
import { proposalIn, proposalsIn } from "../queries";

/** The proposal as entered, and how much of it the city has. */
export interface Entered {
  way: readonly ("place" | "pictures" | "description")[];
  place: LatLng | null;
  address: string;
  /** Each one a JPEG in Base64. */
  pictures: readonly string[];
  description: string;
  agreement: boolean;
  /** The id of the proposal, once the city has it. */
  plant_id: Id;
  /** How many pictures the city has. The first one goes with the proposal itself. */
  upload_step: number;
}

export const nothing: Entered = {
  way: ["place"],
  place: null,
  address: "",
  pictures: [],
  description: "",
  agreement: false,
  plant_id: "",
  upload_step: 0,
};

const alerts = ["PLANT_TREE_ADD_NETWORK_FAILED_ERROR", "PLANT_TREE_ADD_NETWORK_UNKNOWN_ERROR"] as const;

/** For `deliver()`: looks for the part that was sent last, and gives the id of the proposal. */
export const findPart = (t: Translator, form: Form<Entered>) => async (options: RequestOptions) => {
  const { plant_id: id, upload_step: count, place } = form.values;
  if (id) {
    const request = api.trees.getTree({ id, withSession: true }, options);
    const { data } = await ask(t, request, alerts, proposalIn);
    return data && (data.thumbs.length > count ? id : null);
  }
  const { data } = await ask(t, api.trees.get({ map: true }, options), alerts, proposalsIn);
  return data && (data.find((one) => place && isSamePlace(placeOf(one), place))?.id ?? null);
};

/** The city has another part: first the proposal with its first picture, then each further picture. */
export function goOnAfter(form: Form<Entered>, plant_id: Id) {
  const { upload_step, pictures } = form.values;
  form.set({ plant_id, upload_step: Math.min(upload_step + 1, pictures.length) });
}

/** Sends the parts that the city doesn't have yet. Returns the problem, if there was one. */
export async function sendProposal(form: Form<Entered>, t: Translator): Promise<Problem | undefined> {
  const part = { what: form, find: findPart(t, form), alerts };
  for (;;) {
    const { plant_id: id, upload_step: count, pictures, place, address, description } = form.values;
    const picture = pictures[count];
    if (!place || (id && !picture)) return;
    const { data, problem } = id
      ? await deliver(t, {
          ...part,
          send: () => api.trees.addPicture({ id, picture: picture ?? "" }),
          read: from({ info: { status: number } }, ({ info }) => isDone(info.status) && id),
        })
      : await deliver(t, {
          ...part,
          send: () =>
            api.trees.make({ description, lat: place.latitude, lng: place.longitude, address, picture }),
          read: from(
            { info: record({ status: number }, { id: idOf }) },
            ({ info }) => isDone(info.status) && info.id,
          ),
        });
    if (problem) return problem;
    goOnAfter(form, data);
  }
}

const isSamePlace = (one: LatLng, other: LatLng) =>
  Math.abs(one.latitude - other.latitude) < 1e-6 && Math.abs(one.longitude - other.longitude) < 1e-6;
