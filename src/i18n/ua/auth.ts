import type { auth as polish } from "../pl/auth";
import type { SameShape } from "../shape";

export const auth: SameShape<typeof polish> = {
  login: "УВІЙТИ",
  forgot_password: "нагадати пароль",
  reset: { title: "Скинути пароль" },
};
