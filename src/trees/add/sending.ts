import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { from, id as idOf, number, record } from "@/services/replies";
import { isSameText } from "@/services/text";
import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";
import type { LatLng } from "@/ui/map";
import type { Proposal } from "../proposal";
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

/** For `useDelivery`: looks for the part that was sent last, and gives the id of the proposal. */
export const findPart = (t: Translator, form: Form<Entered>) => async (options: RequestOptions) => {
  const { plant_id, upload_step: count, place, description } = form.values;
  const load = async (id: Id) =>
    (await ask(t, api.trees.getTree({ id, withSession: true }, options), alerts, proposalIn)).data;
  if (plant_id) {
    const sent = await load(plant_id);
    return sent && (sent.thumbs.length > count ? plant_id : null);
  }
  const { data: all } = await ask(t, api.trees.get({ map: true }, options), alerts, proposalsIn);
  // Others may have proposed a tree at the same place.
  for (const id of (place && all && idsAt(place, all)) ?? []) {
    const one = await load(id);
    if (!one) return;
    if (one.is_mine && isSameText(description, one.text)) return id;
  }
  return all && null;
};

/** The city has another part: first the proposal with its first picture, then each further picture. */
export function goOnAfter(form: Form<Entered>, plant_id: Id) {
  const { upload_step, pictures } = form.values;
  form.set({ plant_id, upload_step: Math.min(upload_step + 1, pictures.length) });
}

/** For `useDelivery`: the next part that the city doesn't have yet, if there is one. */
export function nextPart({ plant_id: id, upload_step, pictures, place, address, description }: Entered) {
  const picture = pictures[upload_step];
  if (id)
    return (
      picture && {
        send: () => api.trees.addPicture({ id, picture }),
        alerts,
        read: from({ info: { status: number } }, ({ info }) => isDone(info.status) && id),
      }
    );
  return (
    place && {
      send: () =>
        api.trees.make({ description, lat: place.latitude, lng: place.longitude, address, picture }),
      alerts,
      read: from(
        { info: record({ status: number }, { id: idOf }) },
        ({ info }) => isDone(info.status) && info.id,
      ),
    }
  );
}

/** The proposals that stand at this place, to about a metre: the city may round it. */
const idsAt = ({ latitude, longitude }: LatLng, proposals: readonly Proposal[]) =>
  proposals
    .filter(({ lat = 0, lng = 0 }) => Math.abs(lat - latitude) < 1e-5 && Math.abs(lng - longitude) < 1e-5)
    .map(({ id }) => id);
