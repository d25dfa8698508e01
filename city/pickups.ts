/*
 * Takes orders for pickups of bulky waste or ash, and tells how far an order has got. Photos have
 * to be uploaded before the order, which names them by the numbers that the upload returned. An
 * accepted order joins `requests`, where the check route finds it by its `public_id`. Requests and
 * the photo count live in memory, so each instance starts afresh with the same three requests.
 */
import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import type { ItemType, PickupRequest } from "@/waste/pickup/pickup";
import type { PickupKind } from "@/waste/pickup/queries";
import type { RequestStatus } from "@/waste/status";
import type { Loose } from "./sent";
import { streetsLike } from "./waste";

const statuses = { received: "Przyjęte", planned: "W realizacji", done: "Zrealizowane" };
/**
 * The position of a key in `statuses` gives its number: received is 1, planned 2, done 3.
 * Reordering the keys would change what the check route sends.
 */
const numberOf = Object.fromEntries(Object.keys(statuses).map((status, index) => [status, index + 1]));

const kinds: Loose<PickupKind, "is_public">[] = [
  { id: 1, name: "Odpadów wielkogabarytowych", is_public: 1 },
  { id: 2, name: "Popiołu", is_public: 1 },
];

const itemTypes: Loose<ItemType, "allow_custom_amount" | "allow_custom_input">[] = [
  { id: 1, name: "Kanapa lub wersalka", allow_custom_amount: 1 },
  { id: 2, name: "Fotel", allow_custom_amount: 1 },
  { id: 3, name: "Szafa lub komoda", allow_custom_amount: 1 },
  { id: 4, name: "Materac", allow_custom_amount: 1 },
  { id: 5, name: "Opony", allow_custom_amount: 1 },
  { id: 6, name: "Dywan lub wykładzina" },
  { id: 7, name: "Inne odpady", allow_custom_input: 1 },
];

interface Pickup {
  public_id: string;
  status: keyof typeof statuses;
  created: DateTime;
  /**
   * Absent from the requests that exist from the start.
   */
  order?: PickupRequest;
}

/** The environment service, which fetches what doesn't fit into a bin. */
export class Pickups {
  readonly requests: Pickup[] = [
    { public_id: "WG1001", status: "done", created: DateTime.now().minus({ days: 23 }) },
    { public_id: "WG1002", status: "planned", created: DateTime.now().minus({ days: 4 }) },
    { public_id: "PO1003", status: "received", created: DateTime.now().minus({ days: 1 }) },
  ];
  /**
   * The number of photos taken so far, which is also the latest photo's id. The photos themselves
   * aren't kept.
   */
  private files = 0;

  routes() {
    const api = new Hono();
    api.get("/dict/public/issue/types", (c) => c.json({ data: kinds }));
    api.get("/dict/big-waste-types", (c) => c.json({ data: itemTypes }));
    api.get("/addresses/search-street", (c) => c.json(streetsLike(c.req.query("streetName"))));
    api.post("/files", async (c) => {
      const { file } = await c.req.parseBody();
      if (!(file instanceof File) || file.type !== "image/jpeg" || file.size === 0)
        throw new Error("A photo that is none");
      this.files += 1;
      return c.json({ id: this.files });
    });
    api.post("/public/issues", (c) => this.take(c));
    api.post("/public/issues/check", async (c) => {
      const { public_id } = await c.req.parseBody();
      const found = this.requests.find((request) => request.public_id === public_id);
      // An unknown number gets a normal reply with a null message, not an error status.
      if (!found) return c.json({ message: null });
      return c.json({
        status: { id: numberOf[found.status] ?? 0, name: statuses[found.status] },
        created_at: found.created.toFormat("yyyy-MM-dd HH:mm:ss"),
      } satisfies RequestStatus);
    });
    return api;
  }

  private async take(c: Context) {
    const order = (await c.req.json()) as PickupRequest;
    const { issuer, big_waste, ash } = order;
    // Photo ids run from 1 to `files`: after two uploads, an order that names photo 3 is refused.
    if (!(big_waste ?? ash) || order.pictures.some((id) => Number(id) > this.files))
      throw new Error("A pickup of nothing, or with photos that never came");
    const { street, building_number } = issuer.address;
    // Spreading `false` adds nothing, so only the failing fields appear, each under its path in
    // the order. The street has to be among the matches exactly as written.
    const errors = {
      ...(!streetsLike(street).includes(street) && { "issuer.address.street": ["Nie ma takiej ulicy."] }),
      ...(!/^\d/.test(building_number) && { "issuer.address.building_number": ["Nie ma takiego domu."] }),
    };
    // This goes out with status 200, so a client has to look for `errors`.
    if (Object.keys(errors).length > 0)
      return c.json({ message: "Podany adres jest nieprawidłowy.", errors });
    // With the three initial requests, the first new id is 3 + 1001 = 1004, right after PO1003.
    // Ids stay unique only as long as nothing is removed from `requests`.
    const id = this.requests.length + 1001;
    const public_id = `${big_waste ? "WG" : "PO"}${id}`;
    this.requests.push({ public_id, status: "received", created: DateTime.now(), order });
    return c.json({ id, public_id });
  }
}
