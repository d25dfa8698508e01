export const auth = {
  login: "LOGOWANIE",
  forgot_password: "przypomnij hasło",
  reset: { title: "Zresetuj hasło" },
} as const;
