/*
 * Serves a poll whose counts start from fixed numbers and grow with the votes held in memory. Both
 * routes answer through `seenBy`, which counts anew on each request, so a vote shows at once.
 */
import { Hono } from "hono";
import type { Poll } from "@/ui/poll-widget";

const choices: [name: string, votes: number][] = [
  ["Więcej ławek nad kanałem", 214],
  ["Dłużej otwarta biblioteka", 178],
  ["Plac zabaw na Wyspie Solnej", 96],
];

/** The city's poll. Each session has one vote; all guests together count as one. */
export function poll() {
  const api = new Hono();
  const votes = new Map<string, readonly number[]>();

  const seenBy = (voter: string): { poll: Poll } => ({
    poll: {
      question: "Na co miasto ma wydać resztę budżetu obywatelskiego?",
      type: 2,
      voted: votes.has(voter),
      answers: choices.map(([name, before], index) => ({
        id: index + 1,
        name,
        votes: before + [...votes.values()].filter((ids) => ids.includes(index + 1)).length,
        voted_by_you: votes.get(voter)?.includes(index + 1) ?? false,
      })),
    },
  });

  api.post("/contents/poll", (c) => c.json(seenBy(c.req.header("Authorization") ?? "")));
  api.post("/contents/poll/vote", async (c) => {
    const voter = c.req.header("Authorization") ?? "";
    const ids = JSON.parse(String((await c.req.parseBody()).votes)) as number[];
    // Ids are places counted from one, so 0 and 4 find no choice and are refused before anything
    // is stored.
    if (ids.length === 0 || ids.some((id) => !choices[id - 1])) throw new Error("A vote for nothing");
    // A later vote replaces the voter's earlier one.
    votes.set(voter, ids);
    return c.json(seenBy(voter));
  });
  return api;
}
