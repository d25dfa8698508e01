import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";
import type { LatLng } from "@/ui/map";
import { type Proposal, placeOf } from "../proposal";
import { listed } from "../queries";

/** What a pupil has entered, and how much of it the city has. */
export interface Entered {
  way: readonly ("place" | "pictures" | "description")[];
  place: LatLng | null;
  address: string;
  /** JPEG in Base64. */
  pictures: readonly string[];
  description: string;
  agreement: boolean;
  /** The city's number of the proposal, once that has been made. */
  plant_id: Id;
  /** How many pictures the city has; one goes with the proposal itself. */
  upload_step: number;
  /** What was sent last got no answer: the city may have it. */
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

type Reply = { info?: { status?: unknown; id?: Id } };
const isDone = ({ info }: Reply) => Number(info?.status ?? -1) === 0;

type Outcome = Promise<{ alert?: string } | undefined>;

/**
 * The proposal goes first, with a picture if there is one, then each further picture by itself. What has arrived isn't sent
 * again: after a failure it goes on with what is missing. Gives the problem, if there was one.
 */
export async function sendProposal(form: Form<Entered>, t: Translator): Outcome {
  const problem = (await make(form, t)) ?? (await recount(form, t));
  if (problem) return problem;
  while (form.values.upload_step < form.values.pictures.length) {
    const { plant_id: id, upload_step, pictures } = form.values;
    const sent = await ask(
      t,
      api.trees.addPicture({ id, picture: pictures[upload_step] ?? "" }),
      alerts,
      (reply: Reply) => (isDone(reply) ? true : undefined),
    );
    if (sent.problem) {
      form.set({ isUnsure: sent.problem.why === "unanswered" });
      return sent.problem;
    }
    form.set({ upload_step: upload_step + 1 });
  }
}

/** After a silence the city alone knows how many pictures it has. */
async function recount(form: Form<Entered>, t: Translator): Outcome {
  const { plant_id: id, isUnsure, pictures } = form.values;
  if (!isUnsure) return;
  const { data: count, problem } = await ask(
    t,
    api.trees.getTree({ id, withSession: true }),
    alerts,
    ({ plant }: { plant?: Proposal }) => plant && (plant.thumbs?.length ?? 0),
  );
  if (problem) return problem;
  form.set({ upload_step: Math.min(count, pictures.length), isUnsure: false });
}

async function make(form: Form<Entered>, t: Translator): Outcome {
  const { plant_id, isUnsure, place, address, description, pictures } = form.values;
  if (plant_id || !place) return;
  const [picture] = pictures;
  if (isUnsure) {
    const { data, problem } = await ask(t, api.trees.get({ map: true }), alerts, listed);
    if (problem) return problem;
    const arrived = data.find((one) => isSamePlace(placeOf(one), place));
    if (arrived) return void form.set({ plant_id: arrived.id });
  }
  const proposal = { description, lat: place.latitude, lng: place.longitude, address, picture };
  const { data: id, problem } = await ask(t, api.trees.make(proposal), alerts, (reply: Reply) =>
    isDone(reply) && reply.info?.id ? reply.info.id : undefined,
  );
  form.set(
    problem
      ? { isUnsure: problem.why === "unanswered" }
      : { plant_id: id, upload_step: picture ? 1 : 0, isUnsure: false },
  );
  return problem;
}

const isSamePlace = (one: LatLng, other: LatLng) =>
  Math.abs(one.latitude - other.latitude) < 1e-6 && Math.abs(one.longitude - other.longitude) < 1e-6;
