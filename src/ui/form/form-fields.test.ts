import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import type { TextFieldHandle } from "../text-field";
import { FormFields } from "./form-fields";

const typed = (text: string) =>
  ({ value: () => text, focus: vi.fn(), view: () => null }) as Partial<TextFieldHandle> as TextFieldHandle;

test("an error stays under its field until the person goes back to it", () => {
  vi.useFakeTimers();
  Common.occludeView = vi.fn();
  const redraw = vi.fn();
  const form = new FormFields({ email: "", password: "" }, redraw);
  const email = typed("anna");
  const password = typed("");
  form.field("email").onRef(email);
  form.field("password").onRef(password);
  expect(Common.occludeView).toHaveBeenCalledTimes(2);
  expect(form.read()).toEqual({ email: "anna", password: "" });

  expect(form.showErrors({ email: "Błędny adres" })).toBe(true);
  expect(form.showErrors({ password: "Brak hasła" })).toBe(true);
  expect(form.showErrors({ email: false, password: "" })).toBe(false);
  expect(form.field("email").error).toBe("Błędny adres");

  form.field("email").onFocus();
  form.field("password").onFocus();
  expect(form.field("email").error).toBeUndefined();
  vi.runAllTimers();
  // The user has moved on meanwhile: the focus doesn't jump back.
  expect(email.focus).not.toHaveBeenCalled();
  expect(password.focus).toHaveBeenCalledOnce();

  form.field("email").onRef(null);
  expect(form.read().email).toBe("anna");
});
