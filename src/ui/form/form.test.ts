import { expect, test } from "vitest";
import { Form } from ".";

test("a page that closes while the next one opens takes nothing from its form", () => {
  const typed = { email: "anna@morvik.example", password: "Latarnia7" };
  const form = new Form("Login", { email: "", password: "" });
  const [closeFirst, closeNext] = [form.openPage(true), form.openPage(true)];
  form.field("email").value.set(typed.email);
  form.field("password").value.set(typed.password);
  closeFirst();
  expect(form.values).toEqual(typed);
  expect(form.isBegun).toBe(true);
  closeNext();
  expect(form.values.password).toBe("");
});
