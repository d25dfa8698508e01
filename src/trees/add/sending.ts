import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver, isDone, type Problem } from "@/services/ask";
import { from, id, number, record } from "@/services/replies";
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
  /** The next picture may have arrived without an answer. */
  isUnsure: boolean;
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
  isUnsure: false,
};

const alerts = ["PLANT_TREE_ADD_NETWORK_FAILED_ERROR", "PLANT_TREE_ADD_NETWORK_UNKNOWN_ERROR"] as const;

/**
 * Sends the proposal with its first picture, then each further picture. After a failure only the parts that the city
 * doesn't have yet are sent. Returns the problem, if there was one.
 */
export async function sendProposal(form: Form<Entered>, t: Translator): Promise<Problem | undefined> {
  const { plant_id, place } = form.values;
  if (!plant_id && place) {
    const { data, problem } = await make(form.values, place, t);
    if (problem) return problem;
    form.set({ plant_id: data, upload_step: form.values.pictures.length > 0 ? 1 : 0 });
  }
  while (form.values.upload_step < form.values.pictures.length) {
    const { problem } = await addPicture(form.values, t);
    form.set({ isUnsure: problem?.why === "in doubt" });
    if (problem) return problem;
    form.set({ upload_step: form.values.upload_step + 1 });
  }
}

const make = ({ address, description, pictures: [picture] }: Entered, place: LatLng, t: Translator) =>
  deliver(t, {
    what: "PlantTree",
    sent: { place, description, size: picture?.length },
    send: () => api.trees.make({ description, lat: place.latitude, lng: place.longitude, address, picture }),
    alerts,
    read: from({ info: record({ status: number }, { id }) }, ({ info }) => isDone(info.status) && info.id),
    find: async (options, { sent }) => {
      const { data } = await ask(t, api.trees.get({ map: true }, options), alerts, proposalsIn);
      return data && (data.find((one) => isSamePlace(placeOf(one), sent.place))?.id ?? null);
    },
  });

const addPicture = ({ plant_id: id, upload_step: count, pictures }: Entered, t: Translator) =>
  deliver(t, {
    what: `PlantTree ${id}`,
    send: () => api.trees.addPicture({ id, picture: pictures[count] ?? "" }),
    alerts,
    read: from({ info: { status: number } }, ({ info }) => isDone(info.status)),
    find: async (options) => {
      const request = api.trees.getTree({ id, withSession: true }, options);
      const { data } = await ask(t, request, alerts, proposalIn);
      return data && (data.thumbs.length > count || null);
    },
  });

const isSamePlace = (one: LatLng, other: LatLng) =>
  Math.abs(one.latitude - other.latitude) < 1e-6 && Math.abs(one.longitude - other.longitude) < 1e-6;
