import type { TextInput } from "react-native";
import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { FormFields } from "./form-fields";

const input = () => ({ focus: vi.fn() }) as Partial<TextInput> as TextInput;

test("an error stays under its field until the person goes back to it or changes it", () => {
  vi.useFakeTimers();
  Common.occludeView = vi.fn();
  const redraw = vi.fn();
  const form = new FormFields({ email: "", password: "" }, redraw);
  const email = input();
  const password = input();
  form.field("email").onRef(email);
  form.field("password").onRef(password);
  expect(Common.occludeView).toHaveBeenCalledTimes(2);
  form.field("email").value.set("anna ");
  form.field("password").value.set("a b ");
  expect(form.values).toEqual({ email: "anna", password: "a b " });
  expect(redraw).not.toHaveBeenCalled();

  expect(form.showErrors({ email: "Błędny adres" })).toBe(true);
  expect(form.showErrors({ password: "Brak hasła" })).toBe(true);
  expect(form.showErrors({ email: false, password: "" })).toBe(false);
  expect(String(form.field("email").error)).toBe("Błędny adres");

  form.field("email").onFocus();
  form.field("password").onFocus();
  expect(form.field("email").error).toBeUndefined();
  vi.runAllTimers();
  // The user has moved on meanwhile: the focus doesn't jump back.
  expect(email.focus).not.toHaveBeenCalled();
  expect(password.focus).toHaveBeenCalledOnce();

  form.showErrors({ password: "Brak hasła" });
  form.field("password").value.set("a b c");
  expect(form.field("password").error).toBeUndefined();
});
