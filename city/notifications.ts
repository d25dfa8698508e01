import { type Context, Hono } from "hono";

/** The fields under which a phone sends its wishes and gets them back, where the two differ. */
const sentAs: Record<string, string> = {
  notify_communicates: "alerts",
  notify_events: "events",
  notify_news: "news",
  notify_fillings: "fillings",
  notify_air: "air",
};
const details = ["alerts", "events", "news", "fillings", "air"].flatMap((channel) => [
  `${channel}_at_night`,
  `${channel}_at_weekends`,
]);
const hours = ["events", "news", "fillings"].flatMap((channel) => [
  `${channel}_hours_from`,
  `${channel}_hours_to`,
]);
const all = [...Object.keys(sentAs), ...details, ...hours, "air_level", "air_district"];

type Wishes = Record<string, string>;

/** Which notifications each phone wants. */
export function notifications() {
  const phones = new Map<string, Wishes>();
  const api = new Hono();

  const keep = async (c: Context) => {
    const wishes = (await c.req.parseBody()) as Wishes;
    const missing = [
      "platform",
      "registration_id",
      "client_package_name",
      ...all.map((name) => sentAs[name] ?? name),
    ].filter((name) => wishes[name] === undefined);
    if (missing.length > 0) throw new Error(`A phone's wishes without ${missing}`);
    phones.set(wishes.registration_id as string, wishes);
    return wishes;
  };
  const answer = (wishes?: Wishes) => ({
    notifications: {
      status: wishes ? 0 : -1,
      ...(wishes && {
        settings: Object.fromEntries(all.map((name) => [name, wishes[sentAs[name] ?? name]])),
      }),
    },
  });

  api.post("/contents/notifications/get_push_settings", async (c) => {
    const { registration_id = "" } = (await c.req.parseBody()) as Wishes;
    return c.json(answer(phones.get(registration_id)));
  });
  api.post("/contents/notifications/register", async (c) => c.json(answer(await keep(c))));
  api.post("/contents/notifications/onlogin", async (c) => c.json(answer(await keep(c))));
  api.post("/contents/notifications/unregister", async (c) => {
    phones.delete((await keep(c)).registration_id as string);
    return c.json({ status: "ok" });
  });

  return api;
}
