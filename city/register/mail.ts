/*
 * Keeps a mailbox for each account and serves it. `of` fills a box at its first use and returns
 * the same array from then on, so what the handlers change in a message stays changed. Reading
 * sets a date, deleting sets a flag and sending appends; no handler removes a message. A sent
 * message goes into the sender's own box alone. `lastId` is shared by the boxes, so no two
 * messages have the same id.
 */
import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import { type Letter, labels, OFFICE, received, sent, trashed } from "../data/letters";
import type { RegisterAccount, SchoolData } from "../data/schools";
import { type AccountOf, ids, teachersOf } from "./school";

/**
 * Dates are in seconds, not milliseconds, and a `ReadDate` of 0 means unread. `Subject` and `Body`
 * hold text that has passed through `written`, quotes included.
 */
interface Message {
  Id: number;
  Subject: string;
  Body: string;
  SendDate: number;
  Sender: { Id: number };
  Receiver: { Id: number }[];
  ReadDates: { ReceiverId: number; ReadDate: number }[];
  Labels: { Id: number }[];
  MessageFiles: { Id: number; Name: string; Url: string }[];
  inSended: boolean;
  inTrash: boolean;
}

const OFFICE_ID = 290;

/** The register encodes texts as JSON a second time, in ASCII only. */
const written = (text: string) =>
  JSON.stringify(text).replace(
    /[^\u0020-\u007e]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );

/**
 * Anything but an array gives an empty list, so callers can pass a missing field.
 */
const ofIds = (all: unknown) => (Array.isArray(all) ? all.map((id) => ({ Id: Number(id) })) : []);

const refused = (c: Context, MessagePL: string, status: 400 | 404 = 400) =>
  c.json({ Status: "Error", MessagePL }, status);

/** The possible recipients. A person may be in two groups. */
function groupsOf(school: SchoolData) {
  // The parts of a name are reversed to put the surname first. The first teacher also makes up the
  // group of the class teacher, hence one person in two groups.
  const teachers = teachersOf(school).map((name) => ({
    Id: String(ids.teacher(school, name)),
    Label: name.split(" ").reverse().join(" "),
  }));
  return [
    { Label: "Wychowawca", Receivers: teachers.slice(0, 1) },
    { Label: "Nauczyciele", Receivers: teachers },
    { Label: "Administracja", Receivers: [{ Id: String(OFFICE_ID), Label: OFFICE }] },
  ];
}

/** The mailboxes of the register's accounts. */
export class Mail {
  private readonly boxes = new Map<number, Message[]>();
  private lastId = 50_000;

  /** All messages of an account, the newest first. */
  of({ Id, pupil: [name] = ["Uczeń", ""], school }: RegisterAccount, origin = ""): Message[] {
    // Since a box is built once, the origin of the first call stays in the addresses of its
    // attachments.
    const kept = this.boxes.get(Id);
    if (kept) return kept;
    const person = (from: Letter["from"]) => ({
      Id: from === "office" ? OFFICE_ID : ids.teacher(school, school.subjects[from]?.teacher ?? ""),
    });
    const message = (letter: Letter, state: { inSended?: boolean; inTrash?: boolean } = {}): Message => {
      // The extra hour puts even a letter with `ago` 0 before a message written now.
      const SendDate = Math.floor(DateTime.now().minus({ days: letter.ago, hours: 1 }).toSeconds());
      // In a sent letter `from` holds the other side, so it becomes the receiver.
      const reader = state.inSended ? person(letter.from).Id : Id;
      // The order of the fields matters: `Id` raises `lastId`, and the files' ids are then made
      // from it, so message 50,001 has files 500,010, 500,011 and so on. `state` comes last to
      // override the two flags.
      return {
        Id: ++this.lastId,
        Subject: written(letter.subject),
        Body: written(letter.text),
        SendDate,
        Sender: state.inSended ? { Id } : person(letter.from),
        Receiver: [{ Id: reader }],
        ReadDates: [{ ReceiverId: reader, ReadDate: letter.isUnread ? 0 : SendDate + 600 }],
        Labels: ofIds(letter.labels),
        MessageFiles: (letter.files ?? []).map((Name, index) => ({
          Id: this.lastId * 10 + index,
          Name,
          Url: `${origin}/register/2.0/Messages/Attachments/${encodeURIComponent(Name)}`,
        })),
        inSended: false,
        inTrash: false,
        ...state,
      };
    };
    const box = [
      ...received(name).map((letter) => message(letter)),
      ...trashed.map((letter) => message(letter, { inTrash: true })),
      ...sent(name).map((letter) => message(letter, { inSended: true })),
    ];
    this.boxes.set(Id, box);
    return box;
  }

  routes(accountOf: AccountOf) {
    const api = new Hono();
    const boxOf = (c: Context) => this.of(accountOf(c), new URL(c.req.url).origin);
    // Looks in the caller's own box, so the id of another account's message is answered like an
    // unknown one.
    const found = (c: Context) => boxOf(c).find(({ Id }) => String(Id) === c.req.param("id"));
    const unknown = (c: Context) => refused(c, "Nie ma takiej wiadomości", 404);

    api.get("/Messages", (c) => {
      const { page = "1", limit = "10", inSended, inTrash } = c.req.query();
      // Both flags must match, and a missing parameter means false, so the inbox is asked for with
      // neither. `filter` makes a new array, so sorting leaves the box as it is.
      const folder = boxOf(c)
        .filter((message) => message.inSended === Boolean(inSended) && message.inTrash === Boolean(inTrash))
        .sort((one, other) => other.SendDate - one.SendDate);
      const from = (Number(page) - 1) * Number(limit);
      return c.json({ Messages: folder.slice(from, from + Number(limit)) });
    });
    api.get("/Messages/Unread", (c) => {
      const { Id } = accountOf(c);
      const isUnread = ({ inTrash, ReadDates }: Message) =>
        !inTrash && ReadDates.some(({ ReceiverId, ReadDate }) => ReceiverId === Id && !ReadDate);
      return c.json({ UnreadMessages: boxOf(c).filter(isUnread).length });
    });
    api.get("/Messages/Label", (c) => c.json({ Labels: accountOf(c) && labels }));
    api.get("/Messages/ReceiversGroup", (c) => {
      const groups = groupsOf(accountOf(c).school);
      const url = new URL(c.req.url);
      return c.json({
        ReceiversGroup: groups.map(({ Label }, place) => ({
          Label,
          Url: `${url.origin}${url.pathname}/${place}`,
        })),
      });
    });
    api.get("/Messages/ReceiversGroup/:place", (c) =>
      c.json({ ReceiversGroup: [groupsOf(accountOf(c).school)[Number(c.req.param("place"))]] }),
    );
    api.get("/Messages/Attachments/:name", (c) => {
      accountOf(c);
      const name = encodeURIComponent(c.req.param("name"));
      return c.json({ DownloadUrl: `${new URL(c.req.url).origin}/register/files/${name}` });
    });
    // Has to be registered after the fixed paths: Hono tries handlers in order, and `Unread` or
    // `Label` would otherwise be taken for an id and answered with 404.
    api.get("/Messages/:id", (c) => {
      const message = found(c);
      if (!message) return unknown(c);
      // `||=` keeps the time of the first reading. The date is set in the box itself, so the
      // unread count falls too.
      for (const date of message.ReadDates)
        if (date.ReceiverId === accountOf(c).Id) date.ReadDate ||= Math.floor(Date.now() / 1000);
      // Its files are known from the list.
      return c.json({ Message: { ...message, MessageFiles: undefined } });
    });
    api.put("/Messages/:id", async (c) => {
      const message = found(c);
      const { action } = await c.req.json();
      if (!message) return unknown(c);
      if (!["delete", "restore"].includes(action)) return refused(c, "Nieznane polecenie");
      message.inTrash = action === "delete";
      return c.json({ Message: message });
    });
    api.post("/Messages", async (c) => {
      const { Id } = accountOf(c);
      const { subject, body, receivers, originalMessageId } = await c.req.json();
      const answered = boxOf(c).find((message) => message.Id === originalMessageId);
      // A reply goes to the original's sender, or to the same receivers if the original was sent
      // from this box; the request's own `receivers` count only when no original is found.
      const to = answered ? (answered.inSended ? answered.Receiver : [answered.Sender]) : ofIds(receivers);
      if (!subject || !body || to.length === 0) return refused(c, "Brakuje tematu, treści lub odbiorcy");
      const message: Message = {
        Id: ++this.lastId,
        Subject: written(subject),
        Body: written(body),
        SendDate: Math.floor(Date.now() / 1000),
        Sender: { Id },
        Receiver: to,
        ReadDates: to.map((receiver) => ({ ReceiverId: receiver.Id, ReadDate: 0 })),
        Labels: [],
        MessageFiles: [],
        inSended: true,
        inTrash: false,
      };
      boxOf(c).push(message);
      return c.json({ Message: message });
    });
    api.on(["DELETE", "POST"], "/Messages/ManagedLabels/:id", async (c) => {
      const message = found(c);
      if (!message) return unknown(c);
      const given = ofIds((await c.req.json()).labels);
      // The given labels are taken out for both methods and put back for `POST`, so adding one
      // again doesn't double it: with 1 and 2 present, posting 2 and 3 gives 1, 2, 3, while
      // deleting them leaves 1.
      const others = message.Labels.filter(({ Id }) => !given.some((label) => label.Id === Id));
      message.Labels = c.req.method === "POST" ? [...others, ...given] : others;
      return c.json({ MessageLabels: message.Labels });
    });
    return api;
  }
}
