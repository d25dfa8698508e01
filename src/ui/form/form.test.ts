import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { Form, formOf } from ".";

test("a page that closes while the next one opens takes nothing from its form", () => {
  const typed = { email: "anna@morvik.example", password: "Latarnia7" };
  const form = new Form("Query Login", { email: "", password: "" });
  const [closeFirst, closeNext] = [form.openPage(true), form.openPage(true)];
  form.field("email").value.set(typed.email);
  form.field("password").value.set(typed.password);
  closeFirst();
  expect(form.values).toEqual(typed);
  expect(form.isBegun).toBe(true);
  closeNext();
  expect(form.values.password).toBe("");
});

test("a form in doubt keeps what was sent, and finds out about it instead of being sent again", async () => {
  const form = formOf("Letter", { text: "", way: ["write"] as readonly ("write" | "send")[] });
  form.set({ text: "Jutro" });
  form.doubt = { doneBy: Date.now() };
  form.set({ text: "Pojutrze" });
  form.go("send");
  expect(form.values).toEqual({ text: "Jutro", way: ["write", "send"] });
  expect(form.field("text").readonly).toBe(true);

  const act = vi.fn();
  form.settle = vi.fn(() => {
    form.doubt = undefined;
  });
  await form.send(act);
  expect(form.settle).toHaveBeenCalledWith(true);
  expect(act).not.toHaveBeenCalled();
  await form.send(act);
  expect(act).toHaveBeenCalledTimes(1);
});

test("who has left a refused form reads in a message what shows under its fields", () => {
  const setAlert = vi.fn();
  Object.assign(Common, { setAlert });
  const form = new Form("Permission 7", { pesel: "" });
  const problem = { why: "refused", alert: "Zły PESEL", errors: { pesel: "Zły PESEL" } } as const;
  const leave = form.startShowing();
  const tell = () => form.tell(translateDefault, problem);
  tell();
  expect(setAlert).toHaveBeenLastCalledWith({ alert: "" });
  leave();
  tell();
  expect(setAlert).toHaveBeenLastCalledWith({ alertTitle: "Upoważnienie", alert: "Zły PESEL" });
});
