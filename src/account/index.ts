import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow } from "@/ui/route";

export const routes: readonly RouteRow[] = [
  ["Login", placeholder, translateDefault("login", "auth")],
  ["ForgotPassword", placeholder, translateDefault("forgot_password", "auth")],
  ["PasswordReset", placeholder, translateDefault("reset.title", "auth")],
  ["CardsPersonEdit", placeholder, translateDefault("edit_info", "cards")],
  ["RegisterWithPersons", placeholder, -1],
  ["Pin", placeholder],
  ["BiometricsSetup", placeholder],
  ["BiometricsCheck", placeholder],
];

export { BiometricsLock, PinLock } from "./locks";
