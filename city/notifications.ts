import { type Context, Hono } from "hono";

type Wishes = Record<string, string>;

/** The channels have longer names in the city's own records. */
const named = ({ alerts, events, news, fillings, air, ...others }: Wishes) => ({
  notify_communicates: alerts,
  notify_events: events,
  notify_news: news,
  notify_fillings: fillings,
  notify_air: air,
  ...others,
});

/** The notification settings of each phone. */
export class Notifications {
  /** By the push token. */
  readonly phones = new Map<string, Wishes>();

  routes() {
    const api = new Hono();
    const keep = async (c: Context) => {
      const { besrv, ...wishes } = (await c.req.parseBody()) as Wishes;
      if (!wishes.registration_id)
        return c.json({ message: { type: "error", content: "registration_id" } }, 400);
      this.phones.set(wishes.registration_id, wishes);
      return c.json({ notifications: { status: 0, settings: named(wishes) } });
    };
    api.post("/contents/notifications/register", keep);
    api.post("/contents/notifications/onlogin", keep);
    api.post("/contents/notifications/get_push_settings", async (c) => {
      const { registration_id } = (await c.req.parseBody()) as Wishes;
      const wishes = this.phones.get(registration_id ?? "");
      return c.json({ notifications: wishes ? { status: 0, settings: named(wishes) } : { status: 1 } });
    });
    api.post("/contents/notifications/unregister", async (c) => {
      const { registration_id } = (await c.req.parseBody()) as Wishes;
      this.phones.delete(registration_id ?? "");
      return c.json({ notifications: { status: 0 } });
    });
    return api;
  }
}
