import { requests, type WhenFocused } from "./client";

const YEAR_IN_SECONDS = "31536000";

export const auth = {
  login: (whenFocused: WhenFocused, email: string, password: string) =>
    requests.post(whenFocused, "/login", { email, password, ttl: YEAR_IN_SECONDS }),
  resetPassword: (whenFocused: WhenFocused, email: string) =>
    requests.post(whenFocused, "/users/reset", { email }),
  completeResetPassword: (
    whenFocused: WhenFocused,
    email: string,
    password: string,
    repeat_password: string,
    pin: string,
  ) => requests.post(whenFocused, "/users/resetcomplete", { email, password, repeat_password, pin }),
  checkPassword: (whenFocused: WhenFocused, password: string) =>
    requests.post(whenFocused, "/check_password", { force_key: 1, password }),
};
