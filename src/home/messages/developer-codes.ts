import { Common, settings } from "@/common";
import { secureStorage } from "@/platform/storage";
import type { Navigation } from "@/services/context";
import type { Destination } from "@/services/routes";

declare module "@/common" {
  interface CommonRecord {
    /** The gallery offers buttons that turn the screen. */
    isOrientationToolsEnabled?: boolean;
  }
}

type Codes = { readonly [role in keyof typeof settings.developerCodes]?: string };
type Role = keyof Codes;

/** The code for booking begins after one character, and the hours follow it: ?codecodec?2030.1.31.8.5 */
const BOOKING_CODE = { at: 1, length: 9 };
const HOURS_AT = 11;

/** The developer code that was typed, if any. A code that isn't set never matches. */
export function roleOf(typed: string, codes: Codes = settings.developerCodes): Role | undefined {
  const { booking, ...others } = codes;
  const word = typed.toLowerCase().trim();
  const found = Object.entries(others).find(([, code]) => code && code.toLowerCase() === word);
  if (found) return found[0] as Role;
  const { at, length } = BOOKING_CODE;
  const isBooking = booking?.length === length && typed.toLowerCase().startsWith(booking.toLowerCase(), at);
  return isBooking ? "booking" : undefined;
}

/** Opens what a developer code stands for. Returns false if it isn't one. */
export function runDeveloperCode(typed: string, navigation: Navigation | undefined): boolean {
  const open = (...to: Destination) => navigation?.navigate(...to);
  const title = "Debug (No auto update)";
  const actions: Record<Role, () => void> = {
    diagnostics: () =>
      open("TextReader", { title, innerTitle: title, subtitle: title, text: Common.debugText }),
    gallery: () => {
      Common.isOrientationToolsEnabled = true;
      Common.setAlert({ alert: "Image Gallery orientation tools enabled." });
      open("Main");
    },
    register: () => open("StudentLibrusListFamilyTokens", { debugAuthCode: true }),
    announcements: () => {
      secureStorage.remove("READ");
      open("Alerts");
    },
    article: () => open("Article", { forced_loader_url: settings.testArticle }),
    alerts: () => {
      for (const tag of ["permissions-location-uni", "service-location-uni"])
        secureStorage.remove(`ALERTS.${tag}`);
      Common.setAlert({ alertTitle: "Alerts are cleared", alert: "Restart app to take effect." });
    },
    booking: () => open("Reservation", { debugHours: typed.slice(HOURS_AT) }),
  };
  const role = roleOf(typed);
  if (role) actions[role]();
  return role !== undefined;
}
