import { Hono } from "hono";
import { DateTime } from "luxon";
import type { RequestStatus } from "@/waste/status";
import { streetsLike } from "./waste";

const statuses = { received: "Przyjęte", planned: "W realizacji", done: "Zrealizowane" };
const numberOf = Object.fromEntries(Object.keys(statuses).map((status, index) => [status, index + 1]));

interface Pickup {
  public_id: string;
  status: keyof typeof statuses;
  created: DateTime;
}

/** The environment service, which fetches what doesn't fit into a bin. */
export class Pickups {
  readonly requests: Pickup[] = [
    { public_id: "WG1001", status: "done", created: DateTime.now().minus({ days: 23 }) },
    { public_id: "WG1002", status: "planned", created: DateTime.now().minus({ days: 4 }) },
    { public_id: "PO1003", status: "received", created: DateTime.now().minus({ days: 1 }) },
  ];

  routes() {
    const api = new Hono();
    api.get("/addresses/search-street", (c) => c.json(streetsLike(c.req.query("streetName"))));
    api.post("/public/issues/check", async (c) => {
      const { public_id } = await c.req.parseBody();
      const found = this.requests.find((request) => request.public_id === public_id);
      if (!found) return c.json({ message: null });
      return c.json({
        status: { id: numberOf[found.status] ?? 0, name: statuses[found.status] },
        created_at: found.created.toFormat("yyyy-MM-dd HH:mm:ss"),
      } satisfies RequestStatus);
    });
    return api;
  }
}
