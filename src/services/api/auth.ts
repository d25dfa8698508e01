import { flag, given } from "./address";
import { type Fields, requests, type WhenFocused } from "./client";

const YEAR = 31_536_000;

export const auth = {
  check: (
    whenFocused: WhenFocused,
    pesel: string | false = false,
    isChild = false,
    phone: string | false = false,
    email: string | false = false,
    password: string | false = false,
    repeatPassword: string | false = false,
  ) =>
    requests.post(whenFocused, "/users/checkmulti", {
      ...(pesel && { pesel, is_child: flag(isChild) }),
      phone: given(phone),
      email: given(email),
      password: given(password),
      repeat_password: given(repeatPassword),
    }),
  checkPassword: (whenFocused: WhenFocused, password: string) =>
    requests.post(whenFocused, "/check_password", { force_key: 1, password }),
  resetPassword: (whenFocused: WhenFocused, email: string) =>
    requests.post(whenFocused, "/users/reset", { email }),
  login: (whenFocused: WhenFocused, email: string, password: string) =>
    requests.post(whenFocused, "/login", { email, password, ttl: YEAR }),
  completeResetPassword: (
    whenFocused: WhenFocused,
    email: string,
    password: string,
    repeatPassword: string,
    pin: string,
  ) =>
    requests.post(whenFocused, "/users/resetcomplete", {
      email,
      password,
      repeat_password: repeatPassword,
      pin,
    }),
  registerFamily: (whenFocused: WhenFocused, household: object) =>
    requests.post(whenFocused, "/users/register/family", { packed: JSON.stringify(household) }),
  register: (whenFocused: WhenFocused, person: Fields) =>
    requests.post(whenFocused, "/users/register", person),
  registerFamilyMembers: (whenFocused: WhenFocused, members: object) =>
    requests.post(whenFocused, "/users/register/family/members", {
      packed: JSON.stringify(members),
      force_key: 1,
    }),
};
