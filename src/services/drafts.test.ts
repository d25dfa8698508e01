import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { openDraft } from "./drafts";
import { beginSession, logout } from "./session";

const signIn = (user_id: number) => beginSession({ key: `K${user_id}`, token: "T", user_id });
const signOut = () => logout({ noOkMessage: true });
const open = () => openDraft("letter", { subject: "", text: "" });

beforeEach(async () => {
  vi.stubGlobal("fetch", async () => Response.json({}));
  Common.checkConnectivity = (async (online: () => unknown) => online()) as typeof Common.checkConnectivity;
  await signOut();
  // A sign-in takes over what the previous test has left.
  signIn(0);
  await signOut();
  signIn(9);
  await signOut();
});

test("a draft is kept for its own user until the city has it", async () => {
  signIn(1);
  open().values.text = "Dzień dobry";
  await signOut();
  expect(open().values.text).toBe("");
  signIn(1);
  const letter = open();
  expect(letter.values.text).toBe("Dzień dobry");
  letter.end();
  expect(open().values.text).toBe("");

  open().values.text = "Dobry wieczór";
  await signOut();
  signIn(2);
  expect(open().values.text).toBe("");
  await signOut();
  signIn(1);
  expect(open().values.text).toBe("Dobry wieczór");
});

test("after a sign-in, a guest's draft joins the user's earlier one", async () => {
  signIn(1);
  open().values.text = "Dzień dobry";
  await signOut();
  const letter = open();
  letter.values.subject = "Pytanie";
  signIn(1);
  expect(open().values).toEqual({ subject: "Pytanie", text: "Dzień dobry" });
});

test("what is in doubt stays with its own user", async () => {
  signIn(1);
  open().doubt = { doneBy: 1 };
  await signOut();
  expect(open().doubt).toBeUndefined();
  signIn(1);
  expect(open().doubt).toEqual({ doneBy: 1 });
  signIn(2);
  expect(open().doubt).toBeUndefined();
});
