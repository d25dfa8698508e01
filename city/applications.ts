import { Hono } from "hono";
import { DateTime } from "luxon";
import { CARD_POINTS, type Resident } from "./data/residents";
import { cardStates } from "./data/texts";
import { type People, refusal } from "./people";

const SUBMITTED = 1;
const PHOTO = "data:image/jpeg;base64,";
const PHOTO_SIZE = [194, 222];

/** Reads the width and height from the start of a PNG. */
function sizeOf(photo: string) {
  const png = Buffer.from(photo.slice(PHOTO.length), "base64");
  return png.subarray(1, 4).toString() === "PNG" && [png.readUInt32BE(16), png.readUInt32BE(20)];
}

const isUnderWay = ({ person }: Resident) =>
  Boolean(person.renew_in_progress) || [1, 2, 3].includes(Number(person.last_card_state));

/** Requests for a resident card. */
export function applications(people: People) {
  const api = new Hono();

  api.post("/cards/submit", async (c) => {
    const form = (await c.req.parseBody()) as Record<string, string>;
    const resident = people.member(c, form.person_id);
    const photo = form["photo-uri"] ?? "";
    const point = CARD_POINTS.find(({ id }) => id === Number(form.point_id));
    if (!photo.startsWith(PHOTO) || String(sizeOf(photo)) !== String(PHOTO_SIZE))
      throw new Error("An application without a photo");
    if (!point || form.program0 !== "1" || ![form.reason1, form.reason2, form.reason4].includes("true"))
      throw new Error("An application with something missing");
    if (!resident.accepted?.["application 0"]) return refusal(c, "Musisz zaakceptować regulamin");
    if (isUnderWay(resident)) return refusal(c, "Wniosek o kartę został już złożony");

    const { person } = resident;
    const id = 600 + people.residents.indexOf(resident);
    const request = {
      id,
      card_id: "",
      card_state: SUBMITTED,
      card_state_name: cardStates.pl[SUBMITTED],
      card_photo: photo.slice(PHOTO.length),
      card_owner_name: `${person.firstname} ${person.lastname}`,
      first_name: person.firstname,
      last_name: person.lastname,
      date_of_submission: DateTime.now().toISODate(),
      card_point_name: point.name,
    };
    const isRenewal = person.has_any_active_cards;
    Object.assign(person, { last_any_state_card_state: SUBMITTED, last_request_id: id });
    if (isRenewal) {
      person.renew_in_progress = 1;
      resident.requests = [request, ...(resident.requests ?? [])];
    } else {
      if (person.card_info) resident.requests = [person.card_info, ...(resident.requests ?? [])];
      Object.assign(person, { card_status: SUBMITTED, last_card_state: SUBMITTED, card_info: request });
    }
    return c.json({ status: 0 });
  });

  return api;
}
