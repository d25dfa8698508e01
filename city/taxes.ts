import { Hono } from "hono";
import type { PitInfo, PitVerificationPoint } from "@/card/holders/taxes/queries";
import type { People, Resident } from "./people";

const open = (from: string, to: string): PitVerificationPoint["opening_hours"] => ({
  ...Object.fromEntries(
    ["monday", "tuesday", "wednesday", "thursday", "friday"].map((day) => [day, [from, to]]),
  ),
  saturday: [],
  sunday: [],
});

const points: PitVerificationPoint[] = [
  {
    id: 1,
    address: {
      name: "Urząd Miasta",
      street: "Ratuszowa",
      building_number: "1",
      postal_code: "81-030",
      city: "Morvik",
    },
    opening_hours: open("8:00", "16:00"),
  },
  {
    id: 2,
    address: {
      name: "Punkt Mieszkańca w Porcie",
      street: "Portowa",
      building_number: "7",
      postal_code: "81-034",
      city: "Morvik",
    },
    opening_hours: open("10:00", "18:00"),
  },
];

/** The proof of paying taxes in the city. A receipt is checked at once, other documents take days. */
export function taxes(people: People) {
  const api = new Hono();
  const no = (error_message: string, more = {}) => ({ error_message, ...more });
  const isFor = ({ person }: Resident, request: string | undefined) =>
    String(person.card_info?.id) === request;

  api.get("/pit/info", (c) => {
    const web = `${new URL(c.req.url).origin}/www`;
    return c.json({
      upo_instruction_url: `${web}/upo`,
      instruction_url: `${web}/weryfikacja-pit`,
      phone_number: "555010020",
    } satisfies PitInfo);
  });
  api.get("/pit/stationary-verification-points", (c) => c.json(points));

  api.get("/pit/verification-requests/status", (c) => {
    const resident = people.member(c, c.req.query("person_id"));
    const { taxes: request } = resident;
    if (!request) return c.json(no("Wniosek weryfikacyjny nie został znaleziony"), 404);
    const answer = { ...request };
    if (request.online_type === "upo" && request.status === "processing") request.status = "verified";
    if (request.online_type === "upo" && request.status === "pending") request.status = "processing";
    return c.json(answer);
  });

  api.post("/pit/verification-requests", async (c) => {
    const sent = await c.req.parseBody();
    const resident = people.member(c, String(sent.person_id));
    if (!isFor(resident, String(sent.card_request_id)))
      return c.json(no("Nie znaleziono wniosku o kartę"), 400);
    if (["pending", "processing"].includes(`${resident.taxes?.status}`))
      return c.json(no("Aktywny wniosek już istnieje ze statusem pending"), 400);
    const { online_type, reference_number } = sent;
    if (online_type === "upo" && !/^[\da-z]{32}$/i.test(String(reference_number)))
      return c.json(
        no("Nieprawidłowe dane", { error_messages: { reference_number: ["Brak numeru referencyjnego"] } }),
        422,
      );
    if (online_type === "file_attachment" && !(sent["files[0]"] instanceof File))
      throw new Error("Documents are missing");
    resident.taxes = { status: "pending", type: String(sent.type), online_type: String(online_type || "") };
    return c.json({ data: resident.taxes });
  });

  api.post("/pit/verification-requests/cancel", async (c) => {
    const { person_id, card_request_id } = (await c.req.parseBody()) as Record<string, string>;
    const resident = people.member(c, person_id);
    if (!isFor(resident, card_request_id) || resident.taxes?.status !== "pending")
      return c.json(no("Nie można anulować wniosku"), 400);
    resident.taxes = undefined;
    return c.json({ status: "rejected" });
  });
  return api;
}
