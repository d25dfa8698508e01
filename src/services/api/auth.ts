import type { RequestOptions } from "../http";
import { flag, given, type Id } from "./address";
import { type Fields, once, requests } from "./client";

const YEAR = 31_536_000;

export interface Session {
  key: string;
  token: string;
  user_id: Id;
}

/** A session, or why there is none: the account may be a mere address with a password so far. */
type LoginReply = { need_person?: boolean; error?: string } & (Session | { user_id?: undefined });

export const auth = {
  check: (
    person: {
      pesel?: string;
      isChild?: boolean;
      phone?: string;
      email?: string;
      password?: string;
      repeatPassword?: string;
    },
    options?: RequestOptions,
  ) =>
    requests.post<object>(
      "/users/checkmulti",
      {
        ...(person.pesel && { pesel: person.pesel, is_child: flag(person.isChild) }),
        phone: given(person.phone),
        email: given(person.email),
        password: given(person.password),
        repeat_password: given(person.repeatPassword),
      },
      options,
    ),
  checkPassword: (password: string, options?: RequestOptions) =>
    requests.post<{ status?: string }>("/check_password", { force_key: 1, password }, options),
  resetPassword: (email: string, options?: RequestOptions) =>
    requests.post<{ error?: string }>("/users/reset", { email }, once(options)),
  login: ({ email, password }: { email: string; password: string }, options?: RequestOptions) =>
    requests.post<LoginReply>("/login", { email, password, ttl: YEAR }, options),
  /** The PIN is the code from the city's letter. */
  completeResetPassword: (
    {
      email,
      password,
      repeatPassword,
      pin,
    }: { email: string; password: string; repeatPassword: string; pin: string },
    options?: RequestOptions,
  ) =>
    requests.post<{ error?: string }>(
      "/users/resetcomplete",
      { email, password, repeat_password: repeatPassword, pin },
      once(options),
    ),
  registerFamily: (household: object, options?: RequestOptions) =>
    requests.post<object>("/users/register/family", { packed: JSON.stringify(household) }, once(options)),
  register: (person: Fields, options?: RequestOptions) =>
    requests.post<object>("/users/register", person, once(options)),
  registerFamilyMembers: (members: object, options?: RequestOptions) =>
    requests.post(
      "/users/register/family/members",
      { packed: JSON.stringify(members), force_key: 1 },
      once(options),
    ),
};
